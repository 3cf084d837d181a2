using SkiaSharp;

namespace Rovav.Engine.Tests.Picture;

/// <summary>Plain pictures to draw with, and a look at what was drawn.</summary>
internal static class Pictures
{
    public static Sprite Plain(string name, Color color, int width = 20, int height = 20) =>
        Draw(name, width, height, canvas => canvas.Clear(color.ToSkia()));

    public static Sprite Draw(string name, int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        draw(surface.Canvas);
        return new Sprite(name, surface.Snapshot());
    }

    /// <summary>The colour on the screen at a place in canvas units, (0, 0) in the middle.</summary>
    public static SKColor ColorAt(this SKImage screen, float x, float y)
    {
        using var pixels = screen.PeekPixels();
        return pixels.GetPixelColor(
            (int)(screen.Width / 2f + x * Screen.PixelsPerUnit), (int)(screen.Height / 2f - y * Screen.PixelsPerUnit));
    }
}
