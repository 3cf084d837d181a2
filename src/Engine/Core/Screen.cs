using System.Numerics;

namespace Rovav.Engine;

/// <summary>The window's picture. Its owner tells sizes; the game reads them and may ask for another orientation.</summary>
public static class Screen
{
    private static readonly Vector2 Landscape = new(1280, 720);

    /// <summary>Raised when pixels or orientation have changed.</summary>
    public static event Action? Changed;

    /// <summary>Asks the window's owner to take this shape; true for portrait.</summary>
    public static event Action<bool>? OrientationWanted;

    /// <summary>In pixels.</summary>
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
        Changed?.Invoke();
    }

    public static void WantPortrait(bool portrait)
    {
        if (portrait != IsPortrait)
        {
            OrientationWanted?.Invoke(portrait);
        }
    }
}
