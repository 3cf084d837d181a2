using System.Numerics;

namespace Rovav.Engine;

/// <summary>
/// Brings touches and the mouse to the game's objects. The window's owner reports in pixels, y down; the game hears of
/// it at the start of the next frame, but of one press or release in each step of it.
/// </summary>
public static class Pointer
{
    /// <summary>Presses that may wait for their step. They are played within a second.</summary>
    private const int MostWaiting = 30;

    private static readonly Queue<Report> Reports = new();
    private static readonly List<GameObject> HoverPath = [];

    private static PointerEvent _event = new();
    private static GameObject? _downTarget;
    private static GameObject? _clickTarget;
    private static GameObject? _dragTarget;
    private static GameObject? _hovered;

    private enum Kind
    {
        Press,
        Move,
        Release,
        Scroll,
    }

    private readonly record struct Report(
        Kind Kind, float X, float Y, Vector2 Notches = default, bool IsWaking = false);

    /// <summary>Whether a touch or the left button is down.</summary>
    public static bool IsDown { get; private set; }

    /// <summary>Whether a press began in this frame.</summary>
    public static bool WasPressed { get; private set; }

    /// <summary>Whether a press ended in this frame.</summary>
    public static bool WasReleased { get; private set; }

    /// <summary>In root canvas units.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>Units that a pressed pointer may wander before the click becomes a drag.</summary>
    public static float DragThreshold { get; set; } = 10;

    public static void Press(float x, float y) => Press(x, y, isWaking: false);

    /// <param name="isWaking">The press has also brought the window to the front.</param>
    public static void Press(float x, float y, bool isWaking)
    {
        // A program that clicks faster than steps follow must not go on long after it has been stopped.
        if (Reports.Count(report => report.Kind == Kind.Press) < MostWaiting)
        {
            Reports.Enqueue(new Report(Kind.Press, x, y, IsWaking: isWaking));
        }
    }

    public static void Move(float x, float y) => Reports.Enqueue(new Report(Kind.Move, x, y));

    public static void Release(float x, float y) => Reports.Enqueue(new Report(Kind.Release, x, y));

    public static void Scroll(float x, float y, Vector2 notches) =>
        Reports.Enqueue(new Report(Kind.Scroll, x, y, notches));

    /// <summary>What a press at this place (root canvas units) would reach.</summary>
    public static GameObject? ObjectAt(Vector2 position) => HitTest.Find(position);

    /// <summary>Whether a press on the middle of the object, or of one of its parts, would reach it.</summary>
    public static bool Reaches(GameObject target) => target.Descendants().Prepend(target).Any(part =>
    {
        var hit = part.IsVisible ? ObjectAt(part.ToWorld(part.Size * (new Vector2(.5f) - part.Pivot))) : null;
        while (hit is not null && !ReferenceEquals(hit, target))
        {
            hit = hit.Parent;
        }
        return hit is not null;
    });

    /// <summary>From pixels, y down, to root canvas units.</summary>
    public static Vector2 FromPixels(float x, float y) =>
        new Vector2(x - Screen.Width / 2f, Screen.Height / 2f - y) / Screen.PixelsPerUnit;

    /// <summary>From root canvas units to pixels, y down.</summary>
    public static Vector2 ToPixels(Vector2 position)
    {
        var scaled = position * Screen.PixelsPerUnit;
        return new Vector2(Screen.Width / 2f + scaled.X, Screen.Height / 2f - scaled.Y);
    }

    internal static void Dispatch()
    {
        WasPressed = WasReleased = false;
        while (Reports.TryPeek(out var report))
        {
            if (report.Kind is Kind.Press or Kind.Release && (WasPressed || WasReleased))
            {
                // The second click of a slow frame must find closed or locked what the first one closes or locks.
                break;
            }
            Reports.Dequeue();
            var position = FromPixels(report.X, report.Y);
            _event.Position = Position = position;
            switch (report.Kind)
            {
                case Kind.Press when !IsDown:
                    Begin(position, report.IsWaking);
                    break;
                case Kind.Move:
                    Hover(ObjectAt(position));
                    Drag(position);
                    break;
                case Kind.Release when IsDown:
                    End(position);
                    break;
                case Kind.Scroll:
                    _event.Scroll = report.Notches;
                    Tell<IScroll>(HandlerOf<IScroll>(ObjectAt(position)), handler => handler.OnScroll(_event));
                    break;
            }
        }
    }

