namespace VELKRovav.zividazarezez;

/// <summary>The scatters play a little longer than elsewhere, and a super game sets the dial on fire.</summary>
public class ZividazArezezFreeSpinHitPlayer : FreeSpinHitPlayer
{
    protected override bool BringsMusicBack => false;

    public override float GetMinimumPlayingTime() => .5f + base.GetMinimumPlayingTime();

    public override void PlayAnimation()
    {
        base.PlayAnimation();
        if (!Session.IsFreeSpin() && ZividazArezezHelper.Instance!.IsSuperFree())
        {
            ZividazArezezSuperBonusController.Instance?.PlayHitSuperFreeAnimation();
        }
    }
}
