/*
 * Fits the mini and minor texts once the base has set them up.
 */
namespace VELKRovav.vozaviru;

public class VozaViruJackpotUIController : JackpotMeterBar
{
    public override void InitJackpotText()
    {
        base.InitJackpotText();
        Fit(mini_text, .5f);
        Fit(minor_text, .5f);
    }
}
