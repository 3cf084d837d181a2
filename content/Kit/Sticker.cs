using Rovav.Content.Art;

namespace Rovav.Content.Kit;

/// <summary>
/// Sets any picture off from a busy background: a soft shadow, a dark contour and a thin coloured rim.
/// </summary>
public static class Sticker
{
    private static readonly SKColor Contour = new(0x24, 0x0b, 0x06);

    /// <param name="box">Where the picture goes; leave 8 units around it for the contour and the shadow.</param>
    public static void Draw(SKCanvas canvas, SKImage picture, SKRect box, SKColor rim, float rimWidth = 2.2f)
    {
        using var shadow = SKImageFilter.CreateDropShadowOnly(2, 6, 4, 4, SKColors.Black.Fade(.6f));
        using var contour = Outline(rimWidth + 2, Contour);
        using var edge = Outline(rimWidth, rim);
        foreach (var filter in new[] { shadow, contour, edge })
        {
            using var paint = new SKPaint { ImageFilter = filter };
            canvas.DrawFitted(picture, box, paint);
        }
        canvas.DrawFitted(picture, box);
    }

    /// <summary>An icon by its name, given volume, with all of its contour and shadow inside the box.</summary>
    public static void DrawIcon(SKCanvas canvas, string name, SKRect box, SKColor rim)
    {
        const float margin = .05f;
        using var flat = ArtSource.Render(name, 256);
        using var puffed = Puff.Apply(flat);
        Draw(canvas, puffed, box.Shrink(Math.Max(box.Width * margin, 6)), rim);
    }

    /// <summary>
    /// The opaque part grown by a width and filled with one colour. A blur followed by a steep opacity curve gives
    /// round corners, which the dilate filter does not.
    /// </summary>
    private static SKImageFilter Outline(float width, SKColor color)
    {
        const float steepness = 9;
        const float threshold = .1f;
        using var blur = SKImageFilter.CreateBlur(width * .78f, width * .78f);
        using var solid = SKColorFilter.CreateColorMatrix(
        [
            0, 0, 0, 0, color.Red / 255f,
            0, 0, 0, 0, color.Green / 255f,
            0, 0, 0, 0, color.Blue / 255f,
            0, 0, 0, steepness, .5f - steepness * threshold,
        ]);
        return SKImageFilter.CreateColorFilter(solid, blur);
    }
}
