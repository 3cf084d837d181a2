using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// What lies behind a popup that covers most of the screen, as a picture that serves for several frames. Meanwhile the
/// next one is painted from a recording, a band in each frame, so that no frame has to pay for all of it. Its two
/// surfaces stay for the next such popup, since making one takes longer than a frame.
/// </summary>
internal sealed class Backdrop : IDisposable
{
    private const int Bands = 4;

    private SKPictureRecorder? _recorder;
    private SKPicture? _recording;
    private SKSurface? _shown;
    private SKSurface? _next;
    private SKRectI _area;
    private int _band;
    private bool _isShown;
    private Graphic? _shade;

    /// <summary>
    /// What to draw on, with the screen's matrix, when a new picture is due; null while the last one serves.
    /// </summary>
    /// <param name="shade">Other things lie behind another one, and must be seen at once.</param>
    public SKCanvas? Renew(SKCanvas screen, Graphic? shade)
    {
        if (screen.DeviceClipBounds != _area)
        {
            Dispose();
            _area = screen.DeviceClipBounds;
        }
        if (shade != _shade)
        {
            Forget();
            _shade = shade;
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
    public void Prepare()
    {
        if (_area == SKRectI.Empty)
        {
            _area = new SKRectI(0, 0, Screen.Width, Screen.Height);
        }
        if (_next is null)
        {
            _next = MakeSurface();
        }
        else
        {
            _shown ??= MakeSurface();
        }
    }

    public void Show(SKCanvas screen)
    {
        _recording ??= _recorder!.EndRecording();

        // The first picture is needed at once.
        int end = _isShown ? _band + 1 : Bands;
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
        _shown!.Draw(screen, 0, 0, Paints.Replace);
        screen.Restore();
    }

    /// <summary>Nothing covers the screen any more, so the next picture must be a new one.</summary>
    public void Forget()
    {
        _recording?.Dispose();
        (_recording, _band, _isShown, _shade) = (null, 0, false, null);
    }

    public void Dispose()
    {
        Forget();
        _recorder?.Dispose();
        _shown?.Dispose();
        _next?.Dispose();
        (_recorder, _shown, _next) = (null, null, null);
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
        canvas.Save();
        canvas.ClipRect(new SKRectI(0, _area.Bottom * firstBand / Bands, _area.Right, _area.Bottom * endBand / Bands));
        canvas.Clear(SKColors.Black);
        canvas.DrawPicture(_recording);
        canvas.Restore();
    }
}
