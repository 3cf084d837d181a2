using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// The window's picture. Its owner tells sizes; the game reads them and may ask for another orientation.
/// </summary>
public static class Screen
{
    private static readonly Vector2 Landscape = new(1280, 720);

    /// <summary>
    /// Popups need this much of the longer side, in shares of the shorter; backgrounds reach that far.
    /// </summary>
    private const float ShortestShape = 16 / 9f;
    private const float LongestShape = 20 / 9f;

    /// <summary>Raised when pixels or orientation have changed.</summary>
    public static event Action? Changed;

    /// <summary>Asks the window's owner to take this shape; true for portrait.</summary>
    public static event Action<bool>? OrientationWanted;

    /// <summary>The window's width in pixels.</summary>
    public static int Width { get; private set; } = 1280;

    public static int Height { get; private set; } = 720;

    /// <summary>0 where the system doesn't tell.</summary>
    public static float Dpi { get; set; } = 96;

    public static bool IsPortrait => Height > Width;

    /// <summary>
    /// The root canvases' size in canvas units: 720 high in landscape, 720 wide in portrait, the other side as the
    /// window has it.
    /// </summary>
    public static Vector2 CanvasSize { get; private set; } = Landscape;

    public static float PixelsPerUnit => Height / CanvasSize.Y;

    public static void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || (width == Width && height == Height))
        {
            return;
        }
        (Width, Height) = (width, height);
        float units = Landscape.Y / Math.Min(width, height);
        CanvasSize = new Vector2(width * units, height * units);
        Guard.Tell(Changed);
    }

    /// <summary>The largest place in the middle of a window that the game can fill.</summary>
    public static SKRectI FindView(int width, int height, bool portrait)
    {
        var (along, across) = portrait ? (height, width) : (width, height);
        across = Math.Min(across, (int)(along / ShortestShape + .5f));
        along = Math.Min(along, (int)(across * LongestShape + .5f));
        var size = portrait ? new SKSizeI(across, along) : new SKSizeI(along, across);
        return SKRectI.Create(new SKPointI((width - size.Width) / 2, (height - size.Height) / 2), size);
    }

    public static void WantPortrait(bool portrait)
    {
        if (portrait != IsPortrait)
        {
            OrientationWanted?.Invoke(portrait);
        }
    }
}
