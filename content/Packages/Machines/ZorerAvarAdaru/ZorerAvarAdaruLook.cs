/*
 * Holds the shared look that the machine, its effects and its face package all draw on: layout,
 * three themes, reel symbols and the drawing code behind them. Base is the full theme, and Free
 * and Respin copy it and change only the cabinet and the background. All three backgrounds come
 * from Grove, which stacks blurred stalks, haze and sharp stalks over a given sky. Static fields
 * are set from top to bottom, so Base has to stay above Free, Respin and Face, which read it while
 * the class is being set up.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>
/// Bamboo Bowl: a grove on a spring morning, in the evening sun for free spins, and full of fireflies for respins.
/// </summary>
internal static class ZorerAvarAdaruLook
{
    /// <summary>The game stands the bowl on top of reels of this height.</summary>
    public static readonly MachineLayout Cells =
        new() { IsPortrait = true, CellWidth = 128, CellHeight = 118, Gap = 2, Y = -196 };

    public static readonly MachineFacts Facts = new("ZorerAvarAdaru");

    /// <summary>
    /// The colours that Grove takes as light must be "#" and six digits: it cuts off the "#" and
    /// puts an alpha in front, so "#fffbd0" becomes "#c0fffbd0" for the glow and "#50fffbd0" for
    /// the shafts.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "BAMBOO BOWL",
        Letters = new Lettering(
            Fonts.Chewy,
            new SolidStyle(Material.Cream)
            {
                Rim = Bamboo.Green.Darker(.3f),
                RimWidth = 9,
                Bevel = 6,
                OutlineWidth = 4,
                Depth = 7,
            })
        {
            Spacing = .08f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.Chewy, Material.Gold),
        Cabinet = new TiedBamboo(Material.Aqua.Darker(.1f)) { Reels = ("#04303e", "#1c8ea0") },
        Background =
            scenery => Grove(scenery.Sky("#9fe0c4", "#e4f7b4", "#fff3b0", "#b8e08c", "#4c9a48"), "#fffbd0", "#c8e8a8",
                "#7cc060", Bamboo.Green),
    };

    /// <summary>
    /// Letters, title and ranks stay those of Base, so a change there shows in this theme too.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new TiedBamboo(Material.Rose.Darker(.2f)) { Reels = ("#3c0c1c", "#b04048") },
        Background = scenery => Grove(
            scenery.Sky("#f08848", "#ffb850", "#ffe490", "#f09048", "#8c3c28"), "#fff0b0", "#f4d088", "#c0a040",
            Bamboo.Green.Darker(.08f)),
    };

    /// <summary>
    /// Stars go on the sky before Grove paints over it, so the stalks stand in front of them, while
    /// the Bokeh lights are added after Grove and lie on top of everything.
    /// </summary>
    public static readonly MachineTheme Respin = Base with
    {
        Cabinet = new TiedBamboo(Material.Sapphire.Darker(.2f)) { Reels = ("#040c2c", "#1c3c84") },
        Background = scenery => Grove(
            scenery.Sky("#04102c", "#0c2c58", "#1c5878", "#0c3448", "#04141c").Stars(110, 4, .4f), "#90e0d0", "#1c5068",
            "#103c48", Bamboo.Green.Darker(.34f))
            .Bokeh(30, 6, "#d8ff70", "#ffe870"),
    };

    /// <summary>By id from 1.</summary>
    public static readonly MachineSymbol[] ReelSet =
    [
        .. WithPays(
            "ZorerAvarAdaru",
            new((_, _, _) => { }),
            Portrait(Riches.Ingot.Zoomed(1.02f, -.1f), Material.Ruby).WithWord("WILD", Material.Ruby)
                with { Text =
                    "Stands for every symbol but the coins. Comes on reels 2 to 5, and flies into the bowl." },
            Coin(Coins.Red),
            Lit(Crane.Bust.Zoomed(1.12f, .05f), Material.Amber),
            Lit(Motif.Emblem("dragonfly", Material.Pearl).Zoomed(.9f), Material.Violet),
            Lit(Motif.Icon("turtle").Zoomed(.94f), Material.Sapphire),
            Lit(Motif.Icon("pine-decoration").Zoomed(1.02f), Material.Ruby),
            OnLeaf("sushi"),
            OnLeaf("rice-ball"),
            OnLeaf("fried-shrimp"),
            OnLeaf("fish-cake-with-swirl")).Skip(1),
    ];

    /// <summary>
    /// Takes the normal theme, so the face follows any change to Base.
    /// </summary>
    public static readonly MachineFace Face =
        new("ZorerAvarAdaru", Base, Crane.Whole, Coins.Leaves, TreasureBowl.Brimming) { IsPortrait = true };

    /// <summary>How a symbol looks whose lamp the bet doesn't light.</summary>
    public static MachineSymbol Dimmed(MachineSymbol symbol) => symbol with
    {
        Draw = (canvas, theme, cell) =>
            Layers.Tinted(canvas, SKColor.Parse("#8c142838"), () => symbol.Draw(canvas, theme, cell)),
    };

    /// <summary>
    /// Only the centre comes from the cell. The size comes from SymbolArt.Size, less a margin of 3
    /// on each side, so the coin stays round and equally large whatever the cell's shape.
    /// </summary>
    public static MachineSymbol Coin(Motif coin) =>
        new((canvas, _, cell) => coin.Draw(canvas, Shapes.Square(cell.Center(), SymbolArt.Size / 2 - 3)));

    /// <summary>
    /// A tile with a lamp in each corner, for the symbols that Dimmed has a darker copy of.
    /// </summary>
    private static MachineSymbol Lit(Motif picture, Material color) => new((canvas, theme, cell) =>
    {
        // The picture is painted through the callback, inside the tile's own drawing. The lamps
        // follow after it, so they lie over both.
        theme.Cabinet.DrawTile(canvas, cell.Shrink(6), color, () => picture.Draw(canvas, cell.Shrink(14)));
        foreach (var corner in cell.Shrink(16).Corners())
        {
            // The glow is wider than the ball, 17 against 7, and goes first, so it shows as a ring
            // of light around it.
            Rays.DrawGlow(canvas, corner, 17, SKColor.Parse("#ffe060"));
            Piece.DrawBall(canvas, corner, 7, Material.PolishedGold);
        }
    });

    /// <summary>
    /// Places itself by SymbolArt.Middle and ignores the cell it is given, so it relies on being
    /// drawn on a canvas of the standard symbol size.
    /// </summary>
    private static MachineSymbol OnLeaf(string food) => new((canvas, _, _) =>
    {
        var middle = SymbolArt.Middle;
        // The level leaf comes last, so it lies on top of the two that are tilted by 24 degrees.
        foreach (float angle in (float[])[-24, 24, 0])
        {
            using var leaf = Shapes.Place("M-1 0C-.6 -.4 .6 -.4 1 0C.6 .4 -.6 .4 -1 0Z",
                new SKPoint(middle.X, middle.Y + 32), 88, angle);
            Piece.Draw(canvas, leaf, Bamboo.Green.Darker(.12f), 8);
        }
        // The food sits 36 higher than the leaves' centre and is drawn after them, so it seems to
        // rest on them.
        Motif.Icon(food).Draw(canvas, Shapes.Square(new SKPoint(middle.X, middle.Y - 4), 68));
    });

    /// <summary>Stalks that fade into the light, and a few close by whose leaves frame the screen.</summary>
    private static Scenery Grove(Scenery sky, string light, string far, string near, Material cane) => sky
        .Glow(.5f, .36f, .62f, "#c0" + light[1..])
        .Shafts(.3f, -.05f, "#50" + light[1..], 74, 80)
        .Blurred(3,
            layer => layer.Paint((canvas, screen) => DrawStalks(canvas, screen, 13, .022f, Material.Of(far), 3, 0)))
        .Haze(.5f, .5f, "#60" + light[1..])
        .Blurred(1.4f,
            layer => layer.Paint((canvas, screen) => DrawStalks(canvas, screen, 8, .038f, Material.Of(near), 11, .08f)))
        .Haze(.62f, .3f, "#48" + light[1..])
        .Paint((canvas, screen) =>
        {
            // The shorter side is the measure for thickness and leaves, so stalks keep their
            // proportions in portrait and landscape, while x is a share of the width.
            float unit = Math.Min(screen.Width, screen.Height);
            foreach (var (index, x) in ((float[])[.035f, .115f, .9f, .975f]).Index())
            {
                // Two stalks stand near each edge and leave the middle free. Even ones are .06 of
                // the unit thick, odd ones .048, and index + 21 gives each its own seed. They
                // reach 40 beyond the screen so that no ends show.
                Bamboo.DrawStalk(canvas, x * screen.Width, unit * (.06f - index % 2 * .012f), -40, screen.Height + 40,
                    cane, index + 21, unit * .2f);
            }
        })
        .Vignette("#40002010");

    /// <summary>
    /// Draws a row of stalks spread over the width, with count as the number for a square screen.
    /// The same seed gives the same row again, so the picture doesn't change from one build to the
    /// next.
    /// </summary>
    private static void DrawStalks(
        SKCanvas canvas, SKRect screen, int count, float width, Material cane, int seed, float leaves)
    {
        var random = new Random(seed);
        // across is 1 in portrait and more in landscape: at 1920 by 1080 it is about 1.78, so a
        // count of 13 gives 24 stalks instead of 13 and the grove stays equally dense.
        float unit = Math.Min(screen.Width, screen.Height), across = screen.Width / unit;
        for (int stalk = 0; stalk < count * across; stalk++)
        {
            // Each stalk gets its own slot of the width and a random place within it, which avoids
            // both even rows and large gaps. In landscape the last one may fall just past the
            // right edge.
            float x = (stalk + random.NextSingle()) / (count * across) * screen.Width;
            // Thickness varies from .7 to 1.3 of the given width. The place is drawn from random
            // before the thickness, so swapping the two calls would change the whole grove.
            Bamboo.DrawStalk(canvas, x, unit * width * (.7f + .6f * random.NextSingle()), -40, screen.Height + 40, cane,
                seed + stalk, unit * leaves);
        }
    }
}