    internal static void Reset()
    {
        Reports.Clear();
        HoverPath.Clear();
        IsDown = WasPressed = WasReleased = false;
        Position = default;
        _event = new PointerEvent();
        _downTarget = _clickTarget = _dragTarget = _hovered = null;
    }

    private static void Begin(Vector2 position, bool isWaking)
    {
        IsDown = WasPressed = true;
        var hit = ObjectAt(position);
        _event = new PointerEvent
        {
            Position = position,
            PressPosition = position,
            IsWaking = isWaking,
        };
        Hover(hit);
        _downTarget = HandlerOf<IPointerDown>(hit) ?? HandlerOf<IPointerUp>(hit);
        _clickTarget = HandlerOf<IPointerClick>(hit);
        _dragTarget = HandlerOf<IDrag>(hit);
        Tell<IBeforeDrag>(_dragTarget, handler => handler.OnBeforeDrag(_event));
        Tell<IPointerDown>(_downTarget, handler => handler.OnPointerDown(_event));
    }

    private static void Drag(Vector2 position)
    {
        if (!IsDown || _dragTarget == null)
        {
            return;
        }
        if (!_event.IsDragging)
        {
            if ((position - _event.PressPosition).Length() < DragThreshold)
            {
                return;
            }
            _event.IsDragging = true;
            if (!ReferenceEquals(_downTarget, _dragTarget))
            {
                // A button in a list: the press has become a scroll and is over for the button.
                Tell<IPointerUp>(_downTarget, handler => handler.OnPointerUp(_event));
                _downTarget = null;
            }
            _clickTarget = null;
            Tell<IBeginDrag>(_dragTarget, handler => handler.OnBeginDrag(_event));
        }
        Tell<IDrag>(_dragTarget, handler => handler.OnDrag(_event));
    }

    private static void End(Vector2 position)
    {
        IsDown = false;
        WasReleased = true;
        var hit = ObjectAt(position);
        Tell<IPointerUp>(_downTarget, handler => handler.OnPointerUp(_event));
        if (_clickTarget != null && ReferenceEquals(HandlerOf<IPointerClick>(hit), _clickTarget))
        {
            Tell<IPointerClick>(_clickTarget, handler => handler.OnPointerClick(_event));
        }
        if (_event.IsDragging)
        {
            Tell<IEndDrag>(_dragTarget, handler => handler.OnEndDrag(_event));
        }
        _event = new PointerEvent { Position = position };
        _downTarget = _clickTarget = _dragTarget = null;
        Hover(hit);
    }

    /// <summary>Every object from the root to the hovered one hears of the coming and going.</summary>
    private static void Hover(GameObject? hit)
    {
        if (ReferenceEquals(hit, _hovered))
        {
            return;
        }
        _hovered = hit;
        var path = new List<GameObject>();
        for (var at = hit; at is not null; at = at.Parent)
        {
            path.Add(at);
        }
        var left = HoverPath.Except(path).ToArray();
        var entered = path.Except(HoverPath).ToArray();
        HoverPath.Clear();
        HoverPath.AddRange(path);
        foreach (var target in left)
        {
            Tell<IPointerExit>(target, handler => handler.OnPointerExit(_event));
        }
        foreach (var target in entered)
        {
            Tell<IPointerEnter>(target, handler => handler.OnPointerEnter(_event));
        }
    }

    /// <summary>The object itself or its nearest ancestor that listens to this.</summary>
    private static GameObject? HandlerOf<T>(GameObject? hit)
    {
        for (var at = hit.OrNull(); at is not null; at = at.Parent)
        {
            foreach (var component in at.Components)
            {
                if (component is T && component.IsActiveAndEnabled)
                {
                    return at;
                }
            }
        }
        return null;
    }

    private static void Tell<T>(GameObject? target, Action<T> call)
    {
        if (target == null)
        {
            return;
        }
        foreach (var component in target.Components.ToArray())
        {
            if (component is T handler && component.IsActiveAndEnabled)
            {
                Guard.Run(() => call(handler), component);
            }
        }
    }
}
