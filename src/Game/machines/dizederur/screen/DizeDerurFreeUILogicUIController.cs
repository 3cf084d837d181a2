/*
 * Drives the spin button and scene change of the free game: a press first stops a respin win
 * celebration that is still playing, then spins. Enabling it removes the normal background
 * animation.
 */
using System.Collections;

namespace VELKRovav.dizederur;

public class DizeDerurFreeUILogicUIController : TransitionFreeUILogicController
{
    protected override float StartDelay => .64f;

    public override void SpinOnClick()
    {
        DizeDerurRespinSettlementBigWinPlayer.Instance?.Stop();
        base.SpinOnClick();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        DizeDerur.Instance?.DestroyNormalBgAni();
    }

    protected override IEnumerator PlayTransition() => DizeDerur.PlayFreeSwitchScene();
}
