/*
 * Paints a push button from back to front: shadow and dark outline, embossed face, ring, then the
 * light on the face. `Draw` derives the measures from the height and owns the shapes. `DrawLight`
 * borrows the face shape, first as a clip and then as the path of the edge line, so it must run
 * before `Draw` ends.
 */
namespace Rovav.Content.Kit;

/// <summary>A glossy push button in a metal ring: a pill, a rounded box or, in a square, a disc.</summary>
public static class Button
{
    /// <param name="cornerRadius">Half the height makes a pill.</param>
    public static void Draw(SKCanvas canvas, SKRect bounds, float cornerRadius, Material body, Material ring)
    {
        float ringWidth = Math.Min(bounds.Height * .085f, 11);
        float radius = Math.Min(cornerRadius, bounds.Height / 2);
        var face = bounds.Shrink(ringWidth);
        using var outline = Shapes.RoundRectangle(bounds.Shrink(-2), radius + 2);
        using var ringShape = Shapes.Border(bounds, radius, ringWidth);
        using var faceShape = Shapes.RoundRectangle(face, radius - ringWidth);
        using var dark = Paints.Fill(body.Darkest);

        Shadow.Draw(canvas, outline, 4);
        canvas.DrawPath(outline, dark);
        Emboss.Draw(canvas, faceShape, body, face.Height * .2f);
        Emboss.Draw(canvas, ringShape, ring, ringWidth / 2);
        DrawLight(canvas, face, faceShape, radius - ringWidth, body);
    }

    private static void DrawLight(SKCanvas canvas, SKRect face, SKPath faceShape, float radius, Material body)
    {
        float inset = Math.Max(3, face.Height * .05f);
        var mirror = new SKRect(
            face.Left + inset * 1.6f, face.Top + inset, face.Right - inset * 1.6f, face.Top + face.Height * .47f);
        using var gloss = Paints.VerticalGradient(
            mirror.Top, mirror.Bottom, SKColors.White.Fade(.72f), SKColors.White.Fade(.08f));
        using var edge = Paints.Stroke(body.Darkest.Fade(.8f), 1.6f);

        canvas.Save();
        // The glow is centred on the bottom edge of the face, so without the clip its lower half
        // would spill over the ring.
        canvas.ClipPath(faceShape, antialias: true);
        Rays.DrawGlow(canvas, new SKPoint(face.MidX, face.Bottom), face.Height * .62f, body.ColorAt(.66f).Fade(.6f));
        // On a face 100 high the mirror is 42 high, too low for two corner radii of 29.4; Skia
        // scales both radii down to fit.
        canvas.DrawRoundRect(mirror, radius * .8f, mirror.Height * .7f, gloss);
        canvas.Restore();
        // Stroked after the clip is gone, which would cut off the outer half of the line.
        canvas.DrawPath(faceShape, edge);
    }
}
