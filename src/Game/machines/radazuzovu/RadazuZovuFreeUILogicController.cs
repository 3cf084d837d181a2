namespace VELKRovav.radazuzovu;

/// <summary>The free spins, or the one spin of a picked series. More free spins come without a panel.</summary>
public class RadazuZovuFreeUILogicController : RaraderirUzavFreeUILogicController
{
    /// <summary>A player who comes back to a pick is here for a moment before its panel opens.</summary>
    public override bool IsReadyForSpin() => base.IsReadyForSpin() && Session.FreeSpinCount() > 0;

    public override void ShowRetriggerPanel(SpinResult result) => StartNextSpin();

    /// <summary>Only reached by a pick that was offered again on entry.</summary>
    public override void SwitchFreeScene()
    {
        // Offering it has emptied the total, but the server still pays what the scatters' spin won.
        Session.TotalWins = Session._FreeSpinInfo.GetRecoverTotalWins();
        SpinTotalWinLabel.Instance?.SetLabelCoins(Session.TotalWins);
        BottomBar?.EnterFreeGame();
        base.SwitchFreeScene();
    }
}
