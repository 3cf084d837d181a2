/*
 * Paints the ornaments that the machine's stairs, gateway, symbols and stacks share, straight onto
 * the caller's canvas. The methods hold no state: sizes are mostly shares of the box or radius
 * passed in, so one ornament serves at many scales, and later strokes cover the ends of earlier
 * ones, which makes the order of drawing matter. The lantern is the base of a chain, as DrawString
 * hangs copies of DrawHangingLantern, which adds a glow and a tassel to DrawLantern. The two
 * enamels are shared with the other drawing classes, which darken them as needed.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>The things that a lantern festival is decked with. Each fills its box.</summary>
internal static class Festival
{
    /// <summary>
    /// The six colours run from dark to light. DrawLantern relies on that order, since it takes the
    /// lit middle of the silk from high shares and the rim from low ones.
    /// </summary>
    public static readonly Material Vermilion =
        Material.Enamel("#300206", "#68060c", "#a80c12", "#dc1c18", "#fc5028", "#ffc070");

    /// <summary>
    /// Runs from dark to light like Vermilion, so either can be passed as a material for the same
    /// shape.
    /// </summary>
    public static readonly Material Teal =
        Material.Enamel("#021418", "#05303a", "#0a5862", "#18909a", "#58ccc8", "#c4f4ec");

    /// <summary>A round silk lantern, lit from within.</summary>
    public static void DrawLantern(SKCanvas canvas, SKRect box, Material silk)
    {
        // The body gives up 7% of the height at both ends to make room for the caps. In a box 100
        // high it spans 7 to 93, and the caps, 14 high and centred on those edges, end exactly at
        // 0 and 100.
        var body = SKRect.Inflate(box, 0, -box.Height * .07f);
        using var shape = Cuts.Oval(body);
        // The centre lies a little below the middle, and the colours fall from pale yellow to the
        // darker silk, which makes the light seem to come from inside.
        using var light = Paints.RadialGradient(
            new SKPoint(body.MidX, body.MidY + body.Height * .1f), body.Width * .54f, SKColor.Parse("#fff0a0"),
            silk.ColorAt(.78f), silk.ColorAt(.64f), silk.ColorAt(.5f), silk.ColorAt(.3f));
        using var fold = Paints.Soften(
            Paints.Stroke(silk.Darkest.Fade(.5f), box.Width * .04f), box.Width * .012f);
        // The lower limit keeps ribs visible on small lanterns: below a width of 63 the share
        // would be thinner than .7. The edge has such a limit too, reached below 48.
        using var rib = Paints.Stroke(Material.Gold.ColorAt(.78f), Math.Max(.7f, box.Width / 90));
        using var shine = Paints.Soft(SKColors.White.Fade(.7f), box.Width * .018f);
        using var edge = Paints.Stroke(silk.Darkest, Math.Max(.8f, box.Width / 60));
        canvas.DrawPath(shape, light);
        // The ovals all touch the top and bottom of the body, where their strokes would spill over
        // the outline without the clip.
        Layers.Clipped(canvas, shape, () =>
        {
            // These are radii, not widths. On a body 100 wide the ribs pass 12, 29 and 42 from the
            // middle, closer together towards the rim at 50, as on a round thing seen from the
            // side.
            foreach (float share in (float[])[.12f, .29f, .42f])
            {
                // The soft fold goes first and slightly to the right, so that it shows as a shadow
                // beside the thin gold rib.
                canvas.DrawOval(body.MidX + box.Width * .01f, body.MidY, body.Width * share, body.Height / 2, fold);
                canvas.DrawOval(body.MidX, body.MidY, body.Width * share, body.Height / 2, rib);
            }
            canvas.DrawOval(body.MidX - body.Width * .21f, body.Top + body.Height * .22f, body.Width * .08f,
                body.Height * .05f, shine);
        });
        Piece.Sink(canvas, shape, box.Height * .1f, .3f);
        canvas.DrawPath(shape, edge);
        // The caps come last because they hide the two points where the ribs run together.
        foreach (float y in (float[])[body.Top, body.Bottom])
        {
            Piece.Draw(canvas, Shapes.Box(box.MidX, y, box.Width * .42f, box.Height * .14f), Material.Gold, 2, 2);
        }
    }

    /// <summary>
    /// Glow and tassel reach beyond the box, so the caller has to leave room around and below it.
    /// The tassel starts 2 above the bottom edge and is drawn before the lantern, which covers its
    /// upper end.
    /// </summary>
    public static void DrawHangingLantern(SKCanvas canvas, SKRect box, Material silk)
    {
        Rays.DrawGlow(canvas, box.Center(), box.Width * .9f, silk.ColorAt(.7f).Fade(.5f));
        Drapes.DrawTassel(canvas, new SKPoint(box.MidX, box.Bottom - 2), box.Height * .5f, Material.Gold);
        DrawLantern(canvas, box, silk);
    }

    /// <summary>A cord with small lanterns in changing colours.</summary>
    public static void DrawString(SKCanvas canvas, SKPoint from, SKPoint to, float sag, float size)
    {
        Material[] silks = [Vermilion, Material.Amber, Material.Rose];
        using var line = Shapes.Sag(from, to, sag);
        using var cord = Paints.Stroke(SKColor.Parse("#401808"), 1.5f);
        canvas.DrawPath(line, cord);
        // Lanterns are spaced by 1.45 times their size, which leaves gaps between them, and the
        // index modulo three repeats the silks in order.
        foreach (var (index, (place, _)) in Shapes.Along(line, size * 1.45f).Index())
        {
            // The centre is .42 of the size below the cord and half the height is .41, so the top
            // of the lantern sits just under the line.
            DrawHangingLantern(
                canvas, Shapes.Box(place.X, place.Y + size * .42f, size, size * .82f), silks[index % silks.Length]);
        }
    }

    /// <summary>An old coin with a square hole.</summary>
    public static void DrawCash(SKCanvas canvas, SKPoint center, float radius)
    {
        using var disc = Shapes.Circle(center, radius);
        using var hole = Shapes.Rectangle(Shapes.Square(center, radius * .26f));
        // The hole is cut out of the shape, not painted on, so whatever lies behind the coin shows
        // through.
        using var coin = Shapes.Subtract(disc, hole);
        using var groove = Paints.Stroke(Material.Gold.ColorAt(.22f), radius * .09f);
        Piece.Draw(canvas, coin, Material.Gold, radius * .22f);
        canvas.DrawCircle(center, radius * .76f, groove);
    }

    /// <summary>
    /// Drawn from back to front. In a box 100 high the hollow spans 18 to 54, the dome 0 to 72 and
    /// the boat 28 to 100, so the boat hides the lower part of the dome and its curved upper edge
    /// leaves the back of the hollow in sight.
    /// </summary>
    public static void DrawIngot(SKCanvas canvas, SKRect box)
    {
        var style = new SolidStyle(Material.Gold) { Bevel = box.Height * .2f, OutlineWidth = box.Height * .02f };
        using var hollow =
            Cuts.Oval(Shapes.Box(box.MidX, box.Top + box.Height * .36f, box.Width * .96f, box.Height * .36f));
        using var dome =
            Cuts.Oval(Shapes.Box(box.MidX, box.Top + box.Height * .36f, box.Width * .46f, box.Height * .72f));
        using var boat = Shapes.Stretch(
            "M0 0Q50 44 100 0Q96 40 78 62Q50 74 22 62Q4 40 0 0Z", box with { Top = box.Top + box.Height * .28f });
        Solid.Draw(canvas, hollow, style with { Face = Material.Gold.Darker(.25f) });
        Solid.Draw(canvas, dome, style);
        Solid.Draw(canvas, boat, style);
    }

    public static void DrawDrum(SKCanvas canvas, SKRect box)
    {
        // The shorter side sets all measures, so the drum keeps its proportions in a box of any
        // shape.
        float side = Math.Min(box.Width, box.Height);
        var barrel = Shapes.Box(box.MidX, box.MidY + side * .12f, side * 1.02f, side * .66f);
        using var shell = Shapes.Stretch("M9 0H91Q110 45 91 86Q50 108 9 86Q-10 45 9 0Z", barrel);
        using var skin = Cuts.Oval(Shapes.Box(barrel.MidX, barrel.Top, barrel.Width * .86f, side * .3f));
        Piece.Draw(canvas, shell, Vermilion, side * .18f);
        foreach (float y in (float[])[barrel.Top + side * .1f, barrel.Bottom - side * .17f])
        {
            using var studs =
                Shapes.Sag(new(barrel.Left + side * .06f, y), new(barrel.Right - side * .06f, y), side * .11f);
            Tubes.DrawBeads(canvas, studs, side * .028f, side * .1f, Material.Gold);
        }
        // Centred on the top edge of the barrel and drawn after the shell, to cover that edge.
        Piece.Draw(canvas, skin, Material.Cream, side * .04f);
        foreach (int way in (int[])[-1, 1])
        {
            // The sign mirrors both the tip and the slant of the stick. For a side of 100 the tips
            // are 10 from the middle, and the sticks run 42 outwards and 22 up from there.
            var tip = new SKPoint(box.MidX + way * side * .1f, barrel.Top - side * .02f);
            using var stick = Shapes.FromSvg($"M{tip.X} {tip.Y}l{way * side * .42f} {-side * .22f}");
            Tubes.Draw(canvas, stick, side * .055f, Material.DarkWood);
            Piece.DrawBall(canvas, tip, side * .06f, Vermilion);
        }
    }

    public static void DrawFan(SKCanvas canvas, SKRect box)
    {
        const int leaves = 9;
        float radius = Math.Min(box.Width * .5f, box.Height * .82f);
        var pivot = new SKPoint(box.MidX, box.MidY + radius * .46f);
        using var inner = Shapes.Circle(pivot, radius * .36f);
        // Nine leaves of 16 degrees run from -162 to -18, which is symmetric about -90, straight
        // up.
        for (int leaf = 0; leaf < leaves; leaf++)
        {
            using var slice = Shapes.Slice(pivot, radius, -162 + leaf * 16, 16);
            // A rib takes 10 of the 16 degrees, with 3 left free on both sides. It reaches to .5
            // of the radius while the paper starts at .36, so the paper drawn over it hides its
            // outer end.
            using var rib = Shapes.Slice(pivot, radius * .5f, -159 + leaf * 16, 10);
            using var paper = Shapes.Subtract(slice, inner);
            Piece.Draw(canvas, rib, Vermilion, 2);
            Piece.Draw(canvas, paper, leaf % 2 == 0 ? Material.Gold : Material.Cream, 4);
        }
        // These angles are in radians, unlike those of the slices: about -135, -90 and -45
        // degrees.
        foreach (float angle in (float[])[-2.35f, -1.57f, -.79f])
        {
            Garland.DrawBlossom(canvas, pivot.Around(radius * .7f, angle), radius * .17f, Vermilion);
        }
        Piece.DrawBall(canvas, pivot, radius * .09f, Material.Jade);
    }

    /// <summary>Three firecrackers tied together, with a burning fuse.</summary>
    public static void DrawFirecrackers(SKCanvas canvas, SKRect box)
    {
        var spark = new SKPoint(box.MidX + box.Width * .16f, box.Top + box.Height * .08f);
        // The control point is above the start and level with the spark, so the fuse leaves
        // upwards and bends over sideways. Its lower end at .22 of the height is then hidden by
        // the middle tube, which begins at .19.
        using var fuse =
            Shapes.FromSvg($"M{box.MidX} {box.Top + box.Height * .22f}Q{box.MidX} {spark.Y} {spark.X} {spark.Y}");
        Tubes.Draw(canvas, fuse, box.Width * .035f, Material.Cream);
        // The middle one comes last to lie in front of its neighbours, which it overlaps. Its zero
        // also leaves it upright, while the others lean by 6 degrees.
        foreach (int place in (int[])[-1, 1, 0])
        {
            var tube = Shapes.Box(
                box.MidX + place * box.Width * .27f, box.Top + box.Height * .58f, box.Width * .33f,
                box.Height * (place == 0 ? .78f : .66f));
            Layers.Turned(canvas, tube.Center(), place * 6, () =>
                Posts.DrawBanded(canvas, tube, Vermilion, Material.Gold, .04f, .16f, .84f, .96f));
        }
        Rays.DrawGlow(canvas, spark, box.Height * .08f, SKColors.Orange);
        Rays.DrawSparkle(canvas, spark, box.Height * .08f);
    }
}
