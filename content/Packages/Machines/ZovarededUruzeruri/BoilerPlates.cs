/*
 * Paints a machine's cabinet as a steam boiler: the frame around the reels, the field behind them,
 * and signs, plates, tiles and medallions. Each override draws into the place it is given and
 * keeps nothing between calls but the three materials. DrawFrame works from the back to the front,
 * with the plates first, then the pipe, the flanges on its corners, and the gauges and valves on
 * top. DrawRivets serves the sign, the plates and the tiles alike.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>
/// A boiler of riveted plates. Brass pipes run around its window, with a gauge on each side and valves below.
/// </summary>
/// <param name="Plate">The boiler.</param>
/// <param name="Valves">Their wheels.</param>
internal sealed record BoilerPlates(Material Plate, Material Field, Material Valves) : Cabinet(Material.Brass, Field)
{
    /// <summary>
    /// The width of the boiler plate around the window. DrawFrame centres the gauges and valves by
    /// it, and DrawPlates measures its outline, rivets and seams from it.
    /// </summary>
    private const float Wall = 34;

    public override SKSize Reach => new(70, 80);

    public override Cut Cut => Cuts.Notched(9);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        DrawPlates(canvas, window);
        // A negative shrink grows the box, so the pipe runs 9 outside the window. The flanges use
        // the same box to sit on its bends.
        using var pipe = Shapes.RoundRectangle(window.Shrink(-9), 16);
        Tubes.Draw(canvas, pipe, 13, Material.Brass);
        foreach (var corner in window.Shrink(-9).Corners())
        {
            DrawFlange(canvas, corner);
        }
        foreach (float x in (float[])[window.Left - Wall / 2 - 3, window.Right + Wall / 2 + 3])
        {
            // The readings .3 and .7 set the needles to 218 and 322 degrees, so that the left and
            // the right gauge mirror each other.
            DrawGauge(canvas, new SKPoint(x, window.MidY), 25, x < window.MidX ? .3f : .7f);
            DrawValve(canvas, new SKPoint(x, window.Top + window.Height * .2f), 17);
            DrawValve(canvas, new SKPoint(x, window.Bottom - window.Height * .2f), 17);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        // The base has to paint first, or it would cover the seams.
        base.DrawField(canvas, field);
        using var seam = Paints.Stroke(SKColors.Black.Fade(.28f), 2);
        // The last 30 are kept free, so that no seam runs close to the right edge. A field 400
        // wide gets seams at 130 and 260, but none at 390.
        for (float x = field.Left + 130; x < field.Right - 30; x += 130)
        {
            canvas.DrawLine(x, field.Top, x, field.Bottom, seam);
        }
    }

    /// <summary>The engine's nameplate.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The brackets come before the plaque, which covers whatever part of them lies beneath it.
        foreach (var bracket in box.Flanks(26, -4))
        {
            Piece.Draw(canvas, Shapes.Box(bracket.MidX, box.MidY, 26, box.Height * .5f), Plate, 5, 5);
            Piece.DrawBall(canvas, new SKPoint(bracket.MidX, box.MidY), 5, Material.Gold);
        }
        Plaque.DrawDark(canvas, SKRect.Inflate(box, 0, 2), Cuts.Notched(16), Material.PolishedGold, 7, Field);
        DrawRivets(canvas, box.Shrink(3), 4);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Plaque.DrawDark(canvas, box, Cut, Material.Brass, 5, color);
        // The rivets shrink on low plates: a height of 40 gives a radius of 2.4, and from about 57
        // on it stays at 3.4.
        DrawRivets(canvas, box.Shrink(3), Math.Min(3.4f, box.Height * .06f));
    }

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        // The base draws the tile with its picture, and the rivets follow so that the picture
        // can't hide them.
        base.DrawTile(canvas, box, color, picture);
        DrawRivets(canvas, box.Shrink(4), 4.2f);
    }

    /// <summary>A driving wheel.</summary>
    public override void DrawMedallion(SKCanvas canvas, SKPoint center, float radius, Material color)
    {
        const int spokes = 12;
        using var tyre = Shapes.Ring(center, radius, radius * .8f);
        using var hub = Shapes.Circle(center, radius * .8f);
        using var dark = Paints.RadialGradient(center, radius, color.ColorAt(.34f), color.ColorAt(.2f),
            color.ColorAt(.08f));
        canvas.DrawPath(hub, dark);
        for (int spoke = 0; spoke < spokes; spoke++)
        {
            // A spoke reaches from .26 to .86 of the radius, past the tyre's inner edge at .8. The
            // tyre and the rim are therefore drawn later, to hide the spokes' ends.
            Layers.Turned(canvas, center, spoke * 360f / spokes, () =>
                Piece.Draw(canvas, Shapes.Box(center.X, center.Y - radius * .56f, radius * .1f, radius * .6f),
                    color, 3, 2));
        }
        Rays.DrawGlow(canvas, center, radius * .8f, color.ColorAt(.7f).Fade(.6f));
        Piece.Draw(canvas, tyre, Material.Silver, 6);
        using var rim = Shapes.Ring(center, radius * .83f, radius * .76f);
        Piece.Draw(canvas, rim, color, 3);
    }

    /// <summary>
    /// Shrinking by the radius moves the centres inwards, so that the rivets touch the edges of the
    /// box from inside.
    /// </summary>
    private static void DrawRivets(SKCanvas canvas, SKRect box, float radius) =>
        Array.ForEach(box.Shrink(radius).Corners(), corner => Piece.DrawBall(canvas, corner, radius, Material.Gold));

    private static void DrawFlange(SKCanvas canvas, SKPoint center)
    {
        Piece.DrawBall(canvas, center, 17, Material.Brass);
        Piece.DrawBall(canvas, center, 10, Material.PolishedGold);
        for (int bolt = 0; bolt < 6; bolt++)
        {
            // At 13.4 the bolts lie on the ring left free between the cap of radius 10 and the
            // flange's edge at 17.
            Piece.DrawBall(canvas, center.Around(13.4f, bolt * MathF.Tau / 6), 2.2f, Material.Iron);
        }
    }

    /// <summary>
    /// The pressure goes from 0 to 1 over a scale of 260 degrees, which starts at 140 and leaves
    /// its gap at the bottom. Eight steps of 32.5 make nine ticks. The red arc covers the last 60
    /// degrees, so a needle enters it at about .77. Nothing here limits the pressure, and a value
    /// outside the range would point into the gap.
    /// </summary>
    private static void DrawGauge(SKCanvas canvas, SKPoint center, float radius, float pressure)
    {
        Piece.DrawBall(canvas, center, radius, Material.PolishedGold);
        using var face = Shapes.Circle(center, radius * .78f);
        using var enamel = Paints.Fill(SKColor.Parse("#fff6dc"));
        canvas.DrawPath(face, enamel);
        using var danger = Paints.Stroke(SKColor.Parse("#d81818"), radius * .14f);
        using var mark = Paints.Stroke(SKColor.Parse("#201810"), 1.4f);
        canvas.DrawArc(Shapes.Square(center, radius * .62f), -20, 60, false, danger);
        for (int tick = 0; tick <= 8; tick++)
        {
            float angle = float.DegreesToRadians(140 + tick * 32.5f);
            canvas.DrawLine(center.Around(radius * .52f, angle), center.Around(radius * .7f, angle), mark);
        }
        using var needle = Paints.Stroke(SKColor.Parse("#201810"), 2.6f);
        canvas.DrawLine(center, center.Around(radius * .56f, float.DegreesToRadians(140 + 260 * pressure)), needle);
        Piece.DrawBall(canvas, center, radius * .13f, Material.Gold);
        Piece.Sink(canvas, face, 3, .4f);
    }

    private void DrawValve(SKCanvas canvas, SKPoint center, float radius)
    {
        using var wheel = Shapes.Ring(center, radius, radius * .68f);
        for (int spoke = 0; spoke < 4; spoke++)
        {
            // The spokes end at .79 of the radius, under the wheel's ring that is drawn after
            // them. Their width and the hub don't grow with the radius; they are fitted to the 17
            // that DrawFrame passes.
            Layers.Turned(canvas, center, 45 + spoke * 90, () =>
                Piece.Draw(canvas, Shapes.Box(center.X, center.Y - radius * .42f, 4.5f, radius * .74f), Valves, 2, 1));
        }
        Piece.Draw(canvas, wheel, Valves, 3);
        Piece.DrawBall(canvas, center, 5, Material.Gold);
    }

    private void DrawPlates(SKCanvas canvas, SKRect window)
    {
        using var outside = Shapes.RoundRectangle(SKRect.Inflate(window, Wall + 10, Wall), 26);
        using var opening = Shapes.RoundRectangle(window, 8);
        // Cutting the opening out of the plate keeps the window clear for the reels.
        using var boiler = Shapes.Subtract(outside, opening);
        Piece.Draw(canvas, boiler, Plate, 10);
        // This line runs 11 inside the plate's outer edge on all four sides, since the plate is 10
        // wider at the left and right.
        using var rivets = Shapes.RoundRectangle(SKRect.Inflate(window, Wall - 1, Wall - 11), 20);
        Tubes.DrawBeads(canvas, rivets, 3.2f, 21, Plate.Darker(-.12f));
        using var seam = Paints.Stroke(SKColors.Black.Fade(.5f), 2);
        foreach (float share in (float[])[.25f, .5f, .75f])
        {
            float x = window.Left + window.Width * share;
            // The seams stop 18 from the window, before they reach the pipe.
            canvas.DrawLine(x, window.Top - Wall + 4, x, window.Top - 18, seam);
            canvas.DrawLine(x, window.Bottom + 18, x, window.Bottom + Wall - 4, seam);
        }
    }
}
