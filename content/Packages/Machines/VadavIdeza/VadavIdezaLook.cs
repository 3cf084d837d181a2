/*
 * Defines how the machine looks: its layout, the themes of the base and free games, the symbols on
 * the reels and the face. Nearly all of it is static data that the package's other classes read.
 * The drawing is kept in functions that run later with a canvas: Still for symbols made of limbs,
 * and Treasury with DrawCloudBanks for the two backgrounds. The fields are set in the order in
 * which they are written, so one that reads another has to stand below it.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>Brimming Gold: a treasury above the clouds, red by day and deep blue in the free game.</summary>
internal static class VadavIdezaLook
{
    /// <summary>The game stands the bowl on top of the reels, counting on about this height of a cell.</summary>
    public static readonly MachineLayout Cells =
        new() { IsPortrait = true, CellWidth = 128, CellHeight = 120, Gap = 2, Y = -208 };

    public static readonly MachineFacts Facts = new("VadavIdeza");

    public static readonly MachineTheme Base = new()
    {
        Title = "BRIMMING GOLD",
        Letters = new Lettering(
            Fonts.CinzelDecorative,
            new SolidStyle(Material.PolishedGold.Darker(-.06f))
            {
                Rim = Material.Lacquer.Darker(.25f),
                RimWidth = 5,
                Bevel = 4,
                OutlineWidth = 3,
                Depth = 6,
            }),
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.CinzelDecorative, Material.Gold)
        {
            Style = new(Material.Pearl) { RimWidth = 3.5f, Bevel = 5, Gloss = .2f, Depth = 4 },
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Amber.Darker(-.1f),
                ["K"] = Material.Sapphire.Darker(-.06f),
                ["Q"] = Material.Rose.Darker(-.06f),
                ["J"] = Material.Emerald,
            },
        },
        Cabinet = new CloudScrolls(Material.Lacquer) { Reels = ("#1c0206", "#58080e") },
        Background = scenery =>
            Treasury(scenery.Sky("#3a0208", "#8c0a10", "#d8301a", "#8c0a10", "#2c0206"), "#ffc040", Material.Lacquer),
    };

    /// <summary>
    /// A copy of Base with another cabinet and background; the letters, fonts and ranks stay the
    /// same, so a change to them in Base reaches the free game too. Above Base it would copy null
    /// and fail.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new CloudScrolls(Material.Sapphire.Darker(.12f)) { Reels = ("#050620", "#1c1c64") },
        Background = scenery => Treasury(
            scenery.Sky("#04041c", "#141460", "#4830a8", "#141460", "#04041c").Stars(120, 3), "#80c0ff",
            Material.Violet),
    };

    /// <summary>
    /// The order counts, because the pay table picks symbols by index: 0 is the gong, 1 the wild, 2
    /// to 5 the top symbols, and the envelope at 6 begins the rest. A symbol put in between shifts
    /// the pages of the table.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "VadavIdeza",
        Still(Charms.Gong(isGold: false)),
        Still(Charms.Wild(isGold: false)),
        Portrait(Motif.Icon("phoenix").Zoomed(1.08f), Material.Aqua),
        Portrait(Riches.Ingots.Zoomed(.94f), Material.Violet),
        Medal(Motif.Emblem("circling-fish", Material.Gold).Zoomed(.92f), Material.Sapphire),
        Medal(Motif.Emblem("frog", Material.Gold).Zoomed(.88f, -.04f).With(Riches.Coin, .5f, .68f, .42f),
            Material.Jade),
        Plain(Motif.Icon("red-envelope").Turned(-14).Zoomed(.94f).With(Riches.Coin, .76f, .76f, .42f)),
        Rank("A"),
        Rank("K"),
        // The long tail of this Q would make it smaller than the other ranks.
        new((canvas, theme, _) => theme.Ranks.LettersOf("Q").DrawByInk(canvas, "Q", Shapes.Box(98, 92, 168, 132))),
        Rank("J"));

    /// <summary>
    /// The gold forms stay out of ReelSet, so they take up no index there and get no pays from
    /// WithPays.
    /// </summary>
    public static readonly MachineSymbol GoldScatter = Still(Charms.Gong(isGold: true));

    public static readonly MachineSymbol GoldWild = Still(Charms.Wild(isGold: true));

    public static readonly MachineFace Face =
        new("VadavIdeza", Base, Bowl.Brimming, Dolls.StillOf(0), Dolls.StillOf(2)) { IsPortrait = true };

    /// <summary>
    /// The theme is ignored, so these symbols look alike in both games. Cells is read only when the
    /// symbol is drawn.
    /// </summary>
    private static MachineSymbol Still(Limb[] limbs) =>
        new((canvas, _, cell) => Puppet.DrawStill(canvas, cell, Cells.CellHeight, limbs));

    /// <summary>
    /// Paints from far to near on a sky that is already there: light, blurred pagodas, clouds, then
    /// sparkles and the dark rim. The light must be written as # and six digits, because its # is
    /// replaced by one with an alpha: #ffc040 becomes #30ffc040. SKColor writes its alpha first, as
    /// #aarrggbb, so three characters are cut from the cloud colour before #60 is put in front.
    /// </summary>
    private static Scenery Treasury(Scenery sky, string light, Material clouds) => sky
        .Beams(.5f, .4f, 22, "#30" + light[1..])
        .Glow(.5f, .4f, .62f, "#b0" + light[1..])
        .Blurred(2, far => far
            .Thing(Motif.Emblem("pagoda", clouds), .1f, .5f, .42f, "#60" + clouds.ColorAt(.2f).ToString()[3..])
            .Thing(Motif.Emblem("pagoda", clouds), .9f, .5f, .42f, "#60" + clouds.ColorAt(.2f).ToString()[3..]))
        .Paint((canvas, screen) => DrawCloudBanks(canvas, screen, clouds))
        .Bokeh(18, 4, light, "#ffd84a")
        .Vignette("#70000000");

    private static void DrawCloudBanks(SKCanvas canvas, SKRect screen, Material clouds)
    {
        // Places are fractions of the screen, but widths are fractions of its shorter side, so
        // clouds do not swell on a tall screen. On 720 by 1600 the first bank stands at about
        // (101, 80) and is 245 wide. Banks right of the middle have a negative width.
        float unit = Math.Min(screen.Width, screen.Height);
        (float X, float Y, float Width)[] banks =
        [
            (.14f, .05f, .34f), (.84f, .08f, -.4f), (.06f, .28f, .3f), (.96f, .3f, -.32f), (.3f, .49f, .36f),
            (.72f, .49f, -.36f),
            (.04f, .51f, .4f), (.98f, .51f, -.4f), (.2f, .8f, .44f), (.82f, .81f, -.44f), (.5f, .9f, .5f),
        ];
        foreach (var (x, y, width) in banks)
        {
            // Each cloud is faded by itself, so where two overlap the one behind shows through.
            Layers.Faded(canvas, .7f,
                () => Riches.DrawCloud(canvas, new SKPoint(x * screen.Width, y * screen.Height), width * unit, clouds));
        }
    }
}
