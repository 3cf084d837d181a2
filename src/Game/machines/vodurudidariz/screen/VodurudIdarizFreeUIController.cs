namespace VELKRovav.vodurudidariz;

/// <summary>
/// The free game. A super game says that it pays at the average bet, and the last one ends the cycle.
/// </summary>
public class VodurudIdarizFreeUIController : CountingFreeUIController
{
    private static VodurudIdarizThemeHelper Helper => VodurudIdarizThemeHelper.Instance!;

    protected override void OnStart()
    {
        base.OnStart();
        if (Helper.IsSuperFree())
        {
            BottomBarUIControllerV2.Instance?.EnterAveragebet();
        }
    }

    public override void OnSpinResult(SpinResult? result)
    {
        base.OnSpinResult(result);
        Helper.spinRecord.ClearAfterSuperGame();
    }
}
