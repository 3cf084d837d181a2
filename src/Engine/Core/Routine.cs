using System.Collections;

namespace Rovav.Engine;

/// <summary>
/// Timed work written as an iterator. It may yield null (until the next frame), a <see cref="Wait"/>, another running
/// <see cref="Routine"/>, or an iterator, which then runs as a part of it. When what it waited for as a routine ends,
/// it goes on in the same frame.
/// </summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> _steps = new();
    private object? _waitingFor;
    private int _resumedIn = -1;
    private bool _isRunning;
    private List<Routine>? _waiters;

    internal Routine(IEnumerator steps, EngineObject owner)
    {
        _steps.Push(steps);
        Owner = owner;
    }

    public bool IsDone { get; private set; }

    internal EngineObject Owner { get; }

    /// <summary>
    /// Ends it where it stands; what its steps have opened with "using" is closed, and their "finally" runs. A routine that
    /// waits for it goes on in the next frame.
    /// </summary>
    public void Stop()
    {
        IsDone = true;
        if (!_isRunning)
        {
            CloseSteps();
        }
    }

    /// <summary>Goes on if its wait is over. A wait lasts at least to the frame after it began.</summary>
    internal void Poll()
    {
        if (IsDone || _isRunning || _resumedIn == Time.StepCount)
        {
            return;
        }
        try
        {
            if (_waitingFor is Wait { IsOver: false } or Routine { IsDone: false })
            {
                return;
            }
        }
        catch (Exception error)
        {
            // The game's condition has failed. It would fail in each frame to come.
            Log.Error(error, Owner);
            End();
            return;
        }
        Resume();
    }

    internal void Resume()
    {
        _isRunning = true;
        _waitingFor = null;
        try
        {
            while (!IsDone && _steps.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    _steps.Pop();
                    continue;
                }
                if (IsDone)
                {
                    // The step has stopped its own routine, which had to wait for it.
                    break;
                }
                switch (steps.Current)
                {
                    case IEnumerator inner:
                        _steps.Push(inner);
                        continue;
                    case Routine { IsDone: true }:
                        continue;
                    case Routine other:
                        (other._waiters ??= []).Add(this);
                        _waitingFor = other;
                        break;
                    case Wait wait:
                        wait.Begin();
                        _waitingFor = wait;
                        break;
                }
                _resumedIn = Time.StepCount;
                return;
            }
        }
        catch (Exception error)
        {
            Log.Error(error, Owner);
        }
        finally
        {
            _isRunning = false;
        }
        End();
    }

    private void End()
    {
        bool endedByItself = !IsDone;
        IsDone = true;
        CloseSteps();
        if (endedByItself && _waiters is not null)
        {
            foreach (var waiter in _waiters)
            {
                if (!waiter.IsDone && ReferenceEquals(waiter._waitingFor, this))
                {
                    waiter.Resume();
                }
            }
        }
    }

    /// <summary>The innermost first.</summary>
    private void CloseSteps()
    {
        while (_steps.TryPop(out var steps))
        {
            if (steps is IDisposable open)
            {
                Guard.Run(open.Dispose, Owner);
            }
        }
    }
}
