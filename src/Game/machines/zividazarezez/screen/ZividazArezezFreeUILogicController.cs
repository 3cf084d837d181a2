using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>The free game, ordinary or super. It turns the dial when it begins, and ends in a wall of fire.</summary>
public class ZividazArezezFreeUILogicController : TransitionFreeUILogicController
{
    public bool isSuperFree { get; private set; }

    protected override float StartDelay => .1f;

    private static ZividazArezezHelper Helper => ZividazArezezHelper.Instance!;

    public override void Init()
    {
        base.Init();
        ZividazArezezSuperBonusController.Instance?.UpdateProcess(.5f);
    }

    public override void OnSpinResult(SpinResult? result)
    {
        base.OnSpinResult(result);
        if (result is not null)
        {
            Helper.spinRecord.ClearAfterSuperGame();
        }
    }

    public override void SwitchNormalScene()
    {
        // A resumed game has no triggering spin to show again, so its last symbols stay on the reels.
        if (Session.HitFreeSpinResult is null)
        {
            Helper.jackpot_item_animation.ForEach(animation => animation.Stop());
        }
        base.SwitchNormalScene();
    }

    protected override void OnEnable()
    {
        isSuperFree = Helper.IsSuperFree();
        base.OnEnable();
    }

    protected override IEnumerator PlayTransition() => ZividazArezezHelper.PlaySwitchScene();
}
