namespace VELKRovav.zividazarezez;

/// <summary>The scatters play a little longer than elsewhere, and a super game sets the dial on fire.</summary>
public class ZividazArezezFreeSpinHitPlayer : FreeSpinHitPlayer
{
    public override float GetMinimumPlayingTime() => .5f + base.GetMinimumPlayingTime();

    public override void PlayAnimation()
    {
        base.PlayAnimation();
        if (!Session.IsFreeSpin() && ZividazArezezHelper.Instance!.IsSuperFree())
        {
            ZividazArezezSuperBonusController.Instance?.PlayHitSuperFreeAnimation();
        }
    }

    /// <summary>The music stays low; in a free game the panel that follows brings it back.</summary>
    public override void Stop()
    {
        HideSliderBar();
        symbolPlayerList.ForEach(animation => animation.Stop());
        symbolPlayerList.Clear();
        SpinTotalWinLabel.Instance?.StopAddCoins();
        Destroy();
    }
}
