/*
 * Holds the look that the machine's scene, pay table and face share: three themes, the symbols and
 * the picture of the wheel. Free and Barn are copies of Base with some settings replaced, and
 * ReelSet is put together from Animals, WildStall and WildWord. Static fields are filled in the
 * order they are written, so a field must stay below those that its initializer reads; above them
 * it would find null.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>Turnip Fair: a red barn in the fields, by day and by night.</summary>
internal static class VodurudIdarizLook
{
    /// <summary>The colours of the four bonus reels, from the left.</summary>
    public static readonly Material[] ReelColors =
        [Material.Emerald, Material.Sapphire, Material.Violet, Material.Ruby];

    /// <summary>
    /// Letters, ranks and title set here carry over to Free and Barn.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "TURNIP FAIR",
        Letters = new Lettering(
            Fonts.Chewy,
            new(Toon.Straw.Darker(-.08f)) { Rim = Material.Lacquer, RimWidth = 6, Bevel = 6, Depth = 5 })
        {
            Spacing = .08f,
        },
        Ranks = new RankStyle(Fonts.Chewy, Material.Cream),
        Cabinet = new RedBarn { Reels = ("#e8bc6c", "#fff6d8") },
        Background = Farmland.Day,
    };

    /// <summary>
    /// The cabinet is replaced whole, so a setting added to the barn in Base has to be repeated
    /// here.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new RedBarn { Reels = ("#0c1440", "#30489c") },
        Background = Farmland.Night,
    };

    public static readonly MachineTheme Barn = Base with { Background = Farmland.Hayloft };

    /// <summary>
    /// Their order sets their places in ReelSet, from 3 to 7. Adding or removing one shifts the
    /// crops, and the pay table's ranges must then change too.
    /// </summary>
    public static readonly Animal[] Animals = [Animal.Cow, Animal.Pig, Animal.Dog, Animal.Sheep, Animal.Hen];

    /// <summary>The turnip's stall shines and has a golden frame.</summary>
    public static readonly MachineSymbol WildStall = new((canvas, _, cell) => Plaque.Draw(
        canvas, cell.Shrink(4), Cuts.Round(20), Material.PolishedGold, 10, () =>
        {
            using var sun = Paints.RadialGradient(
                cell.Center(), 130, SKColors.White, SKColor.Parse("#ffe030"), SKColor.Parse("#ff7a00"));
            canvas.DrawRect(cell, sun);
            Rays.Draw(canvas, cell.Center(), 170, 14, SKColor.Parse("#a0fff8c0"));
        }));

    /// <summary>
    /// The picture is empty and leaves just the word, so ReelSet can lay it over the turnip as a
    /// last layer.
    /// </summary>
    public static readonly MachineSymbol WildWord = new MachineSymbol((_, _, _) => { })
        .WithWord("WILD", Material.Lacquer);

    /// <summary>
    /// The order is a contract with the pay table, which takes symbols by index: scatter, wild,
    /// bonus, five animals, five crops.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VodurudIdariz",
        [
            new MachineSymbol((canvas, _, cell) =>
            {
                Plaque.Draw(canvas, cell.Shrink(3), Cuts.Oval, Material.PolishedGold, 8, () =>
                    Plaque.FillWithRays(canvas, cell, Material.Aqua.Darker(-.15f)));
                // The box is given by its centre, so the tractor covers 0 to 176 across and 1 to
                // 147 down.
                Tractor.Picture.Draw(canvas, Shapes.Box(88, 74, 176, 146));
            }).WithNarrowWord("SCATTER", Material.Sapphire),
            WildStall.With((canvas, _, _) => Crops.PrizeTurnip.Draw(canvas, SymbolArt.Square)).With(WildWord.Draw),
            new MachineSymbol((canvas, _, _) =>
            {
                Plaque.DrawGlossy(
                    canvas, Shapes.Square(SymbolArt.Middle, 87), Cuts.Scalloped(14), Material.Gold, 3,
                    Material.Lacquer);
                FairWheel.Draw(canvas, Shapes.Square(new SKPoint(90, 86), 75));
            }).WithNarrowWord("BONUS", Material.Violet.Darker(.15f)),
            .. Animals.Select(animal =>
                Stall(animal.Ground).With((canvas, _, _) => animal.Picture.Draw(canvas, SymbolArt.Square))),
            Plain("carrot"),
            Plain(Motif.Icon("tomato").Zoomed(.9f)),
            Plain("ear-of-corn"),
            Plain(Crops.Radish),
            Plain(Crops.Cauliflower),
        ]);

    public static readonly MachineFace Face =
        new("VodurudIdariz", Base, FarmGirl.Portrait, Animal.Cow.Picture, Crops.PrizeTurnip);

    /// <summary>
    /// Each read makes a new motif, and Base is looked up when it draws.
    /// </summary>
    public static Motif FairWheel => new((canvas, box) =>
    {
        // Half the shorter side keeps the wheel round and inside a box that is not square.
        float radius = Math.Min(box.Width, box.Height) / 2;
        // Eight slices go twice through the four reel colours, so slices 0 and 4 are both emerald.
        WheelSlice[] slices =
            [.. Enumerable.Range(0, 8).Select(index => new WheelSlice("", ReelColors[index % 4].Darker(.16f)))];
        Wheel.DrawDisc(canvas, box.Center(), radius, slices, Base.PlainWords, Material.Gold);
        Wheel.DrawRim(canvas, box.Center(), radius, Material.Gold);
    });

    /// <summary>A tile without whoever looks out of it.</summary>
    public static MachineSymbol Stall(Material color) => Portrait(new Motif((_, _) => { }), color);
}
