using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// Letters are made anew for every size and angle, which takes longer than all else in a panel that grows. So while a
/// text grows or turns, it is shown as a picture of itself.
/// </summary>
internal sealed class MovingText
{
    /// <summary>A still backdrop draws its texts only every few frames.</summary>
    private const int LongestPause = 8;

    /// <summary>When a panel comes to rest, its letters are made over several frames.</summary>
    private const int MostSharpened = 6;

    private const int MostPixels = 1_000_000;

    /// <summary>A picture that is shown larger than this would look soft, so a new one is made.</summary>
    private const float MostEnlarged = 1.3f;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>Sizes in which other texts rest, whose letters are there already.</summary>
    private static readonly SKMatrix[] Resting = new SKMatrix[8];

    private static int _nextResting;
    private static int _sharpened;
    private static int _sharpenedIn;

    private Sprite? _picture;
    private SKRect _place;
    private float _scale;
    private bool _isShown;
    private TextLook _look;
    private SKMatrix _matrix;
    private int _drawnIn = -LongestPause;

    public bool HasPicture => _picture is not null;

    private static SKMatrix AtRest => SKMatrix.CreateScale(Screen.PixelsPerUnit, Screen.PixelsPerUnit);

    /// <summary>Called in each frame that draws the text.</summary>
    public bool IsNeeded(SKMatrix matrix, in TextLook look)
    {
        (matrix.TransX, matrix.TransY) = (0, 0);
        bool isNew = Time.FrameCount - _drawnIn >= LongestPause;
        bool moves = isNew ? !IsResting(matrix) : matrix != _matrix;
        // A text that changes in every frame would need a new picture in each.
        bool isSteady = isNew || look == _look;
        Remember(matrix, look);
        _isShown = isSteady && (moves || (_isShown && !isNew && !MaySharpen()));
        if (!moves && !_isShown && !IsResting(matrix))
        {
            Resting[_nextResting] = matrix;
            _nextResting = (_nextResting + 1) % Resting.Length;
        }
        return _isShown;
    }

    /// <summary>Called in each frame in which the text's panel waits to be shown.</summary>
    public void Expect(in TextLook look)
    {
        Remember(AtRest, look);
        _isShown = true;
    }

    /// <summary>What to draw the text on; null when there is a picture already.</summary>
    public SKSurface? Begin(SKRect bounds)
    {
        float scale = Math.Max(Screen.PixelsPerUnit, MathF.Sqrt(
            Math.Abs(_matrix.ScaleX * _matrix.ScaleY - _matrix.SkewX * _matrix.SkewY)));
        scale = Math.Min(scale, MathF.Sqrt(MostPixels / Math.Max(1, bounds.Width * bounds.Height)));
        if (_picture is not null && scale <= _scale * MostEnlarged)
        {
            return null;
        }
        _scale = scale;
        var pixels = SKRectI.Ceiling(SKMatrix.CreateScale(scale, scale).MapRect(bounds), outwards: true);
        _place = SKMatrix.CreateScale(1 / scale, 1 / scale).MapRect(pixels);
        var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888));
        surface?.Canvas.Translate(-pixels.Left, -pixels.Top);
        surface?.Canvas.Scale(scale);
        return surface;
    }

    /// <summary>Takes what was drawn, and sends it to the GPU at once.</summary>
    public void End(SKSurface surface)
    {
        _picture = new Sprite("text", surface.Snapshot());
        _picture.GetImage();
        surface.Dispose();
    }

    public void Draw(SKCanvas canvas, float opacity)
    {
        if (_picture?.GetImage() is { } image)
        {
            canvas.DrawImage(image, _place, Smooth, Paints.ForPicture(Color.White, null, opacity));
        }
    }

    private void Remember(in SKMatrix matrix, in TextLook look)
    {
        if (look != _look)
        {
            _picture = null;
        }
        (_matrix, _look, _drawnIn) = (matrix, look, Time.FrameCount);
    }

    private static bool IsResting(in SKMatrix matrix) => matrix == AtRest || Array.IndexOf(Resting, matrix) >= 0;

    private static bool MaySharpen()
    {
        if (_sharpenedIn != Time.FrameCount)
        {
            (_sharpenedIn, _sharpened) = (Time.FrameCount, 0);
        }
        return _sharpened++ < MostSharpened;
    }
}
