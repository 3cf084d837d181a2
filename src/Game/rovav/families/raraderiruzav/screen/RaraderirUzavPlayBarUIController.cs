namespace VELKRovav;

/// <summary>Counts the free spins on a plate above the reels.</summary>
public class RaraderirUzavPlayBarUIController : PlayBarUIController
{
    public override void SwitchReSpin(SpinResult? spinResult)
    {
        SetBottomText("THUNDER RESPIN FEATURE");
        base.SwitchReSpin(spinResult);
    }

    public override void RefreshFreeTimeText() => RaraderirUzavHelper.Instance?.RefreshFreeTimeText();
}
