/*
 * Resets the free spin text, rests for half a second and then runs the helper's IEChoosePanel as
 * the last step of the coroutine. PlayAnimation and WaitForSecond add nothing, since the coroutine
 * does the work and the waiting.
 */
using System.Collections;

namespace VELKRovav.zirorivuza;

/// <summary>Brings the scales between two free spins.</summary>
public class ZirorIvuzaFreeInProcessPlayer : BaseFeaturePlayer
{
    private const float PauseSeconds = .5f;

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override AnimationState GetAnimationState() => AnimationState.FreespinInprocess;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        ZirorIvuzaBottomPlatBarUIController.Instance?.ResetFreeTimes();
        yield return Wait.Seconds(PauseSeconds);
        yield return ZirorIvuzaHelper.Instance!.IEChoosePanel();
    }
}
