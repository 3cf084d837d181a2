using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Blends one scene into the next: what the player saw last lies over everything, and fades. It is kept as a recording,
/// since a surface of its own would take longer to make than a frame.
/// </summary>
internal sealed class Dissolve : IDisposable
{
    private readonly SKPaint _paint = new();
    private SKPicture? _former;
    private bool _isOnGpu;
    private (int, int) _size;
    private double _start;
    private double _seconds;

    public bool IsOver => Time.RealNow - _start >= _seconds;

    /// <param name="draw">Draws the scene as it still is.</param>
    public void Begin(float seconds, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(Screen.Width, Screen.Height)));
        Dispose();
        (_former, _isOnGpu) = (recorder.EndRecording(), Renderer.Gpu is not null);
        (_start, _seconds, _size) = (Time.RealNow, seconds, (Screen.Width, Screen.Height));
    }

    public void Draw(SKCanvas canvas)
    {
        if (_former is null)
        {
            return;
        }
        double left = 1 - (Time.RealNow - _start) / _seconds;
        // Whoever leaves a portrait machine turns the window, and the former scene doesn't fit any more.
        if (left is <= 0 or > 1 || _size != (Screen.Width, Screen.Height))
        {
            Dispose();
        }
        else if (_isOnGpu == Renderer.Target is not null)
        {
            _paint.Color = SKColors.White.WithAlpha((byte)(left * byte.MaxValue));
            canvas.DrawPicture(_former, _paint);
        }
    }

    public void Dispose()
    {
        _former?.Dispose();
        _former = null;
    }
}
