using System.Numerics;
using Rovav.Engine;
using SkiaSharp;

/// <summary>
/// Darkens the screen but for a hole that closes in on what the player shall touch. Only touches there pass, by the
/// <see cref="EventPenetrate"/> on the same object.
/// </summary>
public sealed class GuideMask : Graphic
{
    private const float Margin = 15;

    /// <summary>The circle sits a little above the middle of what it shows.</summary>
    private const float Lift = 10;

    private const float EdgeWidth = 6;

    private static readonly SKPaint Shade = new() { IsAntialias = true };
    private static readonly SKPaint Edge =
        new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = EdgeWidth };

    private GameObject? _target;
    private Vector2 _middle;
    private Vector2 _half;
    private bool _isRound;
    private float time = 1;

    public GuideMask() => Color = new Color(.04f, 0, .1f, .78f);

    public void SetTarget(GameObject rt, float time = 1)
    {
        this.time = time;
        CreateCircleMask(rt, Margin);
    }

    /// <param name="offset">How much larger than the target the circle becomes.</param>
    public void CreateCircleMask(GameObject target, float offset)
    {
        var (low, high) = Corners(target);
        float radius = (high - low).Length() / 2 + offset;
        _middle = (low + high) / 2 + new Vector2(0, Lift);
        // From where the whole screen lies inside.
        float all = (Vector2.Abs(_middle) + GameObject.Size / 2).Length();
        Begin(target, isRound: true);
        Tween.Value(this, all, radius, time, value => _half = new Vector2(value), Ease.OutQuad);
    }

    protected override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        var middle = new SKPoint(size.Width / 2 + _middle.X, size.Height / 2 - _middle.Y);
        var area = SKRect.Create(middle.X - _half.X, middle.Y - _half.Y, 2 * _half.X, 2 * _half.Y);
        float rounding = _isRound ? _half.X : 8;
        using var hole = new SKRoundRect(area, rounding);
        canvas.Save();
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        Shade.Color = Color.ToSkia(opacity);
        canvas.DrawRect(0, 0, size.Width, size.Height, Shade);
        canvas.Restore();
        if (_target != null)
        {
            Edge.Color = new Color(1, .84f, .3f).ToSkia(opacity);
            canvas.DrawRoundRect(hole, Edge);
        }
    }

    private void Begin(GameObject target, bool isRound)
    {
        this.KillTweens();
        GameObject.Stretch();
        (_target, _isRound) = (target, isRound);
        Get<EventPenetrate>()?.SetTargetImage(target);
    }

    /// <summary>Lower left and upper right, from the middle of this object.</summary>
    private (Vector2 Low, Vector2 High) Corners(GameObject target)
    {
        var low = -target.Size * target.Pivot;
        return (GameObject.ToLocal(target.ToWorld(low)), GameObject.ToLocal(target.ToWorld(low + target.Size)));
    }

    // The game doesn't use what follows; the names are given.

    public void CreateRectangleMask(GameObject target)
    {
        var (low, high) = Corners(target);
        var (from, to) = (GameObject.Size / 2, (high - low) / 2);
        var middle = (low + high) / 2;
        Begin(target, isRound: false);
        Tween.Value(this, 0, 1, 1, share =>
        {
            _middle = middle * share;
            _half = Vector2.Lerp(from, to, share);
        }, Ease.OutQuad);
    }
}
