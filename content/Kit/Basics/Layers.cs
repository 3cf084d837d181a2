namespace Rovav.Content.Kit;

/// <summary>Treats everything that an action draws as one picture.</summary>
public static class Layers
{
    public static void Clipped(SKCanvas canvas, SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        draw();
        canvas.Restore();
    }

    /// <summary>Out of focus, by some canvas units.</summary>
    public static void Blurred(SKCanvas canvas, float blur, Action draw)
    {
        using var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = filter };
        Through(canvas, paint, draw);
    }

    public static void Faded(SKCanvas canvas, float opacity, Action draw)
    {
        using var paint = Paints.Fill(SKColors.White.Fade(opacity));
        Through(canvas, paint, draw);
    }

    /// <summary>Washed over with a colour as far as that is opaque: mist, night, or a plain silhouette.</summary>
    public static void Tinted(SKCanvas canvas, SKColor color, Action draw)
    {
        using var filter = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcATop);
        using var paint = new SKPaint { ColorFilter = filter };
        Through(canvas, paint, draw);
    }

    /// <summary>With one soft shadow under all of it.</summary>
    public static void Shadowed(SKCanvas canvas, float height, Action draw)
    {
        using var filter = SKImageFilter.CreateDropShadow(height * .3f, height, height, height,
            SKColors.Black.Fade(.6f));
        using var paint = new SKPaint { ImageFilter = filter };
        Through(canvas, paint, draw);
    }

    /// <summary>Turned clockwise by some degrees. The light turns along, so keep it slight.</summary>
    public static void Turned(SKCanvas canvas, SKPoint center, float degrees, Action draw)
    {
        canvas.Save();
        canvas.RotateDegrees(degrees, center.X, center.Y);
        draw();
        canvas.Restore();
    }

    private static void Through(SKCanvas canvas, SKPaint paint, Action draw)
    {
        int depth = canvas.SaveLayer(paint);
        draw();
        canvas.RestoreToCount(depth);
    }
}
