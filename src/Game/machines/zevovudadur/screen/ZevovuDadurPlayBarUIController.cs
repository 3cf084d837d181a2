/*
 * Opens the popups that begin and end a free game, in a super or an ordinary version, and refuses
 * the retrigger panel for every result.
 */
namespace VELKRovav.zevovudadur;

public class ZevovuDadurPlayBarUIController : PlayBarUIController
{
    public override bool IsShowRetriggerPanel(SpinResult result) => false;

    public override TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        RovavSoundPlayer.Instance?.PlayFreespinStart();
        freeSpinCountPanel =
            ZevovuDadurAssets.CreatePopup(ZevovuDadurHelper.Shared.IsSuperFree() ? "super_free_start" : "free_start");
        freeSpinCountPanel.Add(RovavClasses.GetDefault()!.GetTriggerFreeSpin());
        // The popup is kept in freeSpinCountPanel, and the caller gets null instead of its
        // component.
        return null;
    }

    public override StatementFreeSpin? SettlementFreeSpinV2()
    {
        freeWinPanel =
            ZevovuDadurAssets.CreatePopup(ZevovuDadurFreeUILogicController.IsSuperGame ? "super_free_end" : "free_end");
        return freeWinPanel.Add(RovavClasses.GetDefault()!.GetFreeStatementFreeSpin()) as StatementFreeSpin;
    }
}
