/*
 * Defines how the machine looks: the cell layout, three themes, the symbols of both games and the
 * face. Free and Storm are copies of Base with some parts replaced, and both desert backgrounds go
 * through Desert. The symbols hold drawing code that runs later, with the canvas, theme and cell
 * it is then given. Static fields are set from top to bottom, so Base must stay above its copies,
 * and Free, Scarab and the themes above the lists that use them.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZarudArevov;

/// <summary>
/// Dune Squall: a temple in the desert at noon, its tomb by torchlight, and the storm that the scarabs raise.
/// </summary>
internal static class ZarudArevovLook
{
    /// <summary>
    /// Symbols are drawn in the coordinates of this cell, and several fix their middle at x = 90,
    /// half of 180. A new cell size means moving those numbers too.
    /// </summary>
    public static readonly MachineLayout Gate = new() { CellWidth = 180, CellHeight = 146, Gap = 2, Y = -4 };

    /// <summary>
    /// What is changed here also reaches Free and Storm, except where they set their own cabinet
    /// and background, and Free its own rank rim.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "DUNE SQUALL",
        Letters = new Lettering(Fonts.CinzelDecorative, new SolidStyle(Material.PolishedGold)
        {
            Rim = Material.Sapphire.Darker(.2f),
            RimWidth = 6,
            Bevel = 5,
            OutlineWidth = 3,
            Depth = 6,
        })
        {
            IsMixedCase = true,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.CaesarDressing, Material.Gold)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Lacquer,
                ["K"] = Material.Amber,
                ["Q"] = Material.Emerald,
                ["J"] = Material.Cream,
            },
            Style = new SolidStyle(Material.Pearl) { RimWidth = 4, Bevel = 6, Depth = 5 },
        },
        Cabinet = new Temple(Material.Sandstone.Darker(-.08f), Material.Sapphire) { Reels = ("#03183a", "#0a5686") },
        Background = scenery => Desert(
            scenery.Sky("#0868c8", "#38b0e8", "#b0ecf0", "#ffe8a8").Clouds(.05f, .4f, "#70ffffff")
                .Sun(.865f, .2f, .06f, "#fff8d0"),
            Material.Sandstone,
            "#ffd880",
            "#c87428"),
    };

    /// <summary>
    /// Keeps the title, the lettering and the rank faces of Base. The wall of glyph blocks is
    /// painted and blurred first, so the glows and the urns lie over it. Colours of eight digits
    /// begin with their opacity: #b0ff8020 is an orange at b0.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Ranks = Base.Ranks with { Rim = Material.Silver },
        Cabinet = new Temple(Material.Granite, Material.Violet) { Reels = ("#120604", "#58260e") },
        Background = scenery => scenery
            .Blurred(
                1.2f, wall => wall.Paint((canvas, screen) => Layers.Tinted(canvas, SKColor.Parse("#a0140620"), () =>
                    Walls.DrawBlocks(canvas, screen, new SKSize(130, 90), Material.Sandstone, Temple.Glyphs))))
            .Glow(.86f, .4f, .4f, "#b0ff8020").Glow(.14f, .5f, .36f, "#8030c0ff")
            .Thing(Motif.Emblem("egyptian-urns", Material.Gold), .86f, .86f, .17f, "#30200800")
            .Vignette(),
    };

    /// <summary>
    /// The lightning belongs to the sky that is passed to Desert, so the pyramids and hills are
    /// painted over it.
    /// </summary>
    public static readonly MachineTheme Storm = Base with
    {
        Cabinet = new Temple(Material.Granite, Material.Violet) { Reels = ("#0c0620", "#2c1c58") },
        Background = scenery => Desert(
            scenery.Sky("#06021c", "#241060", "#6040b8", "#a8c8ff").Clouds(0, .5f, "#d0080418", seed: 5)
                .Paint((canvas, screen) =>
                {
                    // Each bolt starts at the top edge, .03 of the width to the right of where it
                    // ends, and stops at .52 of the height. The seeds 2 to 5 give each its own.
                    foreach (var (seed, x) in ((float[])[.13f, .34f, .64f, .87f]).Index())
                    {
                        Neon.DrawLightning(
                            canvas, new(screen.Width * (x + .03f), 0), new(screen.Width * x, screen.Height * .52f),
                            Thunder.Blue, seed + 2);
                    }
                }),
            Material.Ice.Darker(.2f),
            "#7868c8",
            "#1c1048"),
    };

    /// <summary>
    /// Serves both games unchanged. The pay table's storm page replaces this short text in a copy,
    /// so the text here remains for the page of special symbols.
    /// </summary>
    public static readonly MachineSymbol Scarab =
        new((canvas, _, _) => Idols.DrawScarabOrb(canvas), "Six or more raise the storm.");

    /// <summary>
    /// Stands in neither list and gets its number from the package. The pyramid's box reaches from
    /// 94 - 75 = 19 downwards, which puts the sparkle at 24 close to its tip.
    /// </summary>
    public static readonly MachineSymbol Pyramid = new((canvas, theme, cell) =>
        theme.Cabinet.DrawTile(canvas, cell.Shrink(3), Material.Aqua, () =>
        {
            Idols.DrawPyramid(canvas, Shapes.Box(90, 94, 200, 150), Material.Gold);
            Ornament.Draw(canvas, "eye-of-horus", Shapes.Box(84, 118, 76, 60), Material.Sapphire);
            Rays.DrawSparkle(canvas, new SKPoint(90, 24), 26);
        }));

    /// <summary>
    /// A symbol's place is its number: 0 is the disc, 1 the wild, 2 the scarab, 3 to 5 portraits, 6
    /// the medal, 7 and 8 charms, 9 to 12 letters. The package picks animations and pay table pages
    /// by these places, and Tombside must keep the same order, since it is paired with this list
    /// one by one.
    /// </summary>
    public static readonly MachineSymbol[] Desertside = WithPays(
        "ZarudArevov",
        Disc(Material.Amber, Material.Ruby),
        Wild(Material.Ruby),
        Scarab,
        Portrait(Jackal.Bust.Zoomed(1.16f, -.03f), Material.Amber),
        Portrait(Idols.Cobra, Material.Violet),
        Portrait(new Motif(DrawFarPyramid).With("camel", .56f, .6f, 1.12f), Material.Aqua),
        Medal(Motif.Emblem("eye-of-horus", Material.Gold).Zoomed(.9f), Material.Lacquer),
        Plain(Idols.Ankh.Zoomed(1.06f)),
        Plain("lotus"),
        Letter("A"),
        Letter("K"),
        Letter("Q"),
        Letter("J"));

    /// <summary>The free game's symbols, which pay the same.</summary>
    public static readonly MachineSymbol[] Tombside = WithPays(
        "ZarudArevov",
        Disc(Material.Ice, Material.Sapphire),
        Wild(Material.Violet),
        Scarab,
        Portrait(Jackal.Bust.Zoomed(1.16f, -.03f), Material.Aqua),
        Portrait(Idols.Cobra, Material.Ruby),
        Portrait(Motif.Emblem("bastet", Material.Gold).Zoomed(1.3f, .2f), Material.Sapphire),
        Medal(Motif.Emblem("nefertiti", Material.Gold).Zoomed(.9f), Material.Emerald),
        Plain(Idols.Sceptres.Zoomed(1.06f)),
        Plain(Idols.Jar.Zoomed(1.06f)),
        Letter("A", Free),
        Letter("K", Free),
        Letter("Q", Free),
        Letter("J", Free));

    public static readonly MachineFace Face = new("ZarudArevov", Base, Idols.Pharaoh, Jackal.Bust, "camel");

    /// <summary>
    /// Measured from the tile's lower left corner, so that the pyramid runs 25 past the left edge
    /// and 5 past the bottom, behind the camel.
    /// </summary>
    private static void DrawFarPyramid(SKCanvas canvas, SKRect tile) =>
        Idols.DrawPyramid(canvas, Shapes.Box(tile.Left + 40, tile.Bottom - 40, 130, 90), Material.Sandstone);

    /// <summary>
    /// Without a look of its own a letter takes the theme it is drawn with. The tomb's letters pass
    /// Free, which gives them silver rims even when the caller draws with Base.
    /// </summary>
    private static MachineSymbol Letter(string rank, MachineTheme? look = null) => new((canvas, theme, _) =>
        (look ?? theme).Ranks.LettersOf(rank).DrawByInk(canvas, rank, Shapes.Box(90, 88, 140, 120)));

    /// <summary>
    /// The sets differ only in the ground. The text states rules to the player and has to change
    /// with them.
    /// </summary>
    private static MachineSymbol Wild(Material ground) => (Portrait(Idols.Pharaoh.Zoomed(1.12f, .02f), ground) with
    {
        Text = "On reels 2 to 5. Stands for all that pay, and counts as a scatter.",
    }).WithWord("WILD", Material.Sapphire);

    /// <summary>The winged sun, or the moon.</summary>
    private static MachineSymbol Disc(Material light, Material rim) => new MachineSymbol(
        (canvas, _, cell) =>
        {
            var center = new SKPoint(90, 76);
            Rays.DrawGlow(canvas, center, 76, light.ColorAt(.7f));
            // Sixteen steps of 22.5 degrees close the circle, with long and short rays in turn.
            for (int ray = 0; ray < 16; ray++)
            {
                // A spike begins at half its length from the centre, at 38 or 33, so the ball of
                // radius 47 drawn later hides its foot.
                using var spike = Shapes.Place("M-.17 .5L0 1L.17 .5Z", center, ray % 2 == 0 ? 76 : 66, ray * 22.5f);
                Piece.Draw(canvas, spike, Material.Gold, 3);
            }
            // The wings come after the rays and before the balls, so they spread from behind the
            // sun. In a cell 180 wide they span 90 - 2 = 88 to each side.
            Temple.DrawWings(canvas, new SKPoint(90, 92), Math.Min(102, cell.Width / 2 - 2), 52);
            Piece.DrawBall(canvas, center, 47, Material.Gold);
            Piece.DrawBall(canvas, center, 41, light.Darker(-.1f));
            Rays.DrawGlow(canvas, center, 40, SKColors.White.Fade(.7f));
        },
        "Wins free spins on neighbouring reels from the left.").WithWord("SCATTER", rim);

    /// <summary>
    /// Builds from far to near, each layer covering the last: pyramids, haze, hills, camels,
    /// nearest hills. The light must be written as # and six digits, because the haze puts an
    /// opacity in front of them: #ffd880 becomes #80ffd880.
    /// </summary>
    private static Scenery Desert(Scenery sky, Material stone, string light, string shade) => sky
        .Blurred(.8f, far => far.Paint((canvas, screen) =>
        {
            (float X, float Size)[] pyramids = [(.3f, .3f), (.13f, .36f), (.7f, .26f), (.55f, .42f), (.93f, .22f),
                (.85f, .32f)];
            foreach (var (x, size) in pyramids)
            {
                // Sizes are shares of the screen's height, and all feet stand at .7 of it. On a
                // screen 1000 high, .42 gives a pyramid 420 high and 630 wide with its middle at
                // 490.
                float height = screen.Height * size;
                Idols.DrawPyramid(canvas,
                    Shapes.Box(screen.Width * x, screen.Height * .7f - height / 2, height * 1.5f, height), stone);
            }
        }))
        .Haze(.68f, .1f, "#80" + light[1..])
        .Hills(.68f, .05f, 3, light, shade)
        .Hills(.76f, .08f, 8, light, shade)
        .Outline("camel", .845f, .77f, .085f, "#e0401c10").Outline("camel", .882f, .765f, .065f, "#e0401c10")
        .Hills(.88f, .08f, 5, light, shade)
        .Vignette("#40200800");
}
