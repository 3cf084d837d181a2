namespace VELKRovav.vuvadidorud;

/// <summary>A bar whose long amounts are written smaller.</summary>
public class VuvadidOrudJackpotUIController : JackpotMeterBar
{
    public override void InitJackpotBarValue()
    {
        base.InitJackpotBarValue();
        Fit(grand_text, 1, 17);
        Fit(major_text, 1, 15);
        Fit(minor_text, 1, 14);
        Fit(mini_text, 1, 13);
    }
}
