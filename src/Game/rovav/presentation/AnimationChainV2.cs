/*
 * Adds to the chain a record of whether steps are running: Play clears withoutAni and OnFinished
 * sets it again. A new spin stops whatever is still being shown.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>The newer framework's order of steps.</summary>
public class AnimationChainV2 : AnimationChain
{
    private bool withoutAni = true;

    /// <summary>
    /// Null also when the open machine's chain is of another class.
    /// </summary>
    public static AnimationChainV2? Instance => GetInstance() as AnimationChainV2;

    /// <summary>A spin press may cut the present step short.</summary>
    public bool CanBreak { get; protected set; }

    public void Play2(SpinResult? spinResult) => StartRoutine(Play(spinResult));

    public override IEnumerator Play(SpinResult? spinResult)
    {
        // This method isn't an iterator itself, so both flags change as soon as it is called,
        // before the first step runs.
        withoutAni = false;
        CanBreak = true;
        return base.Play(spinResult);
    }

    public override bool WithoutAni() => withoutAni;

    public override void OnStartSpin() => StopAll();

    public override void OnFinished(SpinResult? spinResult)
    {
        ResetAnimationState();
        withoutAni = true;
    }
}
