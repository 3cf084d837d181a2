/*
 * Defines how the machine looks: its grid, the themes of the base and free games, its symbols, its
 * icon and the code that paints the laboratory behind the reels. The package class reads these
 * static fields and builds its figures and pay table from them. They are initialised from top to
 * bottom, and Free and Face read Base while ReelSet reads Portraits, so a field must stay below
 * those it uses. The drawing code sits in lambdas and methods that run later, when a symbol or
 * background is painted.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>
/// Midnight Jars: a laboratory in a tower, under the full moon and, in the free game, in a red storm.
/// </summary>
internal static class RudedazOvezovureLook
{
    /// <summary>
    /// Common start of the animation names; BuildSymbols adds "symbols", "scatter" and "lights" to
    /// it.
    /// </summary>
    public const string Figures = "rovav__rudedazovezovure__animation__";

    /// <summary>
    /// The right half of the bat's outline. It starts and ends at x = 0, so that the mirrored half
    /// made by Outlines.Both joins it without a gap.
    /// </summary>
    private const string HalfBat = "M0 14H5L12 0L15 24Q34 26 44 0Q74 8 84 44Q68 32 58 52Q44 38 32 60Q14 52 0 76Z";

    /// <summary>All six rows; the lower three are open at rest.</summary>
    public static readonly MachineLayout Cells = new()
    {
        IsPortrait = true, Rows = 6, RowsFromBottom = true, CellWidth = 134, CellHeight = 122, Gap = 2, Y = -58,
    };

    /// <summary>
    /// The moon and glow colours given to Laboratory must be a # and six digits, because it cuts
    /// off the # and puts an alpha in front: "#e8fff0" becomes "#60e8fff0" for the clouds. The
    /// gloom colour already carries its alpha and is parsed as it stands.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "MIDNIGHT JARS",
        Letters = new Lettering(Fonts.Creepster, new SolidStyle(
            Material.Enamel("#204000", "#58a808", "#a0e820", "#d8ff58", "#f4ffb0", "#ffffff"))
        {
            Rim = Material.Ebony, RimWidth = 5, Bevel = 5, OutlineWidth = 3, Depth = 6,
        })
        {
            Spacing = .05f,
        },
        WordFont = Fonts.Lilita,
        Ranks = new RankStyle(Fonts.Creepster,
            Material.Ebony) { Style = new(Material.Pearl) { RimWidth = 3, Bevel = 6, Gloss = .2f, Depth = 4 } },
        Cabinet = new Apparatus(Material.Aqua.Darker(.18f), "#40e0ff") { Reels = ("#04141c", "#124450") },
        Background = scenery =>
            Laboratory(scenery.Sky("#020818", "#0c2860", "#2078a8", "#60d0c8"), "#e8fff0", "#b0041820", "#30ffd0"),
    };

    /// <summary>
    /// A copy of Base with another cabinet and background. Title, letters, word font and ranks are
    /// shared, so a change to them in Base shows in the free game too.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Apparatus(Material.Ruby.Darker(.15f), "#ff70d0") { Reels = ("#18040c", "#541430") },
        Background = scenery =>
            Laboratory(scenery.Sky("#180410", "#700c30", "#e04830", "#ffb050"), "#ffd8a0", "#b0280414", "#ff4060"),
    };

    /// <summary>
    /// The high symbols from the best one down: the name of its animation, its head and the colour of its tile.
    /// </summary>
    public static readonly (string Name, Func<Limb[]> Head, Material Color)[] Portraits =
    [
        ("mao", Monsters.Cat, Material.Amber), ("langren", Monsters.Werewolf, Material.Sapphire),
        ("jiangshi", Monsters.Bride, Material.Rose), ("lvguai", Monsters.Ogre, Material.Emerald.Darker(.2f)),
    ];

    /// <summary>
    /// Positions are a contract with the package class, which picks symbols and pictures by number:
    /// 0 is FREE, 1 the wild, 2 the flask, 3 to 6 the portraits, 7 to 10 the letters A to J, and 11
    /// the double wild. A fifth portrait would move the letters and the double wild up by one and
    /// break those numbers.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RudedazOvezovure",
        [
            new MachineSymbol(DrawMoon,
                new MachineFacts("RudedazOvezovure").FreeSpins + " They count anywhere, in free spins too.")
                .WithWord("FREE", Material.Violet),
            Wild(Material.Aqua, "Stands for every symbol but FREE and BONUS. Comes on reels 2 to 5."),
            Still(Glassware.Flask, "Pours one potion into one of the three jars. Each bet has jars of its own."),
            .. Portraits.Select(portrait => Still(_ => Portrait(portrait.Head(), portrait.Color))),
            Rank("A"),
            Rank("K"),
            Rank("Q"),
            Rank("J"),
            Wild(Material.Emerald, "A line with one or more of these pays twice.").With((canvas, theme, _) =>
                theme.LoudWords(Material.Ruby).DrawByInk(canvas, "x2", Shapes.Box(90, 66, 124, 88))),
        ]);

    /// <summary>
    /// The bride leads, with the werewolf and the ogre after her; the cat is left out.
    /// </summary>
    public static readonly MachineFace Face = new(
        "RudedazOvezovure", Base, Monsters.Face(Monsters.Bride()), Monsters.Face(Monsters.Werewolf()),
        Monsters.Face(Monsters.Ogre()))
    {
        IsPortrait = true,
    };

    /// <summary>A head on its tile, a cell high.</summary>
    public static Limb[] Portrait(Limb[] head, Material color)
    {
        // Centred on zero and 8 smaller than a cell both ways, 126 by 114, which leaves a margin
        // of 4 on each side. The tile is the first limb so that the head, shrunk to .55, is
        // painted over it.
        var tile = Shapes.Box(0, 0, Cells.CellWidth - 8, Cells.CellHeight - 8);
        return
        [
            new Limb("tile", tile,
                canvas => Plaque.Draw(canvas, tile, Cuts.Chamfered(11), Material.Copper, 5,
                    () => Plaque.FillWithRays(canvas, tile, color))),
            .. head.Select(limb => limb.Placed(.55f, 0, 2)),
        ];
    }

    /// <summary>
    /// Turns limbs into a symbol that is drawn without movement. The limbs are made anew at each
    /// drawing, because the function may depend on the theme.
    /// </summary>
    private static MachineSymbol Still(Func<MachineTheme, Limb[]> limbs, string text = "") =>
        new((canvas, theme, cell) => Puppet.DrawStill(canvas, cell, Cells.CellHeight, limbs(theme)), text);

    /// <summary>A bat before the full moon, in a round window.</summary>
    private static void DrawMoon(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // Painted from back to front: glow, medallion, moon, bat, eyes. The drawing is centred on
        // x = 90, as are the wild and its "x2", so the parts of a symbol line up.
        var middle = new SKPoint(90, 86);
        Rays.DrawGlow(canvas, middle, 98, SKColor.Parse("#e060ff"));
        Medallion.Draw(canvas, middle, 84, Material.Gold, Material.Violet);
        Rays.DrawGlow(canvas, middle, 76, SKColor.Parse("#c0e8ff"));
        // The moon's centre is 8 above that of the medallion, at 78 instead of 86.
        Piece.DrawBall(canvas, middle with { Y = 78 }, 54,
            Material.Enamel("#6080c0", "#a0c0f0", "#d0e4ff", "#eaf4ff", "#f8fcff", "#ffffff"));
        // The outline has its top at y = 0 and its lowest point at 76, so at scale .88 from y = 42
        // the bat ends near 109. Its wings reach 84 * .88, about 74, to each side and stay inside
        // the medallion's radius of 84.
        using var bat = Shapes.Place(Outlines.Both(HalfBat), new SKPoint(90, 42), .88f);
        Piece.Draw(canvas, bat, Material.Violet.Darker(.25f), 5);
        // The eyes lie 7 to each side of the middle line at 90, and must follow the bat or it
        // would cover them.
        foreach (float x in (float[])[83, 97])
        {
            Piece.DrawBall(canvas, new SKPoint(x, 68), 4.5f, Material.Amber);
        }
    }

    /// <summary>
    /// A globe full of lightning. It hides the whole cell, since it also covers reels that still turn.
    /// </summary>
    private static MachineSymbol Wild(Material color, string text) => new MachineSymbol((canvas, _, cell) =>
        Plaque.Draw(canvas, cell.Shrink(4), Cuts.Chamfered(14), Material.Gold, 8, () =>
        {
            var middle = new SKPoint(90, 72);
            Plaque.FillWithRays(canvas, cell, color.Darker(.2f));
            // Seven bolts share the full circle, about 51 degrees apart. They come before the
            // globe, which hides the point where they meet.
            for (int bolt = 0; bolt < 7; bolt++)
            {
                Neon.DrawLightning(canvas, middle, middle.Around(110, bolt * MathF.Tau / 7),
                    color.ColorAt(.7f), bolt, 3);
            }
            Piece.DrawBall(canvas, middle, 44, color);
            // At 104 high this sign is taller than the globe of 88: it runs from y 16 to 120, the
            // globe from 28 to 116, so both its ends stand out.
            Piece.Draw(canvas, "M62 0L8 58H44L30 100L92 38H54Z", Shapes.Box(90, 68, 66, 104), Material.PolishedGold, 6);
        }), text).WithWord("WILD", Material.Ruby);

    /// <param name="gloom">Lies over the wall.</param>
    /// <param name="glow">Of the light that rises from the apparatus.</param>
    private static Scenery Laboratory(Scenery sky, string moon, string gloom, string glow) => sky
        .Stars(120, 4)
        .Sun(.5f, .44f, .15f, moon)
        .Paint(DrawCraters)
        .Clouds(.25f, .55f, "#60" + moon[1..], seed: 3)
        .Blurred(1.5f,
            far => far.Silhouette("leafless-tree", .3f, .52f, .11f, "#040814")
                .Outline("elven-castle", .7f, .52f, .12f, "#e0040814"))
        .Paint((canvas, screen) => DrawWall(canvas, screen, SKColor.Parse(gloom)))
        .Glow(.5f, .55f, .6f, "#40" + glow[1..])
        .Vignette("#70000000");

    /// <summary>
    /// Repeats the .44 and .15 that Laboratory passes to Sun. If the moon is moved or resized
    /// there, change them here too, or the craters come off it.
    /// </summary>
    private static void DrawCraters(SKCanvas canvas, SKRect screen)
    {
        float radius = Math.Min(screen.Width, screen.Height) * .15f;
        using var shade = Paints.Soft(SKColor.Parse("#30305070"), radius * .025f);
        // Places and sizes are in moon radii from its centre. The farthest crater, the first, has
        // its centre at about .60 and a size of .26, so it ends at .86, still on the disc.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.45f, -.4f, .26f), (-.02f, -.66f, .12f),
            (.46f, -.2f, .2f), (-.62f, .14f, .13f), (.1f, .42f, .3f)])
        {
            canvas.DrawCircle(screen.MidX + x * radius, screen.Height * .44f + y * radius, size * radius, shade);
        }
    }

    /// <summary>Blocks of stone around a pointed window.</summary>
    private static void DrawWall(SKCanvas canvas, SKRect screen, SKColor gloom)
    {
        // Scales the stones, frame and webs to the screen: on a width of 720 a block is 104 by 56,
        // on 1440 twice that.
        float unit = screen.Width / 720;
        // The opening runs from .13 to .56 of the height, so the moon at .44 shows through it.
        // Move the two together.
        var opening = new SKRect(screen.Width * .2f, screen.Height * .13f, screen.Width * .8f, screen.Height * .56f);
        using var window = Shapes.Stretch("M0 100V40Q0 12 50 0Q100 12 100 40V100Z", opening);
        using var all = Shapes.Rectangle(screen);
        // The wall is the screen less the window. Clipping to it keeps both the stones and the
        // gloom off the sky.
        using var wall = Shapes.Subtract(all, window);
        using var shade = Paints.Fill(gloom);
        Layers.Clipped(canvas, wall, () =>
        {
            Walls.DrawBlocks(canvas, screen, new SKSize(104 * unit, 56 * unit), Material.Granite with { Grain = null });
            canvas.DrawRect(screen, shade);
        });
        // Drawn after the clip has ended, so the iron frame can lie on both sides of the edge and
        // cover the seam between stone and sky.
        Tubes.Draw(canvas, window, 20 * unit, Material.Iron.Darker(.15f));
        // The webs stand .43 of the width to either side of the middle, and the flag differs so
        // that they face each other.
        foreach (var (x, isLeft) in (ReadOnlySpan<(float, bool)>)[(.07f, true), (.93f, false)])
        {
            Ornament.Paint(canvas, "spider-web",
                Shapes.Box(screen.Width * x, screen.Height * .15f, 220 * unit, 220 * unit),
                SKColors.White.Fade(.14f), isLeft);
        }
    }
}
