/*
 * Redraws the bingo board and shows the super-game bar with fresh progress whenever this screen is
 * enabled, lets the board's bingo resume once the screen starts, and chooses the scene change by
 * whether a super game is on.
 */
using System.Collections;

namespace VELKRovav.zevovudadur;

public class ZevovuDadurNormalUILogicController : TransitionNormalUILogicController
{
    protected override void OnEnable()
    {
        base.OnEnable();
        ZevovuDadurBingoPanelController.Instance?.SwitchBingoPanelData();
        ZevovuDadurSuperFreeBarController.Instance?.GameObject.Active = true;
        ZevovuDadurSuperFreeBarController.Instance?.UpdateProgress();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ZevovuDadurBingoPanelController.Instance?.Bingo.Resume();
    }

    protected override IEnumerator PlayTransition() =>
        ZevovuDadurHelper.SwitchScene(ZevovuDadurHelper.Shared.IsSuperFree());
}
