/*
 * Holds the result for a subclass that plays a celebration; by default Play ends at once, and Stop
 * destroys the component, so a stopped player isn't used again.
 */
using System.Collections;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>Celebrates a win.</summary>
public abstract class BaseWinPlayer : Component, IAnimationPlayer
{
    public SpinResult? spinResult { get; protected set; }

    public virtual IEnumerator Play()
    {
        yield break;
    }

    public virtual void SetSpinResult(SpinResult spinResult) => this.spinResult = spinResult;

    public virtual void Stop() => Destroy();

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }
}
