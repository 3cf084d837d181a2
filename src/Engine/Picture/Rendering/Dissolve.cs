using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Blends a scene, or a popup that is gone, into what follows: the player still sees it, and it fades. It is drawn only
/// once, since to draw two scenes in each frame would take too long.
/// </summary>
internal sealed class Dissolve : IDisposable
{
    private static readonly SKPaint Paint = new();

    private SKImage? _former;
    private bool _isScene;
    private bool _isOnGpu;
    private (int, int, int) _place;
    private double _start;
    private double _seconds;

    /// <summary>Its opacity. It is over 1 if the clock has been set back.</summary>
    private double Left => 1 - (Time.RealNow - _start) / _seconds;

    /// <summary>A whole scene. What goes soon after it is in it as well, and needs no fading of its own.</summary>
    public bool IsFreshScene => _isScene && _former is not null && Left is >= .5 and <= 1;

    /// <summary>What lies over it; null if nothing does.</summary>
    public Graphic? Next { get; private set; }

    /// <param name="draw">Also draws what still fades.</param>
    public void Begin(float seconds, bool isScene, Graphic? next, Action<SKCanvas> draw)
    {
        var gpu = Renderer.Target;
        var info = new SKImageInfo(Screen.Width, Screen.Height);
        using var surface = gpu is null ? SKSurface.Create(info) : SKSurface.Create(gpu, budgeted: true, info);
        if (surface is null)
        {
            return;
        }
        surface.Canvas.Clear();
        draw(surface.Canvas);
        Dispose();
        (_former, _isScene, _isOnGpu, Next) = (surface.Snapshot(), isScene, gpu is not null, next);
        (_start, _seconds, _place) = (Time.RealNow, seconds, Renderer.Place);
    }

    public void Draw(SKCanvas canvas)
    {
        if (_former is null)
        {
            return;
        }
        if (Left is <= 0 or > 1 || _place != Renderer.Place)
        {
            Dispose();
        }
        else if (_isOnGpu == Renderer.Target is not null)
        {
            Paint.Color = SKColors.White.WithAlpha((byte)(Left * byte.MaxValue));
            canvas.DrawImage(_former, 0, 0, SKSamplingOptions.Default, Paint);
        }
    }

    public void Dispose()
    {
        _former?.Dispose();
        (_former, Next) = (null, null);
    }
}
