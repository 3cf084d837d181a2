namespace VELKRovav.rorevudodid;

/// <summary>The map stays shut from the start of a spin until all of it has been shown.</summary>
public class RorevUdodidThemeController : ThemeController
{
    public override void StartSpin()
    {
        base.StartSpin();
        RorevUdodidHelper.Instance?.CloseMap();
        RorevUdodidHelper.Instance?.SetOpenMapBtnState(false);
    }

    public override void OnRotationStoped(SpinResult? result)
    {
        // After a failed spin no chain runs that would give the button back.
        if (result is null)
        {
            RorevUdodidHelper.Instance?.SetOpenMapBtnState(true);
        }
        base.OnRotationStoped(result);
    }
}
