/*
 * Runs a free-spin panel as one step after a spin. Init and SetSpinResult supply the object and
 * the result, then Play runs as a routine: it sets the state of the chain, waits, lets
 * PlayAnimation bring up the panel and refreshes the spin button. Stop takes away the panel and
 * this component, after which IsAlive is false.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A free-spin panel as a step after the spin. Machines bring the panel.</summary>
public class FreeSpinPanelPlayer : Component, IAnimationPlayer
{
    private const float LeadIn = .8f;

    /// <summary>The panel; it goes with the step.</summary>
    public GameObject? freePanel { get; set; }

    public GameObject? freePanel_obj { protected get; set; }

    protected GameObject? CurrentObject { get; private set; }

    protected bool IsPlaying { get; set; }

    /// <summary>Real time.</summary>
    protected double startTime { get; private set; }

    protected SpinResult? spinResult { get; private set; }

    public bool IsAlive { get; private set; } = true;

    public virtual void Init(GameObject gameObject) => (CurrentObject, IsPlaying) = (gameObject, false);

    public virtual IEnumerator Play()
    {
        // A step that isn't ready ends here, before the reels, the chain or the button are
        // touched.
        if (!IsReady())
        {
            yield break;
        }
        startTime = Time.RealNow;
        RotationController.Instance?.PushAllResultIntoBackend();
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        // Measured in real time like startTime, so a changed game speed doesn't stretch it.
        yield return Wait.RealSeconds(LeadIn);
        // Play doesn't wait for the panel to close; its end only means that the panel has been
        // started.
        PlayAnimation();
        BottomBarUIController.Instance?.RefreshSpinBtn(SpinBtnState.SPIN_ENABLE);
    }

    public virtual bool IsReady() => true;

    /// <summary>
    /// This, GetSoundName and PlayAnimation throw until a machine overrides them.
    /// </summary>
    public virtual AnimationState GetAnimationState() => throw new NotImplementedException();

    public virtual string GetSoundName() => throw new NotImplementedException();

    public virtual void PlayAnimation() => throw new NotImplementedException();

    public void SetSpinResult(SpinResult spinResult) => this.spinResult = spinResult;

    public virtual void Stop()
    {
        // The panel may never have been set or may be gone already.
        freePanel.OrNull()?.Destroy();
        Destroy();
    }

    public void Pause()
    {
    }

    public void Resume()
    {
    }

    protected override void OnDestroy() => IsAlive = false;
}
