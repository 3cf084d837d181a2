/*
 * Describes how the machine looks: the size of its cells, a theme for the base game and one for
 * free spins, and the symbols. GoldFish and GoldFishCast read the cells and themes from here,
 * while the wild and the high symbols come from GoldFishCast. The symbols hold painters, which run
 * when a picture is drawn and not when the lists are made. ReelSet and GoldTwins are read by
 * position elsewhere, so an insertion or a swap must be followed in GoldFish.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>Reef Party: a coral reef under the noon sun, and glowing at night.</summary>
internal static class GoldFishLook
{
    public static readonly MachineLayout Cells = new() { CellWidth = 166, CellHeight = 140, Gap = 6, Y = -22 };

    public static readonly MachineTheme Base = new()
    {
        Title = "REEF PARTY",
        Letters = new Lettering(Fonts.Pacifico, new SolidStyle(Material.Gold))
        {
            IsMixedCase = true,
            Finish = Embolden,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.Chewy, null),
        Cabinet = new CoralArch(Reef.Rock) { Reels = ("#042058", "#0c78b8") },
        Background = scenery => Reef.Seabed(
            scenery.Sky("#70f0f0", "#18b0e0", "#0870c0", "#0a58a8"), "#e8ffff", "#0860a8", "#f8e0a0", "#b89868"),
    };

    /// <summary>
    /// Copies Base and replaces the cabinet and the background. Static fields are set in the order
    /// of the text, so Base must stay above.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new CoralArch(Reef.Soft("#28a8b0").WithGrain(Grain.Pebbled)) { Reels = ("#100430", "#48208c") },
        Background = scenery => Reef.Seabed(
                scenery.Sky("#7838c0", "#301878", "#140c50", "#100838"), "#ff98f0", "#281468", "#7060c0", "#282060")
            .Bokeh(26, 3, "#40ffe0", "#ff70e0"),
    };

    /// <summary>
    /// Like the diamond below, drawn in a square of about 100 units, which Suit fits into the cell.
    /// </summary>
    private const string Club =
        "M44 54A22 22 0 1 1 32 42A23 23 0 1 1 68 42A22 22 0 1 1 56 54Q54 88 68 100H32Q46 88 44 54Z";
    private const string Diamond = "M50 0Q68 30 92 50Q68 70 50 100Q32 70 8 50Q32 30 50 0Z";

    /// <summary>
    /// Sixteen symbols: chest, wild, three shells, four fish and seven low ones. The gold lists
    /// leave out the shells and get no pays here.
    /// </summary>
    public static MachineSymbol[] ReelSet => WithPays(
        "GoldFish",
        [Scatter(isGold: false), Wild(isGold: false), Pearls(1), Pearls(2), Pearls(3), .. Paying(isGold: false)]);

    /// <summary>In the order of their ids, which follow those of the others.</summary>
    public static MachineSymbol[] GoldTwins => [Scatter(isGold: true), Wild(isGold: true), .. Paying(isGold: true)];

    public static MachineFace Face => new("GoldFish", Base, Fish.Goldfish.Still, Fish.Purple.Still, Fish.Green.Still);

    /// <summary>The typeface is too thin to stand out against the reef, so its strokes are widened.</summary>
    private static void Embolden(SKCanvas canvas, SKPath shape)
    {
        // Widening, rim and depth all follow the height of the letters: a shape 50 high has size
        // .5, grows by .8 and gets a rim of 2.
        float size = shape.TightBounds.Height / 100;
        var style =
            new SolidStyle(Material.Gold.Darker(-.14f)) { Rim = Material.Ruby, RimWidth = 4, Bevel = 3, Depth = 4 };
        using var bold = Shapes.Grow(shape, 1.6f * size);
        Solid.Draw(canvas, bold, style.Scale(size));
    }

    private static MachineSymbol Scatter(bool isGold) => new(
        (canvas, theme, _) =>
        {
            Rays.Draw(canvas, SymbolArt.Middle, 90, 16, SKColor.Parse("#a0ffc0"));
            theme.Cabinet.DrawMedallion(canvas, SymbolArt.Middle, 82, isGold ? Material.Ruby : Material.Emerald);
            // On a gold reel the chest moves down by 24 and the word goes from the foot to the
            // top, 11 to 53, where the small wild leaves it readable. The word is drawn last, over
            // the chest's lid.
            Reef.DrawChest(canvas, Shapes.Box(90, isGold ? 100 : 76, 148, 136),
                isGold ? Material.Amber : Material.Lacquer);

            // On a gold reel the small wild lies over the foot of the cell.
            theme.LoudWords(Material.Emerald).DrawByInk(canvas, "FREE", Shapes.Box(90, isGold ? 32 : 148, 150, 42));
        },
        new MachineFacts("GoldFish").FreeSpins);

    private static MachineSymbol Wild(bool isGold) =>
        GoldFishCast.Symbols(isGold)[0] with { Text = "Stands for all but chests and pearls." };

    /// <summary>
    /// The shell and its lower lip are painted first, so the pearls lie on top of both.
    /// </summary>
    private static MachineSymbol Pearls(int count) => new((canvas, _, _) =>
    {
        // The distances keep the pearls just apart: two have centres 64 apart with radii that add
        // up to 62, three have about 60.6 against 58. Any other count takes the values for three,
        // and four pearls would overlap.
        var (distance, radius) = ((float, float))(count switch { 1 => (0, 40), 2 => (32, 31), _ => (35, 29) });
        Rays.Draw(canvas, SymbolArt.Middle, 90, 14, SKColor.Parse("#ffe080"));
        Reef.DrawScallop(canvas, Shapes.Box(90, 84, 156, 112), Reef.Nacre);
        Piece.Draw(canvas, "M0 20Q50 60 100 20Q92 100 50 100Q8 100 0 20Z", Shapes.Box(90, 138, 144, 48), Reef.Nacre, 8);
        for (int pearl = 0; pearl < count; pearl++)
        {
            // Two pearls start at angle 0 and lie side by side; otherwise the first is at the top
            // and the rest follow in equal steps round the middle.
            float angle = (count == 2 ? 0 : -MathF.PI / 2) + pearl * MathF.Tau / count;
            Reef.DrawPearl(canvas, new SKPoint(90, 100).Around(distance, angle), radius);
        }
    });

    /// <summary>
    /// Four fish, then the seven low symbols in the order of LowWins in GoldFish. On a gold reel
    /// the low shapes keep their outlines and turn to gold.
    /// </summary>
    private static IEnumerable<MachineSymbol> Paying(bool isGold)
    {
        Material Or(Material plain) => isGold ? Material.Gold : plain;
        MachineSymbol Suit(string outline, Material color) => new((canvas, _, _) =>
        {
            using var shape = Shapes.FromSvg(outline, Shapes.Square(SymbolArt.Middle, 44));
            Solid.Draw(canvas, shape, new SolidStyle(Or(color)) { Bevel = 16, Gloss = .3f, OutlineWidth = 2 });
            // Drawn after the suit and wider than it, so the suit seems to float inside the
            // bubble.
            Reef.DrawBubble(canvas, SymbolArt.Middle, 70, isGold ? "#ffe080" : "#90e8ff");
        });

        return
        [
            .. GoldFishCast.Symbols(isGold)[1..],
            new((canvas, _, _) => Reef.DrawCoral(canvas, new SKPoint(90, 166), 150, Or(Reef.Coral))),
            new((canvas, _, _) => Reef.DrawWeed(canvas, new SKPoint(90, 168), 158, Or(Reef.Weed), 24)),
            new((canvas, _, _) => Reef.DrawStarfish(canvas, new SKPoint(90, 94), 80, Or(Reef.Soft("#ff8820")))),
            Suit(Club, Material.Emerald),
            Suit(Shapes.Heart, Material.Ruby),
            Suit(Shapes.Spade, Material.Violet),
            Suit(Diamond, Material.Aqua),
        ];
    }
}
