namespace Rovav.Engine;

/// <summary>
/// A value on its way. Start one with the extension methods of <see cref="TweenExtensions"/> or with
/// <see cref="Value"/>; it takes its starting value when its delay is over, and ends with its owner.
/// </summary>
public sealed class Tween
{
    private static readonly List<Tween> Running = [];

    private readonly EngineObject? _owner;
    private readonly object? _property;
    private readonly float _seconds;
    private readonly Ease _ease;
    private readonly Func<Action<float>> _begin;
    private Action<float>? _apply;
    private Action? _done;
    private float _delay;
    private double _elapsed;
    private int _loops = 1;
    private bool _backAndForth;
    private bool _realTime;

    internal Tween(EngineObject? owner, object? property, float seconds, Ease ease, Func<Action<float>> begin)
    {
        (_owner, _property, _seconds, _ease, _begin) = (owner, property, seconds, ease, begin);
        Running.Add(this);
    }

    public bool IsDone { get; private set; }

    /// <summary>Runs a number from one value to another.</summary>
    public static Tween Value(
        EngineObject? owner, float from, float to, float seconds, Action<float> apply, Ease ease = Ease.Linear) =>
        new(owner, null, seconds, ease, () => share => apply(from + (to - from) * share));

    public Tween SetDelay(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <param name="count">How many runs; -1 for ever.</param>
    /// <param name="backAndForth">Every second run goes backwards; else each starts anew.</param>
    public Tween SetLoops(int count, bool backAndForth = false)
    {
        (_loops, _backAndForth) = (count, backAndForth);
        return this;
    }

    public Tween InRealTime()
    {
        _realTime = true;
        return this;
    }

    /// <summary>Called at the end; not when the tween is killed without completing.</summary>
    public Tween OnDone(Action done)
    {
        _done += done;
        return this;
    }

    /// <param name="complete">Jump to the end and tell; else stop where it is.</param>
    public void Kill(bool complete = false)
    {
        if (IsDone)
        {
            return;
        }
        IsDone = true;
        if (complete)
        {
            Guard.Run(Finish, _owner);
        }
    }

    public static void KillAll(EngineObject owner, bool complete = false)
    {
        for (int index = 0; index < Running.Count; index++)
        {
            if (ReferenceEquals(Running[index]._owner, owner))
            {
                Running[index].Kill(complete);
            }
        }
    }

    public static bool IsAny(EngineObject owner) =>
        Running.Exists(tween => !tween.IsDone && ReferenceEquals(tween._owner, owner));

    internal static void RunAll()
    {
        int count = Running.Count;
        if (count == 0)
        {
            return;
        }
        for (int index = 0; index < count; index++)
        {
            var tween = Running[index];
            if (!tween.IsDone)
            {
                try
                {
                    tween.Step(tween._realTime ? Time.RealDelta : Time.Delta);
                }
                catch (Exception error)
                {
                    tween.IsDone = true;
                    Log.Error(error, tween._owner);
                }
            }
        }
        Running.RemoveAll(tween => tween.IsDone);
    }

    internal static void Reset() => Running.Clear();

    private void Step(float seconds)
    {
        _elapsed += seconds;
        double time = _elapsed - _delay;
        if (time < 0)
        {
            return;
        }
        Begin();
        if (_loops >= 0 && time >= (double)_seconds * _loops - 1e-6)
        {
            IsDone = true;
            Finish();
            return;
        }
        double runs = _seconds <= 0 ? 0 : time / _seconds;
        float share = (float)(runs - Math.Floor(runs));
        Apply(_backAndForth && (long)runs % 2 == 1 ? 1 - share : share);
    }

    private void Begin()
    {
        if (_apply is null)
        {
            _apply = _begin();
            // A newer movement of the same property takes over from an older one.
            if (_property is not null)
            {
                foreach (var other in Running)
                {
                    if (other != this && !other.IsDone && other._apply is not null
                        && ReferenceEquals(other._owner, _owner) && _property.Equals(other._property))
                    {
                        other.IsDone = true;
                    }
                }
            }
        }
    }

    private void Finish()
    {
        Begin();
        Apply(_backAndForth && _loops % 2 == 0 ? 0 : 1);
        Guard.Tell(_done, _owner);
    }

    private void Apply(float share) => _apply!(_ease.Apply(share));
}
