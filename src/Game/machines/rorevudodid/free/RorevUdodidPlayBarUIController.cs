namespace VELKRovav.rorevudodid;

/// <summary>
/// Opens the panels of the free games beside the reels' plane; a super game ends with one of its own.
/// </summary>
public class RorevUdodidPlayBarUIController : PlayBarUIController
{
    public override TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        freeSpinCountPanel = FreeSpinCountPanel?.Instantiate(Props.PanelParent);
        freeSpinCountPanel?.Add<RorevUdodidCountFreespinPanel>();
        return null;
    }

    public override void ShowRetriggerPanelV2(SpinResult result)
    {
        RovavSoundPlayer.Instance?.PlayFreespinStart();
        freeRetriggerPanel = FreeSpinRetriggerPanel?.Instantiate(Props.PanelParent);
        freeRetriggerPanel?.Add<RorevUdodidExtraFreeSpinManager>();
    }

    public override StatementFreeSpin? SettlementFreeSpinV2()
    {
        freeWinPanel = RorevUdodidHelper.Instance is { isSuperFreeSpin: true }
            ? Props.OpenPanel("super_freespin_collect_panel")
            : FreeSpinWinView?.Instantiate(Props.PanelParent);
        return freeWinPanel?.Add<RorevUdodidStatementFreeSpin>();
    }
}
