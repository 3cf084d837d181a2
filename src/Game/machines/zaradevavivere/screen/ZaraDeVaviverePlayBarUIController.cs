/*
 * Picks each panel by the kind of free game, adds the component that runs it, and keeps the panel
 * in the inherited fields.
 */
namespace VELKRovav.zaradevavivere;

/// <summary>Opens the machine's own panels for the free game and for the super game.</summary>
public class ZaraDeVaviverePlayBarUIController : PlayBarUIController
{
    public override TriggerFreeSpinCount ShowTriggerFreeSpinCount(int freeCount)
    {
        RovavSoundPlayer.Instance?.PlayFreespinStart();
        freeSpinCountPanel =
            ZaraDeVavivereHelper.Open(ZaraDeVavivereHelper.Instance!.IsSuperFree() ? "free_super" : "trigger_free");
        var panel = freeSpinCountPanel.Add<ZaraDeVavivereTriggerFree>();
        panel.SetFreeSpinCount(freeCount);
        return panel;
    }

    public override TriggerFreeSpinCount? ShowRetriggerPanel(SpinResult result)
    {
        // The same panel serves both kinds of game. Null is returned because its component is an
        // ExtraFreeSpinManager, and no TriggerFreeSpinCount is made.
        freeSpinCountPanel = ZaraDeVavivereHelper.Open("retrigger");
        freeSpinCountPanel.Add<ExtraFreeSpinManager>();
        return null;
    }

    public override FreeSpinWinView SettlementFreeSpin()
    {
        freeWinPanel =
            ZaraDeVavivereHelper.Open(ZaraDeVavivereHelper.IsInSuperGame ? "free_super_collect" : "collect_free");
        var view = freeWinPanel.Add<ZaraDeVavivereFreeSpinWinView>();
        // Shows the session's total wins, so these have to be complete before the panel opens.
        view.InitFreeSpinWinView(ThemeSession.Instance.TotalWins);
        return view;
    }
}
