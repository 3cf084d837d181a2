using System.Collections;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>A step after the spin that the chain adds, plays and removes.</summary>
public abstract class BaseFeaturePlayer : Component, IAnimationPlayer
{
    public SpinResult? spinResult { get; protected set; }

    public JackpotWin? jackpotWin { get; set; }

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
