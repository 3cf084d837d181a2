/*
 * Describes how a comet-themed slot machine looks: its window, two themes, its symbols and its
 * face. Base dresses ordinary play, and Free is a copy of it with another cabinet and backdrop.
 * Symbol pictures are lambdas that receive the canvas and the current theme, so one symbol can be
 * drawn under either theme. The fields build on one another from top to bottom, so their order in
 * the class matters.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

/// <summary>Comet Coffer: the view from a spaceship in orbit, which jumps to full speed for the free spins.</summary>
internal static class ZazodezuViduvozLook
{
    public static readonly MachineLayout Window = new() { CellWidth = 162, CellHeight = 140, Gap = 2, Y = -6 };

    public static readonly MachineTheme Base = new()
    {
        Title = "COMET COFFER",
        Letters = new Lettering(Fonts.Audiowide, new SolidStyle(Material.PolishedGold)
        {
            Rim = Material.PolishedGold,
            RimWidth = 3,
            Bevel = 2,
            OutlineWidth = 5,
            OutlineColor = SKColor.Parse("#0a0838"),
            Depth = 6,
        }),
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.Audiowide, Material.Chrome)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Rose,
                ["K"] = Material.Violet,
                ["Q"] = Material.Aqua,
                ["J"] = Material.Emerald,
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 4, Bevel = 6, Gloss = .25f, Depth = 6 },
        },
        Cabinet = new Hull(Material.Amber, Material.Sapphire, "#20d8ff") { Reels = ("#04041c", "#141c5c") },
        Background = scenery => scenery
            .Sky("#040420", "#101058", "#281878", "#0a2868")
            .Clouds(0, .8f, "#90c030c0", seed: 3, stretch: 1.4f).Clouds(.3f, 1, "#7020b0f0", seed: 8, stretch: 1.8f)
            .Stars(520, 5, lowest: 1)
            .Paint((canvas, screen) =>
            {
                // The shorter side sets the planets' sizes, which keeps them in proportion on wide
                // and tall screens, while their positions follow width and height separately.
                float unit = Math.Min(screen.Width, screen.Height);
                Planet.Moon.Draw(canvas, new(screen.Width * .805f, screen.Height * .58f), unit * .03f);
                Planet.Violet.Draw(canvas, new(screen.Width * .845f, screen.Height * .38f), unit * .075f);
                Planet.Rust.Draw(canvas, new(screen.Width * .06f, screen.Height * .3f), unit * .07f);
                // The centre is pushed down by the same amount that is passed as the size. On a
                // 1920 by 1080 screen unit is 1080, so the centre lies at 712.8 + 453.6 = 1166.4,
                // below the bottom edge.
                Planet.Ocean.Draw(canvas, new(screen.Width * .9f, screen.Height * .66f + unit * .42f), unit * .42f);
                Heavens.DrawFarComet(canvas, new(screen.Width * .8f, screen.Height * .24f), unit * .2f);
            })
            .Vignette("#60000010"),
    };

    /// <summary>
    /// Title, lettering and ranks carry over from Base. Base must stay above this field: static
    /// initialisers run in textual order, and the copy would otherwise start from null.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Hull(Material.Rose, Material.Violet, "#ff50d0") { Reels = ("#14021e", "#48105c") },
        Background = scenery => scenery
            .Sky("#20023c", "#7a1088", "#d03890", "#400868")
            .Clouds(0, 1, "#80401090", seed: 6, stretch: 3)
            .Paint((canvas, screen) =>
            {
                // The warp is painted first so that the galaxy lies on top of it.
                Heavens.DrawWarp(canvas, screen);
                Heavens.DrawGalaxy(canvas, new(screen.Width * .85f, screen.Height * .66f), screen.Height * .2f);
            })
            .Vignette("#70100020"),
    };

    public static readonly MachineSymbol Comet =
        new((canvas, _, _) => Heavens.DrawComet(canvas), "Six or more start the respins.");

    /// <summary>
    /// The scatter's tile comes from theme.Cabinet, so it changes with the theme being drawn. The
    /// parentheses round the wild's with expression make WithWord act on the copy that already has
    /// its text.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZazodezuViduvoz",
        new MachineSymbol(
            (canvas, theme, cell) => theme.Cabinet.DrawTile(canvas, cell.Shrink(2), Material.Violet.Darker(.45f), () =>
                Heavens.DrawGalaxy(canvas, new SKPoint(90, 68), 104)),
            "Three reels that are full of them win free spins.").WithWord("SCATTER", Material.Rose),
        (Portrait(Crew.Bust.Zoomed(1.04f, -.03f),
            Material.Aqua) with { Text = "On reels 2 to 5. Stands for all but scatters and comets." })
            .WithWord("WILD", Material.Ruby),
        Comet,
        Portrait(Crew.Alien.Zoomed(1.02f), Material.Ruby),
        Portrait(Motif.Icon("rocket").Zoomed(1.06f), Material.Sapphire),
        Portrait(Motif.Icon("flying-saucer").Zoomed(1.14f, .05f), Material.Emerald),
        new((canvas, _, _) => Planet.Amber.Draw(canvas, SymbolArt.Middle, 58)),
        new((canvas, _, _) => Planet.Ocean.Draw(canvas, SymbolArt.Middle, 64)),
        Letter("A"),
        Letter("K"),
        Letter("Q"),
        Letter("J"));

    public static readonly MachineFace Face =
        new("ZazodezuViduvoz", Base, Crew.Whole, Planet.Amber.Motif.Zoomed(1.2f), "rocket");

    /// <summary>
    /// Looks the lettering up when the symbol is drawn, not when it is made. A, K, Q and J have
    /// their own materials in Base, which Free inherits; a further rank would need its own entry in
    /// Faces to get one.
    /// </summary>
    private static MachineSymbol Letter(string rank) => new((canvas, theme, _) =>
        theme.Ranks.LettersOf(rank).DrawByInk(canvas, rank, Shapes.Box(90, 88, 124, 104)));
}
