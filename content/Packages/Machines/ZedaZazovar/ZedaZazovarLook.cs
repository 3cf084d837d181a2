/*
 * Holds the machine's look as shared values: the layouts, one theme for the stage and one for each
 * kind of show, the symbols and the face for the icon. The other themes are copies of Base that
 * replace the cabinet and the background and keep the title, the lettering and the fonts. Symbols
 * are built from drawing functions by Light, Performer and Paying. Static fields are set from top
 * to bottom, so a field that another one reads while it is being set, such as Base, Masks or
 * Facts, must stay above it.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>
/// Costume Revue: an evening on a variety stage. Each performer has a backdrop and a curtain of her or his own.
/// </summary>
internal static class ZedaZazovarLook
{
    /// <summary>The window of the reels, which is two symbols high.</summary>
    public static readonly MachineLayout Window =
        new() { Columns = 3, CellWidth = 220, CellHeight = 114, Gap = 10, Y = -20 };

    /// <summary>The columns behind it.</summary>
    public static readonly MachineLayout Cells = Window with { CellHeight = 171 };

    /// <summary>
    /// Colours both the cabinet and the stage of Base, so the two change together. It must stay
    /// above Base, which reads it at once.
    /// </summary>
    public static readonly Material Plum = Material.Of("#98205c");

    public static readonly MachineTheme Base = new()
    {
        Title = "COSTUME REVUE",
        Letters = new Lettering(Fonts.Limelight, new SolidStyle(Material.PolishedGold)
        {
            Rim = Material.Of("#6c1040"),
            RimWidth = 6,
            Bevel = 5,
            OutlineWidth = 4,
            Depth = 5,
        })
        {
            Spacing = .1f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.Limelight, Material.Gold),
        Cabinet = new Proscenium(Plum, Material.Of("#5c1444")) { Reels = ("#03161c", "#0e5460") },
        Background = scenery => scenery
            .Sky("#24586c", "#58a8a0", "#ffd8a0", "#f09070")
            .Paint((canvas, screen) =>
                Theatre.DrawSunburst(canvas, screen, SKColor.Parse("#60fff0c8"), SKColor.Parse("#ffb868")))
            .OnStage(Plum, "#a86434", "#ffe8b0"),
    };

    /// <summary>In a series only the spotlights are left.</summary>
    public static readonly MachineTheme Gala = Base with
    {
        Cabinet = new Proscenium(Material.Of("#2c3c94"), Material.Of("#28306c")) { Reels = ("#140418", "#501848") },
        Background = scenery => scenery
            .Sky("#0c0628", "#2c1458", "#7c2c78", "#c05878")
            .Stars(110, 5, .68f)
            .Paint((canvas, screen) =>
                Theatre.DrawSunburst(canvas, screen, SKColor.Parse("#28ffb0e0"), SKColor.Parse("#c85890")))
            .OnStage(Material.Of("#3c2c88"), "#5c3858", "#ffc0e8")
            .Bokeh(46, 4, "#ffd080", "#ff90c8", "#90c8ff"),
    };

    /// <summary>
    /// The background is replaced as a whole and not added to that of Base, so this theme names its
    /// own sky and stage. The same holds for the themes below.
    /// </summary>
    public static readonly MachineTheme Heaven = Base with
    {
        Cabinet = new Proscenium(Material.Of("#5c94d8"), Material.Of("#2c5c9c")) { Reels = ("#0c2050", "#3c78b8") },
        Background = scenery => scenery
            .Sky("#2c4ca8", "#6ca0e8", "#f0c8e0", "#ffe8c8")
            .Cloud(.16f, .62f, .5f, "#ffffff", "#a8b0e0").Cloud(.84f, .6f, .55f, "#ffffff", "#a8b0e0")
            .Cloud(.5f, .68f, .7f, "#fff8f0", "#b8b0e0")
            .Paint((canvas, screen) =>
            {
                // Places are shares of the screen and sizes are fixed: on a screen 1000 wide the
                // moon's middle is at 835 and it stays 96 across. The cast gives the tuples their
                // type, and the names turn into motifs by themselves. Nothing hangs near the
                // middle, where the reels stand.
                foreach (var (x, y, size, thing) in ((float, float, float, Motif)[])
                    [(.19f, .31f, 74, "glowing-star"), (.33f, .29f, 62, "glowing-star"),
                        (.835f, .33f, 96, "crescent-moon"), (.33f, .56f, 46, "glowing-star")])
                {
                    Theatre.Hang(canvas, Shapes.Box(screen.Width * x, screen.Height * y, size, size), thing);
                }
            })
            .OnStage(Material.Of("#7cb0e8"), "#9cb0d8", "#ffffff"),
    };

    /// <summary>
    /// Blurred softens only the row of landmarks drawn inside its callback, which makes them look
    /// far away. The airplanes are painted outside it and stay sharp.
    /// </summary>
    public static readonly MachineTheme Airport = Base with
    {
        Cabinet = new Proscenium(Material.Of("#f07828"), Material.Of("#a8481c")) { Reels = ("#042838", "#107c98") },
        Background = scenery => scenery
            .Sky("#1888c8", "#5cc4e8", "#c8f0f0", "#ffe0a0")
            .Clouds(.08f, .42f, "#90ffffff", 4)
            .Blurred(1.4f,
                far => far.Row(.7f, .2f, "#3c90a8", "pisa-tower", "egyptian-pyramids", "palm-tree",
                    "great-pyramid", "palm-tree"))
            .Paint((canvas, screen) =>
            {
                Theatre.Hang(canvas, Shapes.Box(screen.Width * .325f, screen.Height * .3f, 96, 96), "airplane");
                Theatre.Hang(canvas, Shapes.Box(screen.Width * .835f, screen.Height * .32f, 100, 100), "airplane");
            })
            .OnStage(Material.Of("#f08838"), "#c89060", "#fff8d0"),
    };

    /// <summary>
    /// The sky begins and ends with the same green and is lighter between, which makes it a
    /// blackboard for DrawChalk to draw on.
    /// </summary>
    public static readonly MachineTheme School = Base with
    {
        Cabinet = new Proscenium(Material.Of("#b83828"), Material.Of("#6c2c18")) { Reels = ("#2c1808", "#805028") },
        Background = scenery => scenery
            .Sky("#1c4c3c", "#2c6c54", "#1c4c3c")
            .Paint(DrawChalk)
            .OnStage(Material.Of("#c04830"), "#b87c40", "#fff0c0"),
    };

    public static readonly MachineTheme Magic = Base with
    {
        Cabinet = new Proscenium(Material.Of("#5c2c9c"), Material.Of("#38186c")) { Reels = ("#0c041c", "#3c1474") },
        Background = scenery => scenery
            .Sky("#08041c", "#20104c", "#4c2088", "#9c3c98")
            .Stars(120, 9, .66f)
            .Paint((canvas, screen) =>
            {
                // The first colour has an alpha of 20, that is 32 of 255 or about 13 percent, so
                // that the burst hardly hides the stars painted before it.
                Theatre.DrawSunburst(canvas, screen, SKColor.Parse("#20c090ff"), SKColor.Parse("#7838a8"));
                foreach (var (x, y, size, suit) in ((float, float, float, string)[])
                    [(.18f, .3f, 70, "spade-suit"), (.33f, .32f, 70, "heart-suit"), (.33f, .56f, 54, "club-suit"),
                        (.835f, .33f, 86, "diamond-suit")])
                {
                    Theatre.Hang(canvas, Shapes.Box(screen.Width * x, screen.Height * y, size, size), suit);
                }
            })
            .OnStage(Material.Of("#6c34a8"), "#50346c", "#e0b0ff"),
    };

    /// <summary>
    /// Shared by the tall wild and the ordinary wild of id 2, so a change here shows on both.
    /// </summary>
    public static readonly Motif Masks = Motif.Icon("performing-arts");

    /// <summary>
    /// Money below is made from this one by painting a plaque over it, so a change to the light
    /// reaches Money too.
    /// </summary>
    public static readonly MachineSymbol Spotlight = Light(Material.Amber);

    /// <summary>Held symbols that bear an amount, which has no room on the lens.</summary>
    public static readonly MachineSymbol Money = Spotlight.With((canvas, _, _) =>
        Plaque.DrawDark(canvas, Shapes.Box(SymbolArt.Middle.X, SymbolArt.Middle.Y, 184, 62), Cuts.Stepped(8),
            Material.Gold, 5, Material.Amber.Darker(.1f)));

    public static readonly (string Tier, MachineSymbol Symbol)[] JackpotLights =
    [
        .. ((string[])["major", "minor", "mini"])
            .Select(tier => (tier, Light(JackpotPlate.ColorOf(tier)).With((canvas, theme, _) =>
                theme.LoudWords(JackpotPlate.ColorOf(tier))
                    .DrawByInk(canvas, tier.ToUpperInvariant(), Shapes.Box(90, 90, 118, 44))))),
    ];

    /// <summary>
    /// The order counts here as well: BuildSymbols gives these the even ids from 14 to 20 and their
    /// odd twins.
    /// </summary>
    public static readonly (string Name, MachineSymbol Symbol)[] Performers =
    [
        ("ANGEL", Performer(Angel.Bust, "ANGEL", Material.Of("#4c90e8"))),
        ("HOSTESS", Performer(Hostess.Bust, "HOSTESS", Material.Of("#f08028"))),
        ("TEACHER", Performer(Teacher.Bust, "TEACHER", Material.Of("#30a068"))),
        ("CONJUROR", Performer(Conjuror.Bust, "CONJUROR", Material.Of("#9048e0"))),
    ];

    /// <summary>
    /// Drawn two symbols high for id 0, unlike the portrait of the same masks in Ordinary, which
    /// fills one cell.
    /// </summary>
    public static readonly SpecialSymbol Wild = new("WILD", Masks, Material.Rose);

    /// <summary>
    /// Must stay above Ordinary, whose entries call PaysOf, directly or through Paying, as soon as
    /// the class is set up.
    /// </summary>
    private static readonly MachineFacts Facts = new("ZedaZazovar");

    /// <summary>By the server's id; the odd ids look the same.</summary>
    public static readonly (int Id, MachineSymbol Symbol)[] Ordinary =
    [
        (2, Portrait(Masks.Zoomed(1.06f, -.09f), Material.Rose).WithWord("WILD", Material.Rose) with
        {
            Pays = Facts.PaysOf(2),
        }),
        (4, Paying(4, Portrait(Motif.Emblem("round-star", Material.PolishedGold).Zoomed(.92f), Material.Ruby))),
        (22, Paying(22, Portrait(Motif.Icon("studio-microphone").Zoomed(.9f), Material.Violet))),
        (24, Paying(24, Portrait(Motif.Icon("violin").Zoomed(.9f), Material.Emerald))),
        (26, Paying(26, Plain(Motif.Icon("ballet-shoes").Zoomed(1.12f)))),
        (28, Paying(28, Plain(Motif.Icon("bouquet").Zoomed(1.12f)))),
        (30, Paying(30, Plain(Motif.Icon("admission-tickets").Zoomed(1.12f)))),
    ];

    /// <summary>
    /// The conjuror is enlarged by 1.16 and the two others keep their size. ZedaZazovarFace passes
    /// this on to the icon package.
    /// </summary>
    public static readonly MachineFace Face =
        new("ZedaZazovar", Base, Conjuror.Bust.Zoomed(1.16f), Angel.Bust, Hostess.Bust);

    /// <summary>
    /// Returns a copy with the pays of that id and leaves the given symbol as it was. The id must
    /// be the one that the entry in Ordinary carries, or the symbol would show another one's pays.
    /// </summary>
    private static MachineSymbol Paying(int id, MachineSymbol symbol) => symbol with { Pays = Facts.PaysOf(id) };

    /// <summary>A spotlight from the front, with a dark lens.</summary>
    private static MachineSymbol Light(Material color) => new((canvas, _, _) =>
    {
        // Painted first and wider than the plate, 92 against 80, so that the light shows around
        // the rim.
        Rays.DrawGlow(canvas, SymbolArt.Middle, 92, color.ColorAt(.6f));
        FeatureArt.DrawValuePlate(canvas, SymbolArt.Middle, 80, Material.Gold, color, 12);
    });

    /// <summary>
    /// Sizes follow from the cell. One of 220 by 171 gets a tile of 206 by 163, and a name plate of
    /// 198 by 36 across its foot.
    /// </summary>
    private static MachineSymbol Performer(Motif bust, string name, Material color) => new((canvas, theme, cell) =>
    {
        var tile = Shapes.Box(cell.MidX, cell.MidY, cell.Width - 14, cell.Height - 8);
        Plaque.Draw(canvas, tile, Cuts.Arched(46), Material.Gold, 8, () =>
        {
            // The rays go first, as the ground that the bust stands on.
            Plaque.FillWithRays(canvas, tile, color);
            bust.Zoomed(.96f, -.1f).Draw(canvas, tile.Shrink(8));
        });
        // The middle lies 19 above the tile's lower edge and half the plate's height is 18, so the
        // plate ends 1 above that edge. It is drawn after the tile and covers the lower end of the
        // bust.
        var plate = Shapes.Box(cell.MidX, tile.Bottom - 19, tile.Width - 8, 36);
        Plaque.DrawDark(canvas, plate, Cuts.Stepped(7), Material.Gold, 4, color.Darker(.1f));
        // Leaves 13 at the sides and 9 above and below, so in a cell 220 wide the name has 172 by
        // 18 to fit into.
        theme.PlainWords.Draw(canvas, name, SKRect.Inflate(plate, -13, -9));
    });

    /// <summary>What the class has drawn on the blackboard.</summary>
    private static void DrawChalk(SKCanvas canvas, SKRect screen)
    {
        // An alpha of 80 is 128 of 255, so half of the board shows through the strokes like real
        // chalk.
        var chalk = SKColor.Parse("#80f8f8e8");
        foreach (var (emblem, x, y, size) in ((string, float, float, float)[])
            [("abacus", .2f, .33f, 96), ("shiny-apple", .33f, .3f, 70), ("pencil-ruler", .33f, .52f, 70),
                ("earth-africa-europe", .835f, .34f, 96)])
        {
            Ornament.Paint(canvas, emblem, Shapes.Box(screen.Width * x, screen.Height * y, size, size), chalk);
        }
    }
}
