/*
 * Draws a caller's picture through a layer whose filter multiplies its colours, so that
 * overlapping parts darken together and white comes out as #868096.
 */
namespace Rovav.Content.House;

/// <summary>The look of what doesn't respond.</summary>
public static class Dimmed
{
    private static readonly SKColor Light = new(0x86, 0x80, 0x96);

    /// <param name="isOff">False draws it plainly.</param>
    public static void Draw(SKCanvas canvas, bool isOff, Action draw)
    {
        if (!isOff)
        {
            draw();
            return;
        }
        using var filter = SKColorFilter.CreateLighting(Light, SKColors.Black);
        using var layer = new SKPaint { ColorFilter = filter };
        // The filter takes effect at Restore, on the finished layer.
        canvas.SaveLayer(layer);
        draw();
        canvas.Restore();
    }
}
