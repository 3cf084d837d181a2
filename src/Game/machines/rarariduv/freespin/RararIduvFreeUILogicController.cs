using System.Collections;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

public class RararIduvFreeUILogicController : SceneThemeFreeUILogicController
{
    private const float FlightSeconds = .3f;

    private static RararIduvHelper Helper => RararIduvHelper.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Helper.SetLogoState(false);
        Helper.RefreshFreeTimes(enterFree: true);
    }

    public override IEnumerator ActionChain()
    {
        SetActionState(false);
        var panel = Scenes.FindComponent<FreeSpinPanelManager>();
        yield return Wait.While(() => panel != null);
        yield return base.ActionChain();
    }

    public override void OnResultAnimationFinished(SpinResult? result) => StartRoutine(PlayRetriggerAni(result));

    public override IEnumerator SettlementFreeSpinVovaPombar()
    {
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinPanel);
        var panel = RararIduvPlayBarUIController.Instance!.FreeSpinEnd();
        yield return Wait.While(() => panel != null && !panel.isEnd);
        AnimationChain.GetInstance()?.ResetAnimationState();
        StartRoutine(CheckChooseRetrigger());
    }

    /// <summary>This machine has no free games to choose from, so the base game always follows.</summary>
    public override IEnumerator CheckChooseRetrigger()
    {
        SetActionState(false);
        yield return Helper.FreeTransition();
        SwitchNormalScene();
    }

    public override void SwitchNormalScene()
    {
        // The base game's own reels still show what won the free game, and these must not be drawn anew with it.
        Session.HitFreeSpinResult = null;
        base.SwitchNormalScene();
    }

    /// <summary>The badge of a giant scatter flies into the count of spins.</summary>
    private IEnumerator PlayRetriggerAni(SpinResult? result)
    {
        if (result?.HasFreeSpin() == true
            && RotationController.Instance?.FindItemImageList(GiantScatterId) is [var scatter, ..]
            && scatter.Image.GameObject.FindChild(RararIduvClassicRotationUnit.ExtraSpins) is { } badge)
        {
            var count = Helper.free_panel.Part("all_times");
            badge.MovedUnder(Helper.TopView).ScaleTo(.2f, FlightSeconds);
            badge.MoveWorldTo(count.WorldPosition, FlightSeconds).OnDone(() =>
            {
                badge.Destroy();
                count.AddEffect("spin_chongzhi_zhadian");
            });
            yield return Wait.Seconds(FlightSeconds);
        }
        base.OnResultAnimationFinished(result);
    }
}
