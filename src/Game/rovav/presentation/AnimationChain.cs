/*
 * Gives each machine one player for the steps that follow a spin, and a signal for when they are
 * over. GetInstance adds the class that the machine names to the background object and keeps it
 * until it is destroyed. Here Play only waits a frame and raises the event; subclasses put their
 * steps into it and override the empty hooks they need.
 */
using System.Collections;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>Shows everything that a result holds, one step after another.</summary>
public class AnimationChain : Component
{
    private static AnimationChain? _instance;

    /// <summary>The whole order has been played.</summary>
    public event Action<SpinResult?>? Event_OnFinished;

    public AnimationState animationState { get; set; }

    /// <summary>The open machine's; made when it is first asked for.</summary>
    public static AnimationChain? GetInstance()
    {
        // Without a background there is nothing to add the chain to, so the result is null and the
        // next call tries again.
        if (_instance == null && Scenes.Find("BackGround") is { } background)
        {
            _instance = background.Add(RovavClasses.GetDefault()!.GetAnimationChain()) as AnimationChain;
        }
        return _instance.OrNull();
    }

    /// <summary>
    /// Lets the next call of GetInstance make a chain for the machine that is opened then.
    /// </summary>
    protected override void OnDestroy() => _instance = null;

    public virtual IEnumerator Play(SpinResult? spinResult)
    {
        yield return null;
        RaiseFinished(spinResult);
    }

    /// <summary>
    /// An event can be raised only by the class that declares it, so subclasses go through this
    /// method.
    /// </summary>
    protected void RaiseFinished(SpinResult? spinResult) => Event_OnFinished?.Invoke(spinResult);

    public virtual bool WithoutAni() => true;

    public virtual void OnFastStop()
    {
    }

    public virtual void OnStartSpin()
    {
    }

    public virtual void OnFinished(SpinResult? spinResult)
    {
    }

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
    }

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }

    public virtual void Stop()
    {
    }

    public virtual void StopAll() => Stop();

    public void SetAnimationState(AnimationState state) => animationState = state;

    public void ResetAnimationState() => animationState = AnimationState.None;
}
