using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// What lies behind a popup that covers most of the screen, as a picture that serves for several frames. Meanwhile the
/// next one is painted from a recording, a few bands in each frame, so that no frame has to pay for all of it. Its two
/// surfaces stay for the next such popup, since making one takes longer than a frame.
/// </summary>
internal sealed class Backdrop : IDisposable
{
    private const int Bands = 12;
    private const int BandsInFrame = 3;

    /// <summary>Of a shade behind which nobody sees how seldom the picture changes: one band in each frame will do.</summary>
    private const int DarkAlpha = 200;

    private static readonly SKPaint Shaded = new() { BlendMode = SKBlendMode.Src };
    private static SKColor _shaded;

    private SKPictureRecorder? _recorder;
    private SKPicture? _recording;
    private SKSurface? _shown;
    private SKSurface? _next;
    private SKRectI _area;
    private int _band;
    private bool _isShown;
    private Component? _front;

    /// <summary>
    /// What to draw on, with the screen's matrix, when a new picture is due; null while the last one serves.
    /// </summary>
    /// <param name="front">What stands before it. Other things lie behind another one, and must be seen at once.</param>
    public SKCanvas? Renew(SKCanvas screen, Component? front)
    {
        if (screen.DeviceClipBounds != _area)
        {
            Dispose();
            _area = screen.DeviceClipBounds;
        }
        if (!ReferenceEquals(front, _front))
        {
            Forget();
            _front = front;
        }
        if (_recording is not null)
        {
            return null;
        }
        _recorder ??= new SKPictureRecorder();
        var canvas = _recorder.BeginRecording(_area);
        canvas.SetMatrix(screen.TotalMatrix);
        return canvas;
    }

    /// <summary>
    /// Makes one of the surfaces while nothing needs them: with its memory that takes longer than a frame.
    /// </summary>
    /// <param name="area">What the screen takes of the canvas that it is drawn on, in pixels.</param>
    /// <returns>Whether there was something left to do.</returns>
    public bool Prepare(SKRectI area)
    {
        if (area != _area && !_isShown)
        {
            Dispose();
            _area = area;
        }
        if (_next is null)
        {
            _next = MakeSurface();
            return true;
        }
        if (_shown is null)
        {
            _shown = MakeSurface();
            Rehearse();
            return true;
        }
        return false;
    }

    /// <param name="shade">The colour of a shade that lies right over it; drawn together they take half as long.</param>
    public void Show(SKCanvas screen, SKColor shade)
    {
        _recording ??= _recorder!.EndRecording();

        // The first picture is needed at once.
        int end = _isShown ? Math.Min(Bands, _band + (shade.Alpha > DarkAlpha ? 1 : BandsInFrame)) : Bands;
        Paint(_band, end);
        (_band, _isShown) = (end % Bands, true);
        if (_band == 0)
        {
            (_shown, _next) = (_next, _shown);
            _recording.Dispose();
            _recording = null;
        }
        screen.Save();
        screen.ResetMatrix();
        _shown!.Draw(screen, 0, 0, GetPaint(shade));
        screen.Restore();
    }

    /// <summary>Nothing covers the screen any more, so the next picture must be a new one.</summary>
    public void Forget()
    {
        _recording?.Dispose();
        (_recording, _band, _isShown, _front) = (null, 0, false, null);
    }

    public void Dispose()
    {
        Forget();
        _recorder?.Dispose();
        _shown?.Dispose();
        _next?.Dispose();
        (_recorder, _shown, _next) = (null, null, null);
    }

    /// <summary>What is done for the first time needs code and programs of the GPU, which take as long to make.</summary>
    private void Rehearse()
    {
        _recorder = new SKPictureRecorder();
        _recorder.BeginRecording(_area);
        _recording = _recorder.EndRecording();
        Paint(0, 1);
        _shown?.Draw(_next!.Canvas, 0, 0, GetPaint(SKColors.Black.WithAlpha(1)));
        Forget();
    }

    private static SKPaint GetPaint(SKColor shade)
    {
        if (shade.Alpha == 0)
        {
            return Paints.Replace;
        }
        if (shade != _shaded)
        {
            Shaded.ColorFilter?.Dispose();
            Shaded.ColorFilter = SKColorFilter.CreateBlendMode(shade, SKBlendMode.SrcOver);
            _shaded = shade;
        }
        return Shaded;
    }

    private SKSurface? MakeSurface()
    {
        var surface = SKSurface.Create(Renderer.Gpu, budgeted: false, new SKImageInfo(_area.Right, _area.Bottom));
        surface?.Canvas.Clear(SKColors.Black);
        return surface;
    }

    private void Paint(int firstBand, int endBand)
    {
        _next ??= MakeSurface();
        var canvas = _next!.Canvas;
        if (firstBand == 0)
        {
            // To clear only a part would copy the rest, since the screen has shown it.
            canvas.Clear(SKColors.Black);
        }
        canvas.Save();
        canvas.ClipRect(new SKRectI(0, _area.Bottom * firstBand / Bands, _area.Right, _area.Bottom * endBand / Bands));
        canvas.DrawPicture(_recording);
        canvas.Restore();
    }
}
