using System.Numerics;

namespace Rovav.Engine;

/// <summary>
/// A small state machine: a change of an integer ("popup" = 1) plays the state of that name and value, which moves the
/// template's children. A bool is an integer that is 0 or 1.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, int> _integers = [];
    private readonly Dictionary<GameObject, Rest> _rests = [];
    private AnimatorState? _state;
    private float _time;

    /// <summary>How an object stands without the animator. As a struct it would make .NET compile a dictionary of its own.</summary>
    private sealed record Rest(Vector2 Position, Vector2 Scale, float Rotation, float Alpha,
        Vector2? Size = null);

    public AnimatorData? Data { get; set; }

    /// <summary>2 plays twice as fast; 0 holds the state where it is.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The state that plays or has played; empty at rest.</summary>
    [Transient]
    public string State => _state?.Name ?? "";

    public int GetInteger(string name) => _integers.GetValueOrDefault(name);

    public void SetInteger(string name, int value)
    {
        if (GetInteger(name) == value)
        {
            return;
        }
        _integers[name] = value;
        if (Data?.States.FirstOrDefault(state => state.Integer == name && state.Value == value) is { } asked)
        {
            Play(asked);
        }
    }

    public void SetBool(string name, bool value) => SetInteger(name, value ? 1 : 0);

    /// <summary>
    /// Plays a state by its name, whatever the integers say. One that doesn't exist puts all at rest.
    /// </summary>
    public void Play(string state) => Play(Data?.States.FirstOrDefault(other => other.Name == state));

    protected internal override void OnEnable()
    {
        _integers.Clear();
        if (Data?.States is [{ Integer: "" } first, ..])
        {
            Play(first);
        }
    }

    protected internal override void OnUpdate()
    {
        if (_state is not { } state || (_time >= state.Seconds && !state.Loops && state.Next.Length == 0))
        {
            return;
        }
        _time += Time.Delta * Speed;
        if (_time >= state.Seconds && state.Next.Length > 0)
        {
            Play(state.Next);
            return;
        }
        if (state.Loops && state.Seconds > 0)
        {
            // A time that only grew would get coarser with each day.
            _time %= state.Seconds;
        }
        Apply(state);
    }

    private void Play(AnimatorState? state)
    {
        foreach (var (target, rest) in _rests)
        {
            if (target != null)
            {
                (target.Position, target.Scale, target.Rotation) = (rest.Position, rest.Scale, rest.Rotation);
                SetAlpha(target, rest.Alpha);
                if (rest.Size is { } size)
                {
                    target.Size = size;
                }
            }
        }
        _rests.Clear();
        (_state, _time) = (state, 0);
        if (state is not null)
        {
            Apply(state);
        }
    }

    private void Apply(AnimatorState state)
    {
        float share = state.Seconds <= 0 ? 1 : Math.Min(1, _time / state.Seconds);
        for (int index = 0; index < state.Moves.Count; index++)
        {
            var move = state.Moves[index];
            var target = move.Path.Length == 0 ? GameObject : GameObject.Find(move.Path);
            if (target is not null)
            {
                Apply(move.Property, target, move.Curve.At(share));
            }
        }
    }

    private void Apply(AnimatedProperty property, GameObject target, float value)
    {
        if (!_rests.TryGetValue(target, out var rest))
        {
            rest = new Rest(target.Position, target.Scale, target.Rotation, target.Get<CanvasGroup>()?.Alpha ?? 1);
            _rests[target] = rest;
        }
        if (property is AnimatedProperty.Width or AnimatedProperty.Height && rest.Size is null)
        {
            // Other objects keep the size that a layout or a script gives them meanwhile.
            _rests[target] = rest = rest with { Size = target.Size };
        }
        switch (property)
        {
            case AnimatedProperty.X:
                target.Position = target.Position with { X = rest.Position.X + value };
                break;
            case AnimatedProperty.Y:
                target.Position = target.Position with { Y = rest.Position.Y + value };
                break;
            case AnimatedProperty.Scale:
                target.Scale = rest.Scale * value;
                break;
            case AnimatedProperty.ScaleX:
                target.Scale = target.Scale with { X = rest.Scale.X * value };
                break;
            case AnimatedProperty.ScaleY:
                target.Scale = target.Scale with { Y = rest.Scale.Y * value };
                break;
            case AnimatedProperty.Rotation:
                target.Rotation = rest.Rotation + value;
                break;
            case AnimatedProperty.Width:
                target.Size = target.Size with { X = rest.Size!.Value.X + value };
                break;
            case AnimatedProperty.Height:
                target.Size = target.Size with { Y = rest.Size!.Value.Y + value };
                break;
            case AnimatedProperty.Alpha:
                SetAlpha(target, rest.Alpha * value);
                break;
        }
    }

    private static void SetAlpha(GameObject target, float alpha)
    {
        if (alpha != 1 || target.Get<CanvasGroup>() is not null)
        {
            target.GetOrAdd<CanvasGroup>().Alpha = alpha;
        }
    }
}
