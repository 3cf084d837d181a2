/*
 * Drives the spin button and scene change of the normal game: a press first stops a respin win
 * celebration that is still playing, then spins. Enabling it sets up the normal background.
 */
using System.Collections;

namespace VELKRovav.dizederur;

public class DizeDerurNormalUIController : TransitionNormalUILogicController
{
    public override void SpinOnClick()
    {
        DizeDerurRespinSettlementBigWinPlayer.Instance?.Stop();
        base.SpinOnClick();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        DizeDerur.Instance?.InitNormalBackground();
    }

    protected override IEnumerator PlayTransition() => DizeDerur.PlayFreeSwitchScene();
}
