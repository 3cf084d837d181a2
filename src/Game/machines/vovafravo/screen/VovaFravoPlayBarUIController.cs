/*
 * Hands the telling of free spins to free_times_bar: the retrigger panel and the base steps on
 * entering are switched off, and a refresh goes to the bar.
 */
namespace VELKRovav.vovafravo;

/// <summary>The machine's own count bar tells the free spins, also those that are won again.</summary>
public class VovaFravoPlayBarUIController : PlayBarUIController
{
    public override bool IsShowRetriggerPanel(SpinResult result) => false;

    public override void EnterFreeGame()
    {
    }

    public override void RefreshFreeTimeText() => VovaFravoHelper.Instance?.free_times_bar.RefreshFreeTimes();

    public override TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        // One silver scatter is enough for the double panel; 0, or another type of result, gives
        // the single one.
        bool addsStatesmen = ThemeSession.Instance.SpinResult is VovaFravoSpinResult { silver_scatter_count: > 0 };
        freeSpinCountPanel = VovaFravoAssets.Create(addsStatesmen ? "trigger_free_double" : "trigger_free_single");
        freeSpinCountPanel?.Add(RovavClasses.GetDefault()!.GetTriggerFreeSpin());
        return null;
    }
}
