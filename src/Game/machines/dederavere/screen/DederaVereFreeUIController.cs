/*
 * Switches the bottom bar to the average bet when a super game starts, and has the trigger record
 * tidied after each result.
 */
namespace VELKRovav.dederavere;

public class DederaVereFreeUIController : LinkFreeUIController
{
    protected override (string Bar, string Played, string All) Counter =>
        ("freespin_collect", "free_left", "free_count");

    protected override void OnStart()
    {
        base.OnStart();
        if (DederaVereHelper.Instance!.IsSuperFree())
        {
            BottomBarUIControllerV2.Instance?.EnterAveragebet();
        }
    }

    public override void OnSpinResult(SpinResult? result)
    {
        // The base handles the result before the record can be cleared.
        base.OnSpinResult(result);
        DederaVereHelper.Instance!.spinRecord.ClearAfterSuperGame();
    }
}
