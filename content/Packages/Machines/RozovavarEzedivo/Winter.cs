/*
 * Draws the winter art of the machine, from single ornaments to whole scenes. Shapes are placed by
 * fractions of the box or screen they are given, so most scale with it, and each method paints
 * from back to front, which makes the order of its calls matter. Village builds on a sky that the
 * caller has already painted and adds firs and cottages through DrawFir and DrawCottage. The Snow
 * material is shared by trees, roofs, caps and letters, so changing it alters them all.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Stars;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

/// <summary>Snow, firs and their ornaments, and the village that they stand in.</summary>
internal static class Winter
{
    public static readonly Material Snow =
        Material.Enamel(
            "#38508c", "#7c9cd0", "#c0d8f4", "#f0f8ff", "#ffffff", "#ffffff") with { Highlight = .1f, Reflection = 0 };

    /// <summary>
    /// One layer of branches on a grid of 100 by 100: the tip is at the top middle and the lower
    /// edge is scalloped. DrawFir stretches it to the box of each tier, and uses it again for the
    /// snow.
    /// </summary>
    private const string Tier = "M50 0Q68 56 100 88Q88 102 76 90Q62 106 50 93Q38 106 24 90Q12 102 0 88Q32 56 50 0Z";

    /// <summary>The scatter: a fir with baubles and a star.</summary>
    public static Motif Tree => new((canvas, box) =>
    {
        (float X, float Y, Material Color)[] baubles =
        [
            (.44f, .36f, Material.Ruby), (.6f, .5f, Material.Gold), (.36f, .58f, Material.Aqua),
            (.52f, .68f, Material.Ruby),
            (.7f, .78f, Material.Rose), (.28f, .8f, Material.Gold),
        ];
        // The fir goes first, because baubles and star have to lie on top of its branches.
        DrawFir(canvas, box, Material.Emerald);
        foreach (var (x, y, color) in baubles)
        {
            // Places are fractions of the box: in a box 200 wide and 300 high, the first bauble is
            // at 88, 108 from the corner, with a radius of 10.
            Piece.DrawBall(
                canvas, new SKPoint(box.Left + x * box.Width, box.Top + y * box.Height), box.Width * .05f, color);
        }
        // The star sits on the tip of the top tier, whose middle is at .24 and whose height is .28
        // of the box: .24 - .14 = .1. If the tiers in DrawFir move, this has to move too.
        DrawTopStar(canvas, new SKPoint(box.MidX, box.Top + box.Height * .1f), box.Width * .14f);
    });

    /// <summary>
    /// Draws a trunk and four tiers that together fill the box, with snow on each tier if asked.
    /// </summary>
    public static void DrawFir(SKCanvas canvas, SKRect box, Material green, bool hasSnow = false)
    {
        // The trunk runs from .86 to 1 of the height. The lowest tier ends at about .93 and is
        // drawn later, so it hides the upper end.
        Piece.Draw(
            canvas,
            Shapes.Box(box.MidX, box.Top + box.Height * .93f, box.Width * .14f, box.Height * .14f),
            Material.Wood,
            2);
        // Counts down from the lowest tier, so that each tier overlaps the one below it.
        for (int tier = 3; tier >= 0; tier--)
        {
            // Tiers grow downwards: tier 0 is .44 of the box wide and spans .1 to .38 of its
            // height, while tier 3 is .998 wide and spans about .51 to .93.
            var place = Shapes.Box(
                box.MidX, box.Top + box.Height * (.24f + tier * .16f), box.Width * (.44f + tier * .186f),
                box.Height * (.28f + tier * .045f));
            // The lower a tier, the darker it is: .06 for the top one and .18 for the bottom one.
            Piece.Draw(
                canvas, Tier, place, (green with { Highlight = .15f }).Darker(.06f + tier * .04f), box.Width * .05f);
            if (hasSnow)
            {
                // The same outline, but with 22% of the height taken off at the bottom and 13% of
                // the width at each side. Tip and snow still meet, and a green rim stays visible
                // below. It has to be drawn before the next tier, which covers its top.
                Piece.Draw(
                    canvas,
                    Tier,
                    SKRect.Inflate(place with { Bottom = place.Bottom - place.Height * .22f }, -place.Width * .13f, 0),
                    Snow,
                    4);
            }
        }
    }

    public static void DrawTopStar(SKCanvas canvas, SKPoint center, float radius)
    {
        using var star = ClassicArt.StarShape(Shapes.Square(center, radius));
        // The glow goes under the star, so it shows only around the points.
        Rays.DrawGlow(canvas, center, radius * 1.6f, SKColor.Parse("#ffe080"));
        Piece.Draw(canvas, star, Material.Gold, radius * .4f);
    }

    public static void DrawBauble(SKCanvas canvas, SKPoint center, float radius, Material color)
    {
        // The cap is centred on the top of the ball and reaches from .75 to 1.25 of the radius
        // above the centre. The ball is drawn over it and hides the lower part.
        Piece.Draw(canvas, Shapes.Box(center.X, center.Y - radius, radius * .6f, radius * .5f), Material.Gold, 1.5f, 1);
        Piece.DrawBall(canvas, center, radius, color);
    }

    public static void DrawHolly(SKCanvas canvas, SKPoint center, float size)
    {
        // The leaf is one unit long and starts at the origin, so size is its length and all three
        // leaves meet in the centre.
        const string leaf = "M0 0Q.2 -.1 .25 -.3Q.42 -.14 .6 -.3Q.72 -.08 1 0Q.72 .08 .6 .3Q.42 .14 .25 .3Q.2 .1 0 0Z";
        foreach (float angle in (float[])[-160, -20, 90])
        {
            using var blade = Shapes.Place(leaf, center, size, angle);
            Piece.Draw(canvas, blade, Material.Emerald, 2);
        }
        for (int berry = 0; berry < 3; berry++)
        {
            // The berries are a third of a turn apart. Their radius of .17 is just more than their
            // distance of .16 from the centre, so together they cover the point where the leaves
            // meet.
            Piece.DrawBall(canvas, center.Around(size * .16f, berry * MathF.Tau / 3), size * .17f, Material.Ruby);
        }
    }

    /// <summary>Snow that lies along an edge and hangs over it.</summary>
    public static void DrawSnowCap(SKCanvas canvas, SKRect box) => Piece.Draw(
        canvas,
        "M0 60Q0 6 8 8Q26 -6 46 8Q70 -4 92 6Q100 8 100 62Q97 110 93 66Q86 52 80 70Q76 92 72 62Q58 48 46 64Q40 80 35 "
            + "60Q24 48 15 68Q11 112 7 72Q2 96 0 60Z",
        box,
        Snow,
        box.Height * .25f);

    /// <summary>A shape with snow on all its upper edges.</summary>
    public static void DrawSnowedIn(SKCanvas canvas, SKPath shape, SolidStyle style)
    {
        using var lowered = Shapes.Transform(shape, SKMatrix.CreateTranslation(0, 7));
        // Taking away the same shape moved down by 7 leaves a strip, at most 7 high, along the
        // edges that face upwards.
        using var edges = Shapes.Subtract(shape, lowered);
        // Covers everything from a fifth of the height down, with 10 to spare at the other sides.
        // On a letter 100 high, strips more than 20 below the top get no snow, such as that on a
        // middle bar.
        using var lowerHalf =
            Shapes.Rectangle(shape.Bounds.Shrink(-10) with { Top = shape.Bounds.Top + shape.Bounds.Height * .2f });
        using var tops = Shapes.Subtract(edges, lowerHalf);
        // Widening the strip by 5 makes it a rounded drift that overhangs the outline.
        using var snow = Shapes.Grow(tops, 5);
        Solid.Draw(canvas, shape, style);
        Piece.Draw(canvas, snow, Snow, 5);
    }

    /// <summary>The title's typeface is too thin to be read at a glance, so its strokes are widened.</summary>
    public static void FinishLetters(SKCanvas canvas, SKPath shape)
    {
        // All widths are meant for a shape 100 high. At a height of 200 the size is 2, so strokes
        // grow by 4.4 and rim, bevel and outline double as well.
        float size = shape.TightBounds.Height / 100;
        using var bold = Shapes.Grow(shape, 2.2f * size);
        Solid.Draw(
            canvas,
            bold,
            new SolidStyle(Snow) { Rim = Material.Ruby, RimWidth = 5, Bevel = 2, OutlineWidth = 3,
                Depth = 4 }.Scale(size));
    }

    /// <summary>Cottages with lit windows among snowy firs, under the sky that has been painted.</summary>
    public static Scenery Village(Scenery sky, string far, string snow, string shade) => sky
        .Blurred(2, distance => distance.Mountains(.62f, .24f, 3, snow, far).Row(.66f, .13f, far, "pine-tree"))
        .Hills(.66f, .04f, 5, snow, shade)
        .Paint((canvas, screen) =>
        {
            // Sizes follow the shorter side, so that trees and cottages keep their proportions on
            // wide and tall screens alike.
            float unit = Math.Min(screen.Width, screen.Height);
            foreach (var (x, y, size) in ((float, float, float)[])[(.04f, .78f, .3f), (.108f, .92f, .42f),
                (.4f, .74f, .2f), (.815f, .72f, .2f), (.97f, .9f, .46f)])
            {
                // The y of each entry is the foot of the tree, hence the half height that is taken
                // off. On a screen of 1000 by 600 the first tree is 180 high and stands at 468,
                // with its middle at 378. Trees with their foot below the front hills' line are
                // partly buried by them, as those hills are painted afterwards.
                DrawFir(
                    canvas,
                    Shapes.Box(x * screen.Width, y * screen.Height - size * unit / 2, size * unit * .62f, size * unit),
                    Material.Jade.Darker(.14f),
                    hasSnow: true);
            }
            foreach (var (x, y, size) in ((float, float, float)[])[(.325f, .76f, .18f), (.6f, .75f, .16f),
                (.868f, .8f, .17f)])
            {
                DrawCottage(
                    canvas,
                    Shapes.Box(x * screen.Width, y * screen.Height - size * unit / 2, size * unit, size * unit));
            }
        })
        .Hills(.88f, .025f, 2, snow, shade)
        .Vignette("#60000820");

    /// <summary>Santa is on his way, before the moon.</summary>
    public static void DrawSleigh(SKCanvas canvas, SKRect screen)
    {
        float width = Math.Min(screen.Width, screen.Height) * .13f;
        // Centred where the Base theme puts its sun; move the two together.
        var box = Shapes.Box(screen.Width * .85f, screen.Height * .2f, width, width / 2);
        // The tint turns the coloured flight into a dark silhouette, and the turn tilts it about
        // its own middle.
        Layers.Tinted(canvas, SKColor.Parse("#14205c"), () =>
            Layers.Turned(canvas, box.Center(), -14, () => RozovavarEzedivoCast.Flight.Draw(canvas, box)));
    }

    /// <summary>Curtains of the northern lights.</summary>
    public static void DrawAurora(SKCanvas canvas, SKRect screen) => Layers.Blurred(canvas, 9, () =>
    {
        foreach (var (band, color) in ((string[])["#c050ff", "#30ffa0", "#40e0ff"]).Index())
        {
            // Strips are 10 wide and 10 apart, so they adjoin without gaps; the blur around the
            // whole drawing hides their steps.
            for (float x = 0; x < screen.Width; x += 10)
            {
                // The bands hang around .3, .39 and .48 of the screen's height and sway by .09,
                // each with its own phase so that they don't run parallel.
                float foot = screen.Height * (.3f + band * .09f + .09f * MathF.Sin(x / 150 + band * 2));
                // A much shorter wave than that of the foot, which gives the folds: heights run
                // from 80 to 180.
                float height = 130 + 50 * MathF.Sin(x / 23 + band);
                using var light = Paints.VerticalGradient(
                    foot - height, foot, SKColor.Parse(color).Fade(0), SKColor.Parse(color).Fade(.6f));
                canvas.DrawRect(x, foot - height, 10, height, light);
            }
        }
    });

    /// <summary>Santa's workshop, where the mini games stand.</summary>
    public static void DrawWorkshop(SKCanvas canvas, SKRect screen)
    {
        using var planks = Paints.Stroke(SKColors.Black.Fade(.3f), 3);
        var room = new Scenery(canvas, screen.Size).Sky("#2a0e08", "#6a2c14", "#3a140a");
        foreach (var plank in screen.Split(22))
        {
            canvas.DrawLine(plank.Left, -screen.Height, plank.Left, 2 * screen.Height, planks);
        }
        // Setting the top to 80 makes that the height at which the five swags are hung; each runs
        // from one upper corner of its column to the other.
        foreach (var swag in (screen with { Top = 80 }).Split(5))
        {
            using var bough = Shapes.Sag(swag.Location, new SKPoint(swag.Right, swag.Top), 50);
            Garland.DrawNeedles(canvas, bough, 36, Material.Emerald);
            Garland.DrawLamps(canvas, bough, 5, 40, Material.Gold, Material.Ruby, Material.Aqua);
        }
        // Light is laid over the boards and garlands but before the toys, which therefore stay
        // crisp.
        room.Glow(.5f, .55f, .7f, "#60ffb050").Bokeh(18, 4, "#ffc860").Vignette();
        room.Thing("teddy-bear", .14f, .81f, .26f, "#402a0e08")
            .Thing("wrapped-gift", .225f, .81f, .2f, "#402a0e08")
            .Thing("locomotive", .31f, .81f, .17f, "#402a0e08")
            .Thing("drum", .76f, .81f, .18f, "#402a0e08")
            .Thing(Tree, .86f, .81f, .44f, "#402a0e08");
        // The shelf comes last, over the toys. Its height is in fixed units while theirs are
        // fractions of the screen, so check both when either changes.
        Piece.Draw(canvas, new SKRect(-10, 572, screen.Right + 10, 620), Material.Wood with { Grain = null });
    }

    private static void DrawCottage(SKCanvas canvas, SKRect box)
    {
        var wall = new SKRect(
            box.Left + box.Width * .12f, box.Top + box.Height * .2f, box.Right - box.Width * .12f, box.Bottom);
        using var pane = Paints.Fill(SKColor.Parse("#ffe080"));
        // The chimney is drawn before wall and snow, so that the roof covers its lower end.
        Piece.Draw(
            canvas,
            Shapes.Box(box.Left + box.Width * .72f, box.Top + box.Height * .22f, box.Width * .12f, box.Height * .3f),
            Material.Lacquer,
            2);
        Piece.Draw(canvas, "M0 100V44L50 0L100 44V100Z", wall, Material.Wood.Darker(.2f), 2);
        // The snow spans the full box while the wall is inset by 12% at each side, which makes the
        // eaves.
        Piece.Draw(
            canvas,
            "M50 0L100 80Q98 104 88 96L50 34L12 96Q2 104 0 80Z",
            box with { Top = box.Top + box.Height * .08f, Bottom = box.Top + box.Height * .64f },
            Snow,
            5);
        // One box across the wall is split into two windows. In a cottage 100 wide the wall is 76,
        // each half 30.4, and about 19.5 of that remains as glass after the inset.
        foreach (var window in Shapes.Box(wall.MidX, wall.Top + wall.Height * .66f, wall.Width * .8f,
            wall.Height * .3f).Split(2))
        {
            Rays.DrawGlow(canvas, window.Center(), window.Width, SKColor.Parse("#a0ffb040"));
            foreach (var glass in SKRect.Inflate(window, -window.Width * .18f, 0).Split(2, 2))
            {
                // Shrinking each of the four panes leaves the bars between them.
                canvas.DrawRect(glass.Shrink(1), pane);
            }
        }
    }
}
