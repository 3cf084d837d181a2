using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>The spin that wins the super game turns the dial to its end, before the wins are shown.</summary>
public class ZividazArezezSuperBonusFeature : BaseFeaturePlayer
{
    /// <summary>It leaves the total alone.</summary>
    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.SpecialFeature);
        yield return WaitForSecond();
        RovavSoundPlayer.Instance?.Stop();
        ZividazArezezSuperBonusController.Instance?.UpdateProcess(.5f);
        yield return Wait.Seconds(1);
    }

    public override bool IsReady() =>
        !Session.IsFreeSpin() && spinResult!.HasFreeSpin() && ZividazArezezHelper.Instance!.IsSuperFree();
}
