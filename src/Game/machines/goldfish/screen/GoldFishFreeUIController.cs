namespace VELKRovav.goldfish;

/// <summary>The free game. A super one has gold shells with fewer slots, and is played at the average bet.</summary>
public class GoldFishFreeUIController : CountingFreeUIController
{
    protected override (string Bar, string Played, string All) Counter => ("free_spin_times", "left", "count");

    private static GoldFishHelper Helper => GoldFishHelper.Instance!;

    protected override void OnStart()
    {
        base.OnStart();
        bool isSuper = Helper.spinRecord.IsSuperFreeSpin();
        if (isSuper)
        {
            BottomBarUIControllerV2.Instance?.EnterAveragebet();
        }
        GameObject.Find("super_sign")?.Active = isSuper;
        Helper.InitPanel(GameObject, isSuper);
    }

    public override void OnSpinResult(SpinResult? result)
    {
        base.OnSpinResult(result);
        Helper.spinRecord.ClearAfterSuperGame();
    }
}
