/*
 * Hands a spin's balloons to the panel of the bingo board and waits until it has shown them; a
 * spin without balloons, or a result of another type, passes at once.
 */
using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>The balloons of a spin arrive on the board.</summary>
public class ZevovuDadurUpdateBonusFeaturePlayer : BaseFeaturePlayer
{
    public override bool IsReady() => spinResult is ZevovuDadurSpinResult { bonus_features.Count: > 0 };

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            AnimationChain.GetInstance()?.SetAnimationState(AnimationState.SpecialFeature);
            yield return ZevovuDadurBingoPanelController.Instance!.UpdateBonus((ZevovuDadurSpinResult)spinResult!);
        }
    }
}
