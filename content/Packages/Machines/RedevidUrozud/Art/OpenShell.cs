/*
 * Draws a machine's cabinet in the form of a shell: frame, reels, sign, plates, buttons and round
 * tiles. The lips around the window take the material given to the record, while the other parts
 * are mostly edged with Nacre.Shell. DrawFrame does the most work: DrawFlutes makes the outer
 * shape, the window's mouth is cut out of it, and DrawGrooves and DrawShade then paint inside what
 * is left. Each method paints from back to front, so the order of the calls decides what covers
 * what.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

/// <summary>The fluted lips of a giant shell, with a string of pearls along its mouth.</summary>
internal sealed record OpenShell(Material Lip) : Cabinet(Nacre.Shell, Nacre.Night)
{
    private const float LipWidth = 30;

    /// <summary>The width of one flute.</summary>
    private const float Flute = 38;

    public override SKSize Reach => new(72, 66);

    public override Cut Cut => Cuts.Pill;

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // Shrinking by a negative amount grows the window. The edge is the line through the
        // middles of the flutes, 30 outside the window, and the flutes reach about 21 beyond it.
        using var edge = Shapes.RoundRectangle(window.Shrink(-LipWidth), 40);
        using var mouth = Shapes.RoundRectangle(window.Shrink(-3), 14);
        using var flutes = DrawFlutes(edge);
        using var lips = Shapes.Subtract(flutes, mouth);
        Solid.Draw(canvas, lips,
            new SolidStyle(Lip) { Bevel = 17, OutlineWidth = 3, OutlineColor = SKColor.Parse("#180c34") });
        // Grooves and shade run past the lips on both sides; the clip keeps them off the reels and
        // the background. The shade comes second, so it tints the grooves too.
        Layers.Clipped(canvas, lips, () =>
        {
            DrawGrooves(canvas, edge, window);
            DrawShade(canvas, edge);
        });
        using var rim = Shapes.Border(window.Shrink(-7), 16, 7);
        Solid.Draw(canvas, rim, new SolidStyle(Material.Gold) { Bevel = 3, OutlineWidth = 1.5f });
        foreach (var (index, corner) in window.Shrink(-17).Corners().Index())
        {
            // The first two corners get slightly smaller pearls than the others.
            Nacre.DrawPearl(canvas, corner, index < 2 ? 11 : 13, glows: true);
        }
    }

    /// <summary>Deep water, with the moon's light falling in from above.</summary>
    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        using var shape = Shapes.Rectangle(reel);
        using var water = Paints.VerticalGradient(reel.Top, reel.Bottom, SKColor.Parse(Reels.Middle),
            SKColor.Parse(Reels.Edge));
        canvas.DrawRect(reel, water);
        // The glow's center is on the upper edge, so only its lower half may show; without the
        // clip it would spill out above the reel.
        Layers.Clipped(canvas, shape, () =>
            Rays.DrawGlow(canvas, new SKPoint(reel.MidX, reel.Top), reel.Height * .5f, SKColor.Parse("#38c8b8ff")));
        Piece.Sink(canvas, shape, 6, .4f);
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // The scallops are turned outward about the ends of the sign. They are drawn before
            // the plaque, which hides their inner parts.
            Layers.Turned(canvas, new SKPoint(box.MidX + side * box.Width / 2, box.MidY), side * 62, () =>
                Nacre.DrawScallop(
                    canvas, Shapes.Box(box.MidX + side * box.Width / 2, box.MidY - 12, 62, 44), Lip));
        }
        Plaque.DrawDark(canvas, box, Cuts.Pill, Nacre.Shell, 6, Nacre.Night);
        foreach (int side in (int[])[-1, 1])
        {
            Nacre.DrawPearl(canvas, new SKPoint(box.MidX + side * (box.Width / 2 - 3), box.MidY), 11);
        }
    }

    /// <summary>With round ends, unless it is so high that they would cut into the digits.</summary>
    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        // A height of 80 gives a radius of 40 and so full round ends; a height of 160 is held at
        // 52 instead of 80.
        Plaque.DrawDark(canvas, box, Cuts.Round(Math.Min(box.Height / 2, 52)), Nacre.Shell, 5, color.Darker(.04f));
        foreach (int side in (int[])[-1, 1])
        {
            Nacre.DrawPearl(canvas, new SKPoint(box.MidX + side * (box.Width / 2 - 2), box.MidY), 7);
        }
    }

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawGlossy(canvas, box, Cuts.Pill, Nacre.Shell, 6, color);

    /// <summary>A round window into the lagoon. What is in it may swim out over its ring.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        // The shorter side counts, less 1 of margin: 120 by 100 gives a radius of 49.
        var (center, radius) = (box.Center(), Math.Min(box.Width, box.Height) / 2 - 1);
        using var water = Paints.RadialGradient(
            new SKPoint(center.X, center.Y - radius * .5f), radius * 1.7f, color.ColorAt(.74f), color.ColorAt(.5f),
            color.ColorAt(.26f), color.ColorAt(.1f));
        using var ring = Shapes.Ring(center, radius, radius * .86f);
        // The water reaches to .93 of the radius, under the ring that begins at .86, so no gap
        // opens between them.
        canvas.DrawCircle(center, radius * .93f, water);
        Solid.Draw(canvas, ring,
            new SolidStyle(Nacre.Shell) { Bevel = 6, OutlineWidth = 2.5f, OutlineColor = SKColor.Parse("#180c34") });
        picture();
    }

    private static SKPath DrawFlutes(SKPath edge)
    {
        using var band = Shapes.Grow(edge, -4);
        // A copy, because the band is disposed at the end of the method while the result goes to
        // the caller, who must dispose it.
        var shape = new SKPath(band);
        foreach (var (place, _) in Shapes.Along(edge, Flute))
        {
            // The radius is 21.28, so circles set 38 apart overlap by about 4.5 and form an
            // unbroken scalloped edge. A factor of .5 would only let them touch.
            using var flute = Shapes.Circle(place, Flute * .56f);
            // Each union makes a new path, so the previous one is released before it is replaced.
            var grown = Shapes.Union(shape, flute);
            shape.Dispose();
            shape = grown;
        }
        return shape;
    }

    /// <summary>The lips are cream at the mouth and turn to rose and violet at their edge.</summary>
    private static void DrawShade(SKCanvas canvas, SKPath edge)
    {
        // Both strokes are centered on the edge. The wide rose one reaches 22 inward, to about 8
        // from the window, before its blur; the narrow violet one darkens only the rim.
        foreach (var (color, width) in ((string, float)[])[("#ffc4dc", 44), ("#d09ce8", 20)])
        {
            using var shade = Paints.Soften(Paints.Stroke(SKColor.Parse(color), width), width * .22f);
            shade.BlendMode = SKBlendMode.Multiply;
            canvas.DrawPath(edge, shade);
        }
    }

    /// <summary>Between two flutes a groove runs down to the mouth.</summary>
    private void DrawGrooves(SKCanvas canvas, SKPath edge, SKRect window)
    {
        using var dark = Paints.Soften(Paints.Stroke(Lip.ColorAt(.14f).Fade(.26f), 2.6f), .7f);
        using var light = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.4f), 6), 2);
        // Half the spacing of the flutes: even places fall on a flute's middle and get light, odd
        // ones fall between two and get a dark groove.
        foreach (var (index, (place, _)) in Shapes.Along(edge, Flute / 2).Index())
        {
            // The nearest point on the window grown by 4. Along the sides this makes lines at
            // right angles to the window, and at the corners they fan out.
            var foot = new SKPoint(Math.Clamp(place.X, window.Left - 4, window.Right + 4),
                Math.Clamp(place.Y, window.Top - 4, window.Bottom + 4));
            // Goes on past the edge by .8 of the way from the foot: 30 above the window the way is
            // 26, so the tip lies 50.8 above it, almost at the flute's outer end.
            var tip = place + new SKPoint((place.X - foot.X) * .8f, (place.Y - foot.Y) * .8f);
            canvas.DrawLine(foot, tip, index % 2 == 1 ? dark : light);
        }
    }
}
