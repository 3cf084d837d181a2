namespace VELKRovav;

/// <summary>Names the feature while its respins run.</summary>
public class VodizeRuzaPlaybarUIController : PlayBarUIController
{
    public override void SwitchReSpin(SpinResult? spinResult)
    {
        SetBottomText("FIRE RESPIN FEATURE");
        base.SwitchReSpin(spinResult);
    }
}
