using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>Turnip Fair: a red barn in the fields, by day and by night.</summary>
internal static class VodurudIdarizLook
{
    /// <summary>The colours of the four bonus reels, from the left.</summary>
    public static readonly Material[] ReelColors = [Material.Emerald, Material.Sapphire, Material.Violet, Material.Ruby];

    public static readonly MachineTheme Base = new()
    {
        Title = "TURNIP FAIR",
        Letters = new Lettering(
            Fonts.Chewy, new(Toon.Straw.Darker(-.08f)) { Rim = Material.Lacquer, RimWidth = 6, Bevel = 6, OutlineWidth = 3, Depth = 5 })
        {
            Spacing = .08f,
        },
        Ranks = new RankStyle(Fonts.Chewy, Material.Cream),
        Cabinet = new RedBarn { Reels = ("#e8bc6c", "#fff6d8") },
        Background = Farmland.Day,
    };

    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new RedBarn { Reels = ("#0c1440", "#30489c") },
        Background = Farmland.Night,
    };

    public static readonly MachineTheme Barn = Base with { Background = Farmland.Hayloft };

    public static readonly Animal[] Animals = [Animal.Cow, Animal.Pig, Animal.Dog, Animal.Sheep, Animal.Hen];

    public static readonly MachineSymbol WildWord = new MachineSymbol((_, _, _) => { }).WithWord("WILD", Material.Lacquer);

    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VodurudIdariz",
        [
            new MachineSymbol((canvas, _, cell) =>
            {
                Plaque.Draw(canvas, cell.Shrink(3), Cuts.Oval, Material.PolishedGold, 8, () => Plaque.FillWithRays(canvas, cell, Material.Aqua.Darker(-.15f)));
                Tractor.Picture.Draw(canvas, Shapes.Box(88, 74, 176, 146));
            }).WithWord("SCATTER", Material.Sapphire),
            Stall(Material.Gold).With((canvas, _, _) => Crops.PrizeTurnip.Draw(canvas, SymbolArt.Square)).With(WildWord.Draw),
            new MachineSymbol((canvas, _, _) =>
            {
                Rays.DrawGlow(canvas, SymbolArt.Middle, 108, Material.Amber.ColorAt(.6f));
                FairWheel.Draw(canvas, Shapes.Square(new SKPoint(90, 88), 84));
            }).WithWord("BONUS", Material.Violet),
            .. Animals.Select(animal => Stall(animal.Ground).With((canvas, _, _) => animal.Picture.Draw(canvas, SymbolArt.Square))),
            Plain("carrot"),
            Plain(Motif.Icon("tomato").Zoomed(.9f)),
            Plain("ear-of-corn"),
            Plain(Crops.Radish),
            Plain(Crops.Cauliflower),
        ]);

    public static readonly MachineFace Face = new("VodurudIdariz", Base, FarmGirl.Portrait, Animal.Cow.Picture, Crops.PrizeTurnip);

    public static Motif FairWheel => new((canvas, box) =>
    {
        float radius = Math.Min(box.Width, box.Height) / 2;
        WheelSlice[] slices = [.. Enumerable.Range(0, 12).Select(index => new WheelSlice("", index % 3 == 2 ? Toon.Straw : ReelColors[index % 4]))];
        Wheel.DrawDisc(canvas, box.Center(), radius, slices, Base.PlainWords, Material.Gold);
        Wheel.DrawRim(canvas, box.Center(), radius, Material.Gold);
    });

    /// <summary>A tile without whoever looks out of it.</summary>
    public static MachineSymbol Stall(Material color) => Portrait(new Motif((_, _) => { }), color);
}
