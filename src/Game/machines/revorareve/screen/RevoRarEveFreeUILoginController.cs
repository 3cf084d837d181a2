using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>The free game. More free spins are announced by their sound and the counter, without a panel.</summary>
public class RevoRarEveFreeUILoginController : FreeUILogicController
{
    public override void ShowRetriggerPanel(SpinResult result) => StartNextSpin();

    /// <summary>A player who comes back to an open choice keeps what the spin that won it has paid.</summary>
    public override IEnumerator CheckChooseRetrigger()
    {
        if (Session.RetriggerCount() < 1)
        {
            yield return base.CheckChooseRetrigger();
            yield break;
        }
        long won = Session._FreeSpinInfo.GetRecoverTotalWins();
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinHit);
        yield return base.CheckChooseRetrigger();
        Session.UpdateTotalWins(won);
        SpinTotalWinLabel.Instance?.SetLabelCoins(won);
    }

    /// <summary>The wheel has been turned within the free game, so its prize isn't on the bar yet.</summary>
    public override void SwitchFreeScene()
    {
        SpinTotalWinLabel.Instance?.SetLabelCoins(Session.TotalWins);
        base.SwitchFreeScene();
    }
}
