using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Blends one scene into the next: what the player saw last lies over everything, and fades. It is kept as a recording,
/// since a surface of its own would take longer to make than a frame.
/// </summary>
internal sealed class Dissolve : IDisposable
{
    private static readonly SKPaint Paint = new();

    private SKPicture? _former;
    private bool _isOnGpu;
    private (int, int) _size;
    private double _start;
    private double _seconds;

    public bool IsOver => _former is null || Left is <= 0 or > 1;

    /// <summary>The former scene's opacity. It is over 1 if the clock has been set back.</summary>
    private double Left => 1 - (Time.RealNow - _start) / _seconds;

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
        // Whoever leaves a portrait machine turns the window, and the former scene doesn't fit any more.
        if (IsOver || _size != (Screen.Width, Screen.Height))
        {
            Dispose();
        }
        else if (_isOnGpu == Renderer.Target is not null)
        {
            Paint.Color = SKColors.White.WithAlpha((byte)(Left * byte.MaxValue));
            canvas.DrawPicture(_former, Paint);
        }
    }

    public void Dispose()
    {
        _former?.Dispose();
        _former = null;
    }
}
