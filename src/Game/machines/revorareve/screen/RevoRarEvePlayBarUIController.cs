namespace VELKRovav.revorareve;

/// <summary>Ends the free spins with the machine's own panel.</summary>
public class RevoRarEvePlayBarUIController : PlayBarUIController
{
    public override FreeSpinWinView? SettlementFreeSpin()
    {
        freeWinPanel = Props.Open("freespin_end");
        var view = (FreeSpinWinView)freeWinPanel.Add(RovavClasses.GetDefault()!.GetFreeSpinWinView());
        view.InitFreeSpinWinView(ThemeSession.Instance.TotalWins);
        return view;
    }
}
