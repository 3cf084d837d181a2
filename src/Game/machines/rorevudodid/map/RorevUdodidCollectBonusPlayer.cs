using System.Collections;

namespace VELKRovav.rorevudodid;

/// <summary>Sends the pigs of a paid spin to the bar. The game goes on meanwhile, unless they fill it.</summary>
public class RorevUdodidCollectBonusPlayer : SpecialFeaturePlayer
{
    public override bool IsReady() => spinResult is RorevUdodidSpinResult { bonus_count: > 0 }
        && !Session.IsFreeSpin()
        && !RorevUdodidHelper.IsMapLocked;

    public override IEnumerator WaitForSecond()
    {
        yield return null;
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var helper = RorevUdodidHelper.Instance!;
        var pigs = RotationController.Instance!.FindItemImageList(RorevUdodidSpinResult.PigId);
        helper.StartRoutine(helper.PlayCoinFlyAnimation(pigs, (RorevUdodidSpinResult)spinResult!));
        if (helper.IsBarFilling)
        {
            yield return Wait.Seconds(1);
        }
    }
}
