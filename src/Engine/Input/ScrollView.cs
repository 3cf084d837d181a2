using System.Numerics;

namespace Rovav.Engine;

/// <summary>Moves its content by drag and wheel, with momentum, and springs back at the ends.</summary>
public class ScrollView : Component, IBeforeDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    /// <summary>Share of the speed left after a second without touch.</summary>
    private const float Glide = .135f;

    /// <summary>Seconds in which the spring covers most of its way.</summary>
    private const float SpringSeconds = .1f;

    private const float StopSpeed = 1;

    private Vector2 _velocity;
    private Vector2 _dragStart;
    private Vector2 _contentStart;
    private Vector2 _lastPosition;
    private int _measuredIn;
    private double _measuredAt;
    private bool _isDragging;

    public event Action<Vector2>? Scrolled;

    public GameObject? Content { get; set; }

    public bool IsHorizontal { get; set; } = true;

    public bool IsVertical { get; set; } = true;

    public bool HasMomentum { get; set; } = true;

    /// <summary>Whether the content can be drawn beyond its ends, from where it springs back.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Canvas units for each notch of the wheel.</summary>
    public float WheelStep { get; set; } = 80;

    /// <summary>Canvas units a second.</summary>
    [Transient]
    public Vector2 Velocity { get => _velocity; set => _velocity = value; }

    /// <summary>0 at the left and the bottom, 1 at the right and the top.</summary>
    [Transient]
    public Vector2 NormalizedPosition
    {
        get
        {
            if (Content.OrNull() is not { } content)
            {
                return Vector2.Zero;
            }
            var room = Room(content);
            var gone = LowerLeft(content);
            return new Vector2(Share(gone.X, room.X, 0), Share(gone.Y, room.Y, 1));

            static float Share(float gone, float room, float whenAllFits) =>
                room <= 0 ? whenAllFits : Math.Clamp(-gone / room, 0, 1);
        }
        set
        {
            if (Content.OrNull() is { } content)
            {
                _velocity = Vector2.Zero;
                var room = Vector2.Max(Room(content), Vector2.Zero);
                MoveContent(content.Position - room * value - LowerLeft(content));
                HoldAtEnds();
            }
        }
    }

    public void StopMoving() => _velocity = Vector2.Zero;

    public void OnBeforeDrag(PointerEvent pointer) => StopMoving();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (Content.OrNull() is { } content)
        {
            _isDragging = true;
            _dragStart = GameObject.ToLocal(pointer.Position);
            _contentStart = content.Position;
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!_isDragging || Content.OrNull() is not { } content)
        {
            return;
        }
        MoveContent(_contentStart + GameObject.ToLocal(pointer.Position) - _dragStart);
        var overshoot = Overshoot(content);
        if (!IsElastic)
        {
            MoveContent(content.Position - overshoot);
        }
        else if (overshoot != Vector2.Zero)
        {
            // The further beyond the end, the heavier it draws.
            var size = GameObject.Size;
            MoveContent(content.Position - overshoot
                + new Vector2(Stretch(overshoot.X, size.X), Stretch(overshoot.Y, size.Y)));
        }

        static float Stretch(float way, float size) =>
            size <= 0 ? 0 : (1 - 1 / (MathF.Abs(way) * .55f / size + 1)) * size * MathF.Sign(way);
    }

    public void OnEndDrag(PointerEvent pointer) => _isDragging = false;

    public void OnScroll(PointerEvent pointer)
    {
        if (Content.OrNull() is not { } content)
        {
            return;
        }
        // A wheel that only turns one way scrolls a list that only moves the other.
        var way = new Vector2(-pointer.Scroll.X, -pointer.Scroll.Y);
        if (IsHorizontal && !IsVertical && way.X == 0)
        {
            way.X = -way.Y;
        }
        StopMoving();
        MoveContent(content.Position + way * WheelStep);
        HoldAtEnds();
    }

    protected internal override void OnDisable()
    {
        _isDragging = false;
        StopMoving();
    }

    protected internal override void OnLateUpdate()
    {
        if (Content.OrNull() is not { } content || Time.RealDelta <= 0)
        {
            return;
        }
        if (!_isDragging)
        {
            Coast(content, Time.RealDelta);
        }
        else if (_measuredIn == Time.FrameCount)
        {
            // All moves of a long frame have come in its first step.
            return;
        }
        else
        {
            float seconds = (float)(Time.RealNow - _measuredAt);
            var speed = (content.Position - _lastPosition) / seconds;
            _velocity = HasMomentum ? Vector2.Lerp(_velocity, speed, Math.Min(1, seconds * 10)) : Vector2.Zero;
        }
        (_lastPosition, _measuredIn, _measuredAt) = (content.Position, Time.FrameCount, Time.RealNow);
    }

    private void Coast(GameObject content, float seconds)
    {
        var overshoot = Overshoot(content);
        if (_velocity == Vector2.Zero && overshoot == Vector2.Zero)
        {
            return;
        }
        _velocity *= MathF.Pow(Glide, seconds);
        if (_velocity.LengthSquared() < StopSpeed * StopSpeed)
        {
            _velocity = Vector2.Zero;
        }
        if (!IsElastic)
        {
            MoveContent(content.Position + _velocity * seconds);
            HoldAtEnds();
            return;
        }
        float spring = 1 - MathF.Exp(-seconds / SpringSeconds);
        var way = new Vector2(
            Step(ref _velocity.X, overshoot.X), Step(ref _velocity.Y, overshoot.Y));
        MoveContent(content.Position + way);

        float Step(ref float velocity, float beyond)
        {
            if (beyond == 0)
            {
                return velocity * seconds;
            }
            velocity *= MathF.Exp(-seconds / SpringSeconds);
            return MathF.Abs(beyond) < .5f ? -beyond : velocity * seconds - beyond * spring;
        }
    }

    private void MoveContent(Vector2 position)
    {
        var content = Content!;
        position = new Vector2(
            IsHorizontal ? position.X : content.Position.X, IsVertical ? position.Y : content.Position.Y);
        if (position != content.Position)
        {
            content.Position = position;
            Guard.Tell(Scrolled, NormalizedPosition, this);
        }
    }

    private void HoldAtEnds()
    {
        if (Overshoot(Content!) is var overshoot && overshoot != Vector2.Zero)
        {
            MoveContent(Content!.Position - overshoot);
        }
    }

    /// <summary>How much larger the content is than the view.</summary>
    private Vector2 Room(GameObject content) => content.Size * content.Scale - GameObject.Size;

    /// <summary>From the view's lower left corner to the content's.</summary>
    private Vector2 LowerLeft(GameObject content)
    {
        var at = GameObject.ToLocal(content.ToWorld(-content.Size * content.Pivot));
        return at + GameObject.Size * GameObject.Pivot;
    }

    /// <summary>How far the content has left its limits: content that fits stays at the left and at the top.</summary>
    private Vector2 Overshoot(GameObject content)
    {
        var at = LowerLeft(content);
        var room = Room(content);
        float x = at.X - (room.X > 0 ? Math.Clamp(at.X, -room.X, 0) : 0);
        float y = at.Y - (room.Y > 0 ? Math.Clamp(at.Y, -room.Y, 0) : -room.Y);
        return new Vector2(IsHorizontal ? x : 0, IsVertical ? y : 0);
    }
}
