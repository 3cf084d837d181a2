using System.Numerics;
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
    private float _offset;
    private float time = 1;

    /// <summary>0 while the hole shows the whole screen, 1 when it shows only the target.</summary>
    private float _closing;

    public GuideMask() => Color = new Color(.04f, 0, .1f, .78f);

    public void SetTarget(GameObject rt, float time = 1)
    {
        this.time = time;
        CreateCircleMask(rt, Margin);
    }

    /// <param name="offset">How much larger than the target the circle becomes.</param>
    public void CreateCircleMask(GameObject target, float offset)
    {
        _offset = offset;
        Begin(target, isRound: true, time);
    }

    protected override void Draw(SKCanvas canvas, SKSize size, float opacity)
    {
        if (_target != null)
        {
            FindHole(_target!);
        }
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

    private void Begin(GameObject target, bool isRound, float seconds)
    {
        this.KillTweens();
        GameObject.Stretch();
        (_target, _isRound, _closing) = (target, isRound, 0);
        Get<EventPenetrate>()?.SetTargetImage(target);
        Tween.Value(this, 0, 1, seconds, share => _closing = share, Ease.OutQuad);
    }

    /// <summary>Done for each picture, since the target moves when the window changes.</summary>
    private void FindHole(GameObject target)
    {
        var (low, high) = Corners(target);
        var middle = (low + high) / 2;
        if (_isRound)
        {
            _middle = middle + new Vector2(0, Lift);
            // From where the whole screen lies inside.
            float all = (Vector2.Abs(_middle) + GameObject.Size / 2).Length();
            _half = new Vector2(float.Lerp(all, (high - low).Length() / 2 + _offset, _closing));
        }
        else
        {
            _middle = middle * _closing;
            _half = Vector2.Lerp(GameObject.Size / 2, (high - low) / 2, _closing);
        }
    }

    /// <summary>Lower left and upper right, from the middle of this object.</summary>
    private (Vector2 Low, Vector2 High) Corners(GameObject target)
    {
        var low = -target.Size * target.Pivot;
        return (GameObject.ToLocal(target.ToWorld(low)), GameObject.ToLocal(target.ToWorld(low + target.Size)));
    }

    // The game doesn't use what follows; the names are given.

    public void CreateRectangleMask(GameObject target) => Begin(target, isRound: false, seconds: 1);
}
