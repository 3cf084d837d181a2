/*
 * Paints a path as a solid object from back to front, so that later layers cover the middle of
 * earlier ones and leave only their borders in view. Draw grows the path once into an outline that
 * shadow, glow, side and dark backing share, then lays rim, face and gloss over it. Nothing is
 * kept between calls.
 */
namespace Rovav.Content.Kit;

/// <summary>
/// The house look of every letter, number and icon: shadow, dark outline, metal rim and embossed face.
/// </summary>
public static class Solid
{
    public static void Draw(SKCanvas canvas, SKPath path, SolidStyle style)
    {
        // Without a rim its width counts as zero, so the dark outline lies right against the face.
        // With the default widths the path grows by 5 + 3 = 8 with a rim and by 3 without.
        float rimWidth = style.Rim is null ? 0 : style.RimWidth;
        using var outline = Shapes.Grow(path, rimWidth + style.OutlineWidth);
        using var dark = Paints.Fill(style.OutlineColor);

        Shadow.Draw(canvas, outline, style.OutlineWidth);
        if (style.Glow.Alpha > 0)
        {
            using var glow = Paints.Soften(Paints.Stroke(style.Glow, style.OutlineWidth * 3), style.OutlineWidth * 2);
            canvas.DrawPath(outline, glow);
        }
        DrawSide(canvas, outline, style, dark);
        canvas.DrawPath(outline, dark);
        if (style.Rim is not null)
        {
            DrawRim(canvas, path, style, dark);
        }
        Emboss.Draw(canvas, path, style.Face, style.Bevel, style.Profile);
        if (style.Gloss > 0)
        {
            DrawGloss(canvas, path, style.Gloss);
        }
    }

    private static void DrawSide(SKCanvas canvas, SKPath outline, SolidStyle style, SKPaint dark)
    {
        // Copies go from the lowest up, so each leaves only a strip of the one before in view. At
        // Depth 6 the drops 6 and 5 are dark and close the foot; 4 to 1 take colours from about
        // .21 to .31. Depth 0 draws nothing.
        for (float drop = style.Depth; drop > 0; drop--)
        {
            using var side = Paints.Fill((style.Rim ?? style.Face).ColorAt(.34f - .2f * drop / style.Depth));
            canvas.Save();
            canvas.Translate(0, drop);
            canvas.DrawPath(outline, drop > style.Depth - 2 ? dark : side);
            canvas.Restore();
        }
    }

    private static void DrawRim(SKCanvas canvas, SKPath path, SolidStyle style, SKPaint dark)
    {
        using var rim = Shapes.Grow(path, style.RimWidth);
        // Painted over the finished rim, this reaches .22 of the rim's width past the path, 1.1
        // units at width 5. The face comes later and leaves that much as a dark line.
        using var gap = Shapes.Grow(path, style.RimWidth * .22f);
        Emboss.Draw(canvas, rim, style.Rim!, style.RimWidth * .8f);
        canvas.DrawPath(gap, dark);
    }

    /// <summary>A bright upper half with a curved lower edge, inset from the outline.</summary>
    private static void DrawGloss(SKCanvas canvas, SKPath path, float strength)
    {
        var ink = path.TightBounds;
        var white = SKColors.White.Fade(strength);
        // The oval is wider than the shape and starts above it, so the clip leaves only its lower
        // edge in view. For a 100 by 100 shape that edge is at 50 in the middle and about 35 at
        // the sides.
        var light = new SKRect(
            ink.Left - ink.Width * .2f, ink.Top - ink.Height * .5f, ink.Right + ink.Width * .2f, ink.MidY);
        using var gradient = Paints.VerticalGradient(ink.Top, ink.MidY, white, white.Fade(.25f));

        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        canvas.DrawOval(light, gradient);
        canvas.Restore();
    }
}
