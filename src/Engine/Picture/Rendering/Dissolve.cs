using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Blends a scene, or a popup that is gone, into what follows: the player still sees it, and it fades. It is drawn only
/// once, since to draw two scenes in each frame would take too long.
/// </summary>
internal sealed class Dissolve : IDisposable
{
    private static readonly SKPaint Paint = new();

    private SKSurface? _former;

    /// <summary>Made while nothing needs it: with its memory that takes longer than a frame.</summary>
    private SKSurface? _spare;
    private bool _isScene;
    private bool _isOnGpu;
    private (int, int, int) _place;
    private double _start;
    private double _seconds;

    private static SKImageInfo Wanted => new(Screen.Width, Screen.Height);

    /// <summary>Its opacity. It is over 1 if the clock has been set back.</summary>
    private double Left => 1 - (Time.RealNow - _start) / _seconds;

    /// <summary>A whole scene. What goes soon after it is in it as well, and needs no fading of its own.</summary>
    public bool IsFreshScene => _isScene && _former is not null && Left is >= .5 and <= 1;

    public bool IsShown => _former is not null;

    /// <summary>What lies over it; null if nothing does.</summary>
    public Graphic? Next { get; private set; }

    public void Prepare(GRContext gpu)
    {
        if (_former is null && (_spare is null || SizeOf(_spare) != Wanted.Size))
        {
            _spare?.Dispose();
            _spare = SKSurface.Create(gpu, budgeted: false, Wanted);
            _spare?.Canvas.Clear();
        }
    }

    /// <param name="draw">Also draws what still fades.</param>
    public void Begin(float seconds, bool isScene, Graphic? next, Action<SKCanvas> draw)
    {
        var gpu = Renderer.Target;
        var surface = gpu is null
            ? SKSurface.Create(Wanted)
            : TakeSpare() ?? SKSurface.Create(gpu, budgeted: false, Wanted);
        if (surface is null)
        {
            return;
        }
        surface.Canvas.Clear();
        draw(surface.Canvas);
        End();
        (_former, _isScene, _isOnGpu, Next) = (surface, isScene, gpu is not null, next);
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
            End();
        }
        else if (_isOnGpu == Renderer.Target is not null)
        {
            Paint.Color = SKColors.White.WithAlpha((byte)(Left * byte.MaxValue));
            _former.Draw(canvas, 0, 0, Paint);
        }
    }

    public void Dispose()
    {
        _former?.Dispose();
        _spare?.Dispose();
        (_former, _spare, Next) = (null, null, null);
    }

    private void End()
    {
        if (_isOnGpu && _spare is null)
        {
            _spare = _former;
        }
        else
        {
            _former?.Dispose();
        }
        (_former, Next) = (null, null);
    }

    private SKSurface? TakeSpare()
    {
        var spare = _spare;
        _spare = null;
        if (spare is null || SizeOf(spare) == Wanted.Size)
        {
            return spare;
        }
        spare.Dispose();
        return null;
    }

    private static SKSizeI SizeOf(SKSurface surface) => surface.Canvas.DeviceClipBounds.Size;
}
