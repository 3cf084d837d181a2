/*
 * Fills the free spin panels of the play bar with the components that RovavClasses names, and
 * leaves out the panel for retriggers.
 */
namespace VELKRovav.zovarededuruzeruri;

public class ZovarededUruzeruriPlayBarUIController : PlayBarUIController
{
    public override void Init()
    {
        base.Init();
        ZovarededUruzeruriThemeController.Instance?.Check();
    }

    public override TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        freeSpinCountPanel = Open(FreeSpinCountPanel);
        // Null when the panel has no template, or when the configured type isn't a
        // TriggerFreeSpinCount.
        return freeSpinCountPanel?.Add(RovavClasses.GetDefault()!.GetTriggerFreeSpin()) as TriggerFreeSpinCount;
    }

    public override StatementFreeSpin? SettlementFreeSpinV2()
    {
        freeWinPanel = Open(FreeSpinWinView);
        return freeWinPanel?.Add(RovavClasses.GetDefault()!.GetFreeStatementFreeSpin()) as StatementFreeSpin;
    }

    /// <summary>More free spins only play their scatters.</summary>
    public override bool IsShowRetriggerPanel(SpinResult result) => false;

    /// <summary>
    /// Places the panel beside basePanel, under the same parent.
    /// </summary>
    private GameObject? Open(Template? panel) => panel?.Instantiate(basePanel?.Parent);
}
