using Rovav.Engine;

namespace VELKRovav.revorareve;

/// <summary>Counts the free spins, and ends them with the machine's own panel.</summary>
public class RevoRarEvePlayBarUIController : PlayBarUIController
{
    public override void OnRotationStart() => ShowFreeSpins(ThemeSession.Instance.FreeSpinLeft() - 1);

    public override void RefreshFreeTimeText() => ShowFreeSpins(ThemeSession.Instance.FreeSpinLeft());

    public override FreeSpinWinView? SettlementFreeSpin()
    {
        freeWinPanel = Props.Open("freespin_end");
        var view = (FreeSpinWinView)freeWinPanel.Add(RovavClasses.GetDefault()!.GetFreeSpinWinView());
        view.InitFreeSpinWinView(ThemeSession.Instance.TotalWins);
        return view;
    }

    private void ShowFreeSpins(int left)
    {
        var session = ThemeSession.Instance;
        if (session.IsFreeSpin() && basePanel?.Find("free_counter") is { } counter)
        {
            counter.Find("played")!.Get<Text>()!.Value = $"{session.FreeSpinCount() - left}";
            counter.Find("all")!.Get<Text>()!.Value = $"{session.FreeSpinCount()}";
        }
    }
}
