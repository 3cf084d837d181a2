/*
 * Holds everything that gives the machine its look: the cell layout, the themes of the base and
 * the free game, the reel symbols and the face. The themes and symbols are static fields made
 * once, but most of their drawing is in lambdas and methods that run only when a picture is
 * painted. Still symbols are built from limbs, so that a head or the crystal ball can also be used
 * part by part, while the others paint straight on the canvas. Static fields are set in the order
 * they are written: Bark has to stand before Base, and Base before Free and Face, which read it at
 * once.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>
/// Hex Fizz: a witch's clearing in the last light of an autumn day and, in the free game, under a green moon.
/// </summary>
internal static class ZerorIzideLook
{
    /// <summary>
    /// The stem of all figure names; the package adds endings such as "low" or "familiar" to it.
    /// </summary>
    public const string Figures = "rovav__zerorizide__animation__";

    /// <summary>
    /// The limbs below are measured for a cell 93 high, as the ball's glow of 92 shows. A new
    /// CellHeight means new measures for them, not only a new grid.
    /// </summary>
    public static readonly MachineLayout Cells = new()
    {
        IsPortrait = true, Rows = 6, CellWidth = 116, CellHeight = 93, Gap = 4, Y = -158,
    };

    /// <summary>
    /// Runs from the darkest to the lightest tone. The cabinets and the rims of the symbol tiles
    /// share it, so a change shows in both.
    /// </summary>
    private static readonly Material Bark =
        Material.Matte(Grain.Bark, "#160a0c", "#3a2022", "#684030", "#9c6c44", "#cc9c64", "#f0cc94");

    /// <summary>
    /// The last colour given to Clearing has to be plain "#rrggbb", since Clearing puts an opacity
    /// in front of it for the ground lights: "#ffa840" becomes "#50ffa840". The clouds and the
    /// haze, in contrast, bring their opacity with them.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "HEX FIZZ",
        Letters = new Lettering(Fonts.Creepster, new SolidStyle(
            Material.Enamel("#681400", "#c43c00", "#f87808", "#ffac28", "#ffd870", "#fff4c0"))
        {
            Rim = Material.Violet.Darker(.22f), RimWidth = 5, Bevel = 6, OutlineWidth = 3, Depth = 6,
        })
        {
            Spacing = .06f,
        },
        WordFont = Fonts.CarterOne,
        Ranks = new RankStyle(Fonts.BerkshireSwash,
            Material.Cream) { Style = new(Material.Pearl) { RimWidth = 4, Bevel = 7, Gloss = .15f, Depth = 5 } },
        Cabinet = new Branches(Bark, Material.Violet.Darker(.1f), Material.Amber) { Reels = ("#1c0826", "#4c2058") },
        Background = scenery => Clearing(
            scenery.Sky("#3c1450", "#90305c", "#e8643c", "#ffb450", "#ffe090").Sun(.7f, .36f, .13f, "#fff0b0"),
            "#a0ffd890", "#b05a2848", "#5c2440", "#34122c", "#1c0a1c", "#ffa840"),
    };

    /// <summary>
    /// Title, letters, fonts and ranks come over from Base; only the cabinet and the background are
    /// replaced, each as a whole. A change to the lettering in Base therefore reaches the free game
    /// as well.
    /// </summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = new Branches(Bark.Darker(.08f), Material.Emerald.Darker(.2f),
            Material.Emerald) { Reels = ("#04180e", "#14503a") },
        Background = scenery => Clearing(
            scenery.Sky("#020c14", "#083c34", "#1c8058", "#90d870").Stars(140, 9).Sun(.3f, .3f, .17f, "#e8ffc0"),
            "#60d0ffa0", "#a01c5c44", "#0c3c30", "#062820", "#021410", "#70ff90"),
    };

    /// <summary>
    /// The order is a contract: 0 is the crystal ball, 1 the wild, 2 the wand, 3 and 4 the heads, 5
    /// the flask, 6 the necklace, and 7 to 10 the letters. The package picks pictures and pay table
    /// pages by these numbers, so a symbol put in the middle shifts them all.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "ZerorIzide",
        Still(BallLimbs(), "3, 4 or 5 let you pick 5, 10 or 20 bubbles that hold free spins.")
            .WithWord("FREE", Material.Sapphire),
        new MachineSymbol(DrawWild,
            "Stands for every symbol but FREE and POP. Bubbles turn the symbols under them wild."),
        new MachineSymbol(DrawWand, "Bursts the bubble over it, and the symbols around turn wild too."),
        OnTile(Material.Emerald, Coven.WitchHead()),
        OnTile(Material.Violet, Coven.CatHead()),
        OnTile(Material.Amber, DrawPotion),
        OnTile(Material.Sapphire, DrawNecklace),
        Rank("A"),
        Rank("K"),
        Rank("Q"),
        Rank("J"));

    /// <summary>
    /// The small flask in a bubble is the same DrawPotion as on the reels, wrapped in a Motif, so
    /// both change together.
    /// </summary>
    public static readonly MachineFace Face = new(
        "ZerorIzide", Base, Coven.Face(Coven.WitchHead()).Zoomed(.84f, -.12f), Coven.Face(Coven.CatHead()),
        Fizz.Bubble(.4f).With(new Motif(DrawPotion), size: .78f))
    {
        IsPortrait = true,
    };

    /// <summary>A head on its tile, a cell high.</summary>
    public static Limb[] Portrait(Limb[] head, Material color, float width)
    {
        // The tile stays 3 inside the cell on each side. OnTile passes a width of 93 times the
        // cell's proportion: a square cell gives 93 and a tile of 87 by 87, a cell of 116 by 93
        // gives 116 and a tile of 110 by 87.
        var tile = Shapes.Box(0, 0, width - 6, Cells.CellHeight - 6);
        return
        [
            new Limb("tile", tile,
                canvas => Plaque.Draw(canvas, tile, Cuts.Round(14), Bark, 5,
                    () => Plaque.FillWithRays(canvas, tile, color))),
            .. head.Select(limb => limb.Placed(.43f, 0, 8)),
        ];
    }

    /// <summary>The crystal ball on its foot, a cell high, with the stars in it as a limb of their own.</summary>
    public static Limb[] BallLimbs() =>
    [
        new Limb("glow", Shapes.Box(0, -4, 92, 92),
            canvas => Rays.DrawGlow(canvas, new SKPoint(0, -4), 46, SKColor.Parse("#60c0ff"))),
        new Limb("foot", Shapes.Box(0, 32, 62, 22), canvas =>
            Piece.Draw(canvas, "M16 0H84L100 78Q100 100 50 100Q0 100 0 78Z", Shapes.Box(0, 32, 58, 20),
                Material.PolishedGold, 5)),
        new Limb("ball", Shapes.Box(0, -6, 78, 78), canvas => DrawBall(canvas, new SKPoint(0, -6), 38)),
        new Limb("stars", Shapes.Box(0, -8, 56, 50), canvas =>
        {
            // The places are relative to a point 4 above the origin, so the first star, given as
            // (-13, -13), is drawn at (-13, -17). The limb hangs on "ball" and moves with it.
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-13, -13, 13),
                (14, -4, 10), (-4, 8, 8)])
            {
                Rays.DrawSparkle(canvas, new SKPoint(x, y - 4), size);
            }
        }).On("ball"),
    ];

    /// <summary>
    /// Nearly all measures are shares of the radius, so the ball can be drawn at any size. Two have
    /// limits: the edge is never thinner than 1.5, which holds up to a radius of 50, and the shadow
    /// never exceeds 4, reached at 40. For the radius of 38 used by BallLimbs, that gives an edge
    /// of 1.5 and a shadow of 3.8.
    /// </summary>
    public static void DrawBall(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var sphere = Shapes.Circle(middle, radius);
        // The bright centre of the gradient lies below the middle, across from the highlight at
        // the upper left, which makes the ball look lit through.
        using var mist = Paints.RadialGradient(
            middle.Around(radius * .3f, 1.2f), radius * 1.2f,
            SKColor.Parse("#ffc0f0"), SKColor.Parse("#a868f0"), SKColor.Parse("#3840c0"), SKColor.Parse("#101050"));
        using var edge = Paints.Stroke(SKColor.Parse("#c0e8ff").Fade(.8f), Math.Max(1.5f, radius * .03f));
        using var light = Paints.Soft(SKColors.White.Fade(.75f), radius * .05f);
        Shadow.Draw(canvas, sphere, Math.Min(4, radius * .1f));
        canvas.DrawPath(sphere, mist);
        // At .96 of the radius the whole stroke stays within the sphere: for 38 it ends at about
        // 37.2.
        canvas.DrawCircle(middle, radius * .96f, edge);
        // The pivot is the oval's own centre, so the turn tilts the highlight without moving it.
        Layers.Turned(canvas, middle.Around(radius * .66f, -2.2f), -38, () =>
            canvas.DrawOval(middle.Around(radius * .66f, -2.2f), new SKSize(radius * .25f, radius * .1f), light));
    }

    /// <summary>A heart brew in a round flask.</summary>
    public static void DrawPotion(SKCanvas canvas, SKRect box)
    {
        // The largest square in the middle of the box, so the flask keeps its shape in a cell that
        // is wider than high.
        var flask = Shapes.Square(box.Center(), Math.Min(box.Width, box.Height) / 2);
        // Gives a box from shares of the flask's size, with its place counted from the middle. In
        // a flask of 100 by 100, Part(0, .08f, .74f, .8f) is 74 by 80 around (50, 58), so the
        // glass reaches from 18 to 98 in height.
        SKRect Part(float x, float y, float width, float height) => Shapes.Box(
            flask.MidX + x * flask.Width, flask.MidY + y * flask.Height, width * flask.Width, height * flask.Height);

        const string round = "M36 0H64V22C92 32 100 52 100 66C100 90 78 100 50 100C22 100 0 90 0 66C0 52 8 32 36 22Z";
        using var glass = Shapes.Stretch(round, Part(0, .08f, .74f, .8f));
        Piece.Draw(canvas, glass, Material.Pearl.Darker(.12f), flask.Width * .04f);
        // A little smaller than the glass, so that a rim of it stays visible around the brew.
        using var inside = Shapes.Grow(glass, -flask.Width * .045f);
        Layers.Clipped(canvas, inside, () =>
        {
            using var air = Paints.Fill(SKColor.Parse("#3a1850"));
            using var brew = Paints.VerticalGradient(flask.MidY, flask.Bottom, SKColor.Parse("#ff90e0"),
                SKColor.Parse("#f02898"), SKColor.Parse("#80106c"));
            // Air and brew are plain rectangles that the clip cuts to the flask's shape. The air
            // fills it all, the brew covers it from just below the middle, and the froth comes
            // last to hide the straight line where they meet.
            canvas.DrawRect(flask, air);
            canvas.DrawRect(flask with { Top = flask.MidY + flask.Height * .02f }, brew);
            Fizz.DrawFroth(canvas, Part(0, 0, .68f, .14f), 8);
        });
        Ornament.Draw(canvas, "hearts", Part(0, .24f, .36f, .32f), Material.Gold);
        // Lip and cork follow the glass because each covers the end of the part below. In a flask
        // 100 high the glass begins at 18, the lip spans 12 to 20, and the cork reaches down to
        // 13.5.
        Piece.Draw(canvas, Part(0, -.34f, .34f, .08f), Material.Pearl, 3, 3);
        Piece.Draw(canvas, Part(0, -.43f, .24f, .13f), Material.Wood, 4, 3);
        using var light = Paints.Soft(SKColors.White.Fade(.8f), flask.Width * .012f);
        canvas.DrawOval(Part(-.22f, .02f, .07f, .2f).Center(),
            new SKSize(flask.Width * .03f, flask.Width * .09f), light);
    }

    /// <summary>Pearls with a large stone.</summary>
    private static void DrawNecklace(SKCanvas canvas, SKRect box)
    {
        // Only a path for the beads to follow; the string itself isn't drawn.
        using var string_ = Shapes.Stretch("M0 0C4 60 30 88 50 88C70 88 96 60 100 0",
            Shapes.Box(box.MidX, box.MidY - box.Height * .13f, box.Width * .9f, box.Height * .62f));
        Tubes.DrawBeads(canvas, string_, box.Height * .052f, box.Height * .108f, Material.Pearl, Material.Pearl,
            Material.Gold);
        // The setting is drawn after the beads and hides the lowest part of the string. In a box
        // 100 high it spans 49 to 99, so it just stays inside, and the gem leaves 6 of its gold
        // visible all around.
        var stone = new SKPoint(box.MidX, box.MidY + box.Height * .24f);
        Rays.DrawGlow(canvas, stone, box.Height * .36f, SKColor.Parse("#ff60a0"));
        Piece.DrawBall(canvas, stone, box.Height * .25f, Material.PolishedGold);
        Gem.Draw(canvas, stone, box.Height * .19f, 8, Material.Rose);
    }

    /// <summary>A bubble that fills its cell, since it has to hide the symbol under it.</summary>
    private static void DrawWild(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // The small bubbles come before the large one, which may cover them, and the word is drawn
        // outside the plaque's callback, over everything. The small bubbles and the word follow
        // the cell's sides, but the heights and the large bubble's place are fixed numbers.
        Plaque.Draw(canvas, cell.Shrink(3), Cuts.Round(26), Material.Gold, 8, () =>
        {
            Plaque.FillWithRays(canvas, cell, Material.Rose);
            Fizz.Draw(canvas, new SKPoint(cell.Left + 36, 130), 22, .3f);
            Fizz.Draw(canvas, new SKPoint(cell.Right - 34, 40), 18, .3f);
            Fizz.Draw(canvas, new SKPoint(90, 84), 76, .3f);
        });
        theme.LoudWords(Material.Violet)
            .DrawByInk(canvas, "WILD", Shapes.Box(cell.MidX, 96, cell.Width - 50, 66), arch: .05f);
    }

    /// <summary>A wand with a star that bursts bubbles.</summary>
    private static void DrawWand(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        // The middle for rays, glow and star. The stick ends at (100, 70), close by, and the star
        // is drawn after it to cover that end. The word comes last and stays readable over the
        // stick.
        var star = new SKPoint(104, 70);
        Rays.Draw(canvas, star, 76, 14, SKColor.Parse("#ffe060"));
        Rays.DrawGlow(canvas, star, 74, SKColor.Parse("#ffd040"));
        using var stick = Shapes.FromSvg("M26 158L100 70");
        Tubes.Draw(canvas, stick, 15, Material.Violet);
        using var shape = Shapes.Place("M0 -1L.28 -.36L.96 -.3L.44 .14L.6 .82L0 .46L-.6 .82L-.44 .14L-.96 -.3L-.28 "
            + "-.36Z", star, 58, 12);
        Piece.Draw(canvas, shape, Material.PolishedGold, 13);
        SymbolArt.DrawWord(canvas, theme, cell, "POP!", Material.Rose);
    }

    /// <summary>
    /// The rays fill the whole tile, but the drawing gets a square around the cell's middle, so its
    /// size doesn't change with the cell's.
    /// </summary>
    private static MachineSymbol OnTile(Material color, Action<SKCanvas, SKRect> draw) => new((canvas, _, cell) =>
        Plaque.Draw(canvas, cell.Shrink(5), Cuts.Round(26), Bark, 9, () =>
        {
            Plaque.FillWithRays(canvas, cell, color);
            draw(canvas, Shapes.Square(cell.Center(), 82));
        }));

    /// <summary>The tile takes the shape of its cell, which is square on the pay table.</summary>
    private static MachineSymbol OnTile(Material color, Limb[] head) => new((canvas, _, cell) =>
        Puppet.DrawStill(canvas, cell, Cells.CellHeight,
            Portrait(head, color, Cells.CellHeight * cell.Width / cell.Height)));

    /// <summary>
    /// The limbs are made once, when the symbol is, and the lambda reuses them for each picture.
    /// CellHeight goes along because it is the height they were measured for.
    /// </summary>
    private static MachineSymbol Still(Limb[] limbs, string text = "") =>
        new((canvas, _, cell) => Puppet.DrawStill(canvas, cell, Cells.CellHeight, limbs), text);

    /// <param name="haze">Between the hills and the wood.</param>
    /// <param name="lamps">The light in the hut's windows and around the toadstools.</param>
    private static Scenery Clearing(
        Scenery sky, string clouds, string haze, string far, string middle, string near, string lamps) => sky
        .Clouds(.04f, .5f, clouds, seed: 5)
        .Blurred(2,
            back => back.Hills(.5f, .3f, 4, far, far).Row(.52f, .3f, far, "evil-tree", "burning-tree", "pine-tree"))
        .Haze(.5f, .3f, haze)
        .Blurred(.8f,
            back => back.Hills(.56f, .12f, 8, middle, middle).Outline("mushroom-house", .84f, .5f, .26f, middle)
                .Glow(.84f, .475f, .08f, lamps))
        .Paint((canvas, screen) =>
        {
            // The scene is painted from back to front, with the blur falling from 2 to .8 to none
            // at these trees. The nearest hills follow in the same colour, so trees and ground
            // join into one dark shape.
            BareTree.Draw(canvas, new SKPoint(screen.Width * .06f, screen.Height * .6f), 600, SKColor.Parse(near), 4);
            BareTree.Draw(canvas, new SKPoint(screen.Width, screen.Height * .62f), 500, SKColor.Parse(near), 9);
        })
        .Hills(.63f, .1f, 2, near, near)
        .Glow(.2f, .9f, .3f, "#50" + lamps[1..])
        .Glow(.85f, .95f, .34f, "#50" + lamps[1..])
        .Vignette("#70000000");
}
