using System.Collections;

namespace VELKRovav;

/// <summary>Lightning strikes a banner, and behind it the columns give way to single cells.</summary>
public class RaraderirUzavRespinChangePlayer : RespinChangePlayer
{
    private HoldSpinBanner? _banner;

    public override float MIN_PLAYING_TIME => 5;

    public override float MAX_PLAYING_TIME => 5;

    public override bool IsReady() => Session.IsHitRespin() && !RaraderirUzavUI.IsFeatureGame;

    public override void PlayAnimation()
    {
        // The lines would go on playing on the cells, through their shades.
        AnimationChain.GetInstance()?.LinePlayer?.Stop();
        RaraderirUzavSymbols.DrawItemMask();
        StartRoutine(PlaySwitchProcess());
    }

    public IEnumerator PlaySwitchProcess()
    {
        RaraderirUzavHelper.Instance?.CleanFreeSpinData();
        _banner = new HoldSpinBanner();
        yield return _banner.Play(() => UILogicController.Instance?.SwitchRespinRotation(spinResult));
        RaraderirUzavUI.Instance?.ShowCounter();
    }

    public override void Stop()
    {
        _banner?.Remove();
        base.Stop();
    }
}
