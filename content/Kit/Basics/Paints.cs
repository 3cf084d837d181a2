namespace Rovav.Content.Kit;

/// <summary>Anti-aliased paints for the usual cases. The caller disposes them.</summary>
public static class Paints
{
    public static SKPaint Fill(SKColor color) => new() { Color = color, IsAntialias = true };

    /// <summary>A line with round joins and ends; the width is in canvas units.</summary>
    public static SKPaint Stroke(SKColor color, float width) => new()
    {
        Color = color,
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    /// <summary>A soft-edged fill for shadows; the edge fades over about twice the softness, in canvas units.</summary>
    public static SKPaint Soft(SKColor color, float softness) => Soften(Fill(color), softness);

    /// <summary>Blurs whatever the paint draws and returns the same paint.</summary>
    public static SKPaint Soften(SKPaint paint, float softness)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness);
        paint.MaskFilter = blur;
        return paint;
    }

    /// <summary>Colours from a top edge down to a bottom edge, evenly spaced.</summary>
    public static SKPaint VerticalGradient(float top, float bottom, params SKColor[] colors)
    {
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, top), new SKPoint(0, bottom), colors, null, SKShaderTileMode.Clamp);
        return new SKPaint { IsAntialias = true, Shader = shader };
    }

    /// <summary>Colours from a centre outwards, evenly spaced.</summary>
    public static SKPaint RadialGradient(SKPoint center, float radius, params SKColor[] colors)
    {
        using var shader = SKShader.CreateRadialGradient(center, radius, colors, null, SKShaderTileMode.Clamp);
        return new SKPaint { IsAntialias = true, Shader = shader };
    }

    /// <summary>Light that is added to what lies below, strongest in the centre and gone at the radius.</summary>
    public static SKPaint Light(SKPoint center, float radius, SKColor color)
    {
        using var shader = SKShader.CreateRadialGradient(
            center, radius, [color, color.Fade(.45f), color.Fade(0)], [0, .4f, 1], SKShaderTileMode.Clamp);
        return new SKPaint { IsAntialias = true, Shader = shader, BlendMode = SKBlendMode.Plus };
    }
}
