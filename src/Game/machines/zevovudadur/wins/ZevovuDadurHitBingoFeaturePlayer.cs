/*
 * Collects the board's full lines as a step of the animation chain, which runs it after the
 * balloons have landed so that lines they complete are included; without a bingo it ends at once.
 */
using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>The lines that a spin has filled are collected.</summary>
public class ZevovuDadurHitBingoFeaturePlayer : BaseFeaturePlayer
{
    public override bool IsReady() => ZevovuDadurHelper.Shared.HasBingo();

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            AnimationChain.GetInstance()?.SetAnimationState(AnimationState.SpecialFeature);
            yield return WaitForSecond();
            yield return ZevovuDadurBingoPanelController.Instance!.Bingo.HitBingo(isRecoverData: false);
        }
    }
}
