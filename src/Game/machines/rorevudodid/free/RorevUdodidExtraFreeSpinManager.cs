namespace VELKRovav.rorevudodid;

public class RorevUdodidExtraFreeSpinManager : ExtraFreeSpinManager
{
    public override void Init()
    {
        base.Init();
        // The panel doesn't cover the cabinet, so the reels would stand bare without it.
        playPlane?.Active = true;
    }

    public override void InitPopupupEffect()
    {
        base.InitPopupupEffect();
        SetLabelText("times", $"+{Session.SpinResult?.FreeSpinCount}");
    }
}
