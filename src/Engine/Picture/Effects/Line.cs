/*
 * Draws a chain of straight parts, either as one stroked path or as a sprite stretched along each
 * part. Points count upwards while the canvas counts downwards, so each y is negated on its way to
 * Skia. GetPath builds the path and its bounds on first need, for GetBounds and Draw alike, and
 * setting Points discards them.
 */
using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>A line through points, in units from the object's pivot.</summary>
public class Line : Graphic
{
    private IReadOnlyList<Vector2> _points = [];
    private SKPath? _path;
    /// <summary>
    /// The bounds of the path alone, without width or pivot; valid only while _path is set.
    /// </summary>
    private SKRect _reach;

    /// <summary>A changed line is a new list.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get => _points;
        set
        {
            _points = value;
            _path?.Dispose();
            _path = null;
        }
    }

    public float Width { get; set; } = 4;

    /// <summary>Runs along the line, its height across it; null for a plain one.</summary>
    public Sprite? Sprite { get; set; }

    internal override void ForgetAssets() => Sprite = null;

    protected internal override SKRect? GetBounds(Vector2 size)
    {
        if (_points.Count < 2)
        {
            return SKRect.Empty;
        }
        // Called for its side effect: it fills _reach.
        GetPath();
        var pivot = GameObject.Pivot;
        var reach = _reach;
        // The struct is a copy, so _reach stays as it was. A full width on each side is twice what
        // a straight stroke needs.
        reach.Inflate(Width, Width);
        // The pivot counts from the bottom, the canvas from the top: at a height of 100, a pivot
        // of .25 lies at 75.
        reach.Offset(size.X * pivot.X, size.Y * (1 - pivot.Y));
        return reach;
    }

    protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        if (_points.Count < 2)
        {
            return;
        }
        canvas.Translate(size.Width * GameObject.Pivot.X, size.Height * (1 - GameObject.Pivot.Y));
        if (Sprite?.GetImage() is { } image)
        {
            DrawPictures(canvas, image, Paints.ForPicture(Color, Material, opacity));
            return;
        }
        canvas.DrawPath(GetPath(), Paints.ForLine(Color, Material, opacity, Width));
    }

    /// <summary>One picture for each part of the line, stretched along it.</summary>
    private void DrawPictures(SKCanvas canvas, SKImage image, SKPaint paint)
    {
        var start = canvas.TotalMatrix;
        for (int index = 1; index < _points.Count; index++)
        {
            var from = _points[index - 1];
            var way = _points[index] - from;
            float length = way.Length();
            // Two equal points have no direction; dividing by their length would give NaN.
            if (length > 0)
            {
                way /= length;
                // Puts the x axis along the part and the origin at its first point. For a way of
                // (0, 1), x = 10 lands ten units further up. Each part starts from the saved
                // matrix, so turns don't add up.
                canvas.SetMatrix(start.PreConcat(new SKMatrix(way.X, way.Y, from.X, -way.Y, way.X, -from.Y, 0, 0, 1)));
                canvas.DrawImage(
                    image, SKRect.Create(0, -Width / 2, length, Width),
                    new SKSamplingOptions(SKFilterMode.Linear), paint);
            }
        }
    }

    /// <summary>
    /// Needs at least one point; both callers return earlier when there are fewer than two.
    /// </summary>
    private SKPath GetPath()
    {
        if (_path is null)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(_points[0].X, -_points[0].Y);
            for (int index = 1; index < _points.Count; index++)
            {
                builder.LineTo(_points[index].X, -_points[index].Y);
            }
            _path = builder.Detach();
            _reach = _path.Bounds;
        }
        return _path;
    }
}
