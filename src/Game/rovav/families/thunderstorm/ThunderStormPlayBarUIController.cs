namespace VELKRovav;

/// <summary>Names the feature while its respins run.</summary>
public class ThunderStormPlayBarUIController : PlayBarUIController
{
    public override void SwitchReSpin(SpinResult? spinResult)
    {
        base.SwitchReSpin(spinResult);
        SetBottomText("THUNDER STORM FEATURE");
    }
}
