using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// What lies behind a canvas that covers most of the screen, as a picture that serves for several frames: a celebration
/// has the time of each frame for itself.
/// </summary>
internal sealed class Backdrop : IDisposable
{
    private const int FramesKept = 4;

    private SKSurface? _surface;
    private SKRectI _area;
    private int _framesLeft;

    /// <summary>What to draw on, with the screen's matrix, when the picture is due; null while the last one serves.</summary>
    public SKCanvas? Renew(SKCanvas screen)
    {
        var area = screen.DeviceClipBounds;
        if (_surface is not null && area == _area && --_framesLeft > 0)
        {
            return null;
        }
        if (_surface is null || area != _area)
        {
            Dispose();
            _area = area;
            _surface = SKSurface.Create(Renderer.Gpu, budgeted: false, new SKImageInfo(area.Right, area.Bottom));
        }
        _framesLeft = FramesKept;
        var canvas = _surface.Canvas;
        canvas.Clear(SKColors.Black);
        canvas.SetMatrix(screen.TotalMatrix);
        return canvas;
    }

    public void Show(SKCanvas screen)
    {
        screen.Save();
        screen.ResetMatrix();
        _surface!.Draw(screen, 0, 0, Paints.Replace);
        screen.Restore();
    }

    public void Dispose()
    {
        _surface?.Dispose();
        _surface = null;
    }
}
