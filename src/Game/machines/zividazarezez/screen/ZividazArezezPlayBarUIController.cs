/*
 * Chooses the panels around a free game: the first trigger leads through a scene switch to the
 * pick, while a retrigger goes to the base class's panel. The closing panel takes its template
 * from whether the game is super.
 */
using System.Collections;
using static VELKRovav.zividazarezez.ZividazArezezAssets;

namespace VELKRovav.zividazarezez;

/// <summary>Opens the pick before a free game, and the right panel after it.</summary>
public class ZividazArezezPlayBarUIController : PlayBarUIController
{
    public override void ShowFreeTriggerPanel(SpinResult result)
    {
        if (ThemeSession.Instance.RetriggerCount() < 1)
        {
            StartRoutine(ShowChoosePanel((ZividazArezezSpinResult)result));
        }
        else
        {
            base.ShowFreeTriggerPanel(result);
        }
    }

    public override StatementFreeSpin? SettlementFreeSpinV2()
    {
        freeWinPanel = Create(ZividazArezezHelper.IsInSuperGame ? "super_statement_free" : "statement_free", Stage);
        // The class comes from the machine's table; one that isn't a StatementFreeSpin gives null
        // here.
        return freeWinPanel.Add(RovavClasses.GetDefault()!.GetFreeStatementFreeSpin()) as StatementFreeSpin;
    }

    private static IEnumerator ShowChoosePanel(ZividazArezezSpinResult result)
    {
        // The pick is created only after the switch has run and a further pause.
        yield return ZividazArezezHelper.PlaySwitchScene();
        yield return Wait.Seconds(.6f);
        Create(ZividazArezezChooseFreeSpinPanel.Template, Stage)
            .Add<ZividazArezezChooseFreeSpinPanel>()
            .SetChooseInfo(result.choose_info);
    }
}
