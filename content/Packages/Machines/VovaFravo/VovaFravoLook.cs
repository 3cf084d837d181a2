/*
 * Holds the machine's look as shared, read-only values: the reel layouts, three themes, the symbol
 * tables and the face. The packages of this machine read them from here, and the private helpers
 * below draw what the tables and themes need. Field initialisers run from top to bottom, so a
 * field built from another, as Free, Tower, LetterSet and Face are from Base, has to stay below
 * it. The three themes share the scenery of Town and differ in the sky and colours they hand to
 * it.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>
/// Mint Parade: a town in the green of its banknotes, on the day when the mint's band marches through it.
/// </summary>
internal static class VovaFravoLook
{
    /// <summary>
    /// LetterLayout copies this and replaces only the rows and the cell height, so a change of
    /// width, gap or Y moves both.
    /// </summary>
    public static readonly MachineLayout MainLayout =
        new() { IsPortrait = true, Rows = 6, CellWidth = 112, CellHeight = 132, Gap = 0, Y = -58 };

    /// <summary>The reels of the letter game, where only the middle row is seen.</summary>
    public static readonly MachineLayout LetterLayout = MainLayout with { Rows = 3, CellHeight = 126 };

    /// <summary>
    /// Free and Tower are copies of this theme that replace only what they name, so the title,
    /// lettering and fonts set here hold for them as well.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "MINT PARADE",
        Letters = new Lettering(Fonts.Limelight, new SolidStyle(Material.PolishedGold)
        {
            Rim = Money.Ink.Darker(.35f),
            RimWidth = 6,
            Bevel = 5,
            OutlineWidth = 3,
            Depth = 6,
        })
        {
            Spacing = .07f,
        },
        WordFont = Fonts.Righteous,
        Ranks = new(Fonts.Limelight, null) { Style = new(Material.Pearl) { Bevel = 5, OutlineWidth = 3, Depth = 3 } },
        Cabinet = new Banknote(Money.Ink) { Reels = ("#b4cca4", "#f6f6dc") },
        Background = scenery =>
            Town(scenery.Sky("#0c6a6c", "#38a890", "#b8e0a8", "#fff0b0"), "#3c8c70", "#0c4430", "#fff0a0"),
    };

    /// <summary>
    /// The bokeh is added after Town has finished, so its lights lie over the vignette too.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Banknote(Material.Sapphire) { Reels = ("#04061c", "#101c54"), Tint = SKColor.Parse("#2870b0ff") },
        Background = scenery =>
            Town(scenery.Sky("#04041c", "#141c60", "#4c3090", "#e06c70").Stars(160, 5), "#24246c", "#080828", "#ffd060")
            .Bokeh(36, 3, "#ffc850", "#60b8ff"),
    };

    /// <summary>The evening sky into which the tower of coins rises.</summary>
    public static readonly MachineTheme Tower = Base with
    {
        Background = scenery => Town(
            scenery.Sky("#1c0838", "#5c1860", "#c03c54", "#ffa040", "#ffe090")
                .Stars(70, 2, .3f), "#8c3058", "#38102c", "#ffd880"),
    };

    /// <summary>
    /// A symbol's position is its id. These fourteen take 0 to 13, which is why LetterSet begins at
    /// 14, and other code picks symbols by position, as ReelSet[3] for the statesman. Adding or
    /// moving an entry shifts the ids after it.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VovaFravo",
        Diamond(Money.Azure, Material.Sapphire),
        Portrait(Money.Coin.Zoomed(.94f, -.11f), Material.Ruby)
            .With((canvas, _, cell) => DrawFootWord(canvas, cell, "WILD", Money.Ink, 60))
            with { Text = "Stands for all but diamonds and jackpot symbols." },
        Portrait(new Motif(DrawTowers), Material.Violet)
            .With((canvas, _, cell) => DrawFootWord(canvas, cell, "JACKPOT", Material.Ruby, 50)),
        Portrait(Statesman.Portrait.Zoomed(1.04f, .02f), Money.Ink),
        Portrait(Motif.Emblem("eagle-emblem", Material.Gold).Zoomed(.98f), Material.Sapphire),
        Portrait(Motif.Icon("classical-building").Zoomed(.94f), Material.Aqua),
        Medal(Motif.Icon("drum").Zoomed(.92f), Material.Amber),
        Plain(Money.Fan.Zoomed(1.1f)),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"),
        Rank("10"),
        Diamond(Money.Topaz, Material.Ebony));

    /// <summary>From id 14 on: the four numbers, the five letters and the blank.</summary>
    public static readonly MachineSymbol[] LetterSet =
    [
        Number(1, Material.Emerald),
        Number(2, Material.Sapphire),
        Number(3, Material.Violet),
        Number(5, Material.Amber),
        .. "GRAND".Select(letter => Portrait(Motif.Word($"{letter}", Base.Letters).Zoomed(.78f), Material.Ruby)),
        new((canvas, _, _) =>
            Engraving.DrawRosette(canvas, SymbolArt.Middle, 62, Money.Ink.ColorAt(.4f).Fade(.55f), 10, 1.3f)),
    ];

    public static readonly MachineFace Face =
        new("VovaFravo", Base, Statesman.Bust.Zoomed(1.15f, -.04f), Money.Fan, Money.GoldDiamond) { IsPortrait = true };

    /// <summary>The symbol on which the statesman laughs.</summary>
    public static MachineSymbol LaughingStatesman => Portrait(Statesman.Laughing.Zoomed(1.04f, .02f), Money.Ink);

    /// <summary>
    /// The number becomes the word on the medal, so 5 shows "+5".
    /// </summary>
    private static MachineSymbol Number(int levels, Material color) =>
        Medal(Motif.Word($"+{levels}", HouseStyle.WhiteText).Zoomed(.8f), color);

    /// <summary>
    /// Painted from back to front: the seal, a glow in the stone's own colour to lift it off the
    /// seal, then the stone.
    /// </summary>
    private static MachineSymbol Diamond(Material stone, Material seal) => new((canvas, _, _) =>
    {
        Engraving.DrawSeal(canvas, SymbolArt.Middle, 86, seal);
        Rays.DrawGlow(canvas, SymbolArt.Middle, 84, stone.ColorAt(.5f).Fade(.7f));
        Money.DrawDiamond(canvas, Shapes.Box(90, 94, 170, 170), stone);
    });

    /// <summary>On a plate of its own, since the word would get lost among the gold.</summary>
    private static void DrawFootWord(SKCanvas canvas, SKRect cell, string word, Material color, float height)
    {
        // The plate's middle is always 44 above the cell's bottom, so a plate 60 high ends 14
        // above it and one of 50 ends 19 above it.
        var plate = Shapes.Box(cell.MidX, cell.Bottom - 44, cell.Width - 4, height);
        Plaque.DrawDark(canvas, plate, Cuts.Notched(7), Material.Gold, 4, color.Darker(-.2f));
        HouseStyle.WhiteText.Draw(canvas, word, SKRect.Inflate(plate, -12, -11));
    }

    private static void DrawTowers(SKCanvas canvas, SKRect box)
    {
        Rays.Draw(canvas, box.Center(), box.Height * .7f, 14, SKColor.Parse("#90ffe080"));
        // The middle tower comes last because it overlaps the others: it spans -35 to 35, while
        // its neighbours reach in to -17 and 17. A smaller top value makes a taller tower, and all
        // three end on the same line.
        foreach (var (x, top, width) in ((float, float, float)[])[(-46, .36f, 58), (46, .26f, 58), (0, .02f, 70)])
        {
            Money.DrawTower(canvas, new SKRect(box.MidX + x - width / 2, box.Top + top * box.Height,
                box.MidX + x + width / 2, box.Bottom - 30), Material.Gold);
        }
    }

    private static void DrawPennants(SKCanvas canvas, SKRect screen)
    {
        // All measures are shares of the screen, so the garland fits any size of it.
        float top = screen.Height * .05f;
        using var cord = Shapes.Sag(new(0, top), new(screen.Width, top), screen.Height * .04f);
        Garland.DrawPennants(canvas, cord, screen.Width / 12, Material.Ruby, Material.Pearl, Material.Gold);
    }

    /// <summary>
    /// The colour of the lights has to be "#" and six digits: the "#" is cut off and two digits of
    /// opacity go in front, so "#fff0a0" becomes "#60fff0a0". The steps paint over one another in
    /// this order, which puts the pennants in front of the haze and the vignette over everything
    /// before it.
    /// </summary>
    private static Scenery Town(Scenery sky, string far, string near, string lights) => sky
        .Clouds(.05f, .55f, "#60" + lights[1..], seed: 6)
        .Paint((canvas, screen) => Engraving.DrawRosette(
            canvas,
            new(screen.MidX, screen.Height * .36f),
            Math.Max(screen.Width, screen.Height) * .46f,
            SKColor.Parse("#30" + lights[1..]),
            petals: 30,
            width: 1.2f))
        .Blurred(2.5f, distance => distance.Skyline(.8f, .3f, 4, far, near, lights))
        .Water(.79f, far, near, "#50" + lights[1..])
        .Haze(.78f, .1f, "#60" + lights[1..])
        .Paint(DrawPennants)
        .Vignette("#60000000");
}
