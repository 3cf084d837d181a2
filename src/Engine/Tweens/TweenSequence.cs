/*
 * Runs its steps in one routine of the owner; a step's tweens are made only when all those of the
 * step before are done.
 */
using System.Collections;

namespace Rovav.Engine;

/// <summary>Movements one after another. Each is started, and takes its starting values, when its turn comes.</summary>
public sealed class TweenSequence(Component owner)
{
    private readonly List<Func<IEnumerable<Tween>>> _steps = [];
    private Routine? _routine;

    public bool IsDone => _routine?.IsDone ?? false;

    public TweenSequence Then(params Func<Tween>[] together)
    {
        // ToArray starts the whole group at once; the bare Select would start each tween only
        // after the wait for the one before.
        _steps.Add(() => together.Select(start => start()).ToArray());
        return this;
    }

    public TweenSequence ThenCall(Action call)
    {
        _steps.Add(() =>
        {
            call();
            return [];
        });
        return this;
    }

    public TweenSequence Start()
    {
        _routine = owner.StartRoutine(Run());
        return this;
    }

    /// <summary>
    /// Tweens that have already started run on.
    /// </summary>
    public void Kill() => _routine?.Stop();

    private IEnumerator Run()
    {
        foreach (var step in _steps)
        {
            foreach (var tween in step())
            {
                yield return Wait.Until(() => tween.IsDone);
            }
        }
    }
}
