/*
 * Shows the jackpot meters and fits the two smallest ones' texts after the base has set them up.
 */
namespace VELKRovav.vazovevudizur;

public class VazovevuDizurJackpotUIController : JackpotMeterBar
{
    public static VazovevuDizurJackpotUIController? Instance => instance as VazovevuDizurJackpotUIController;

    public override void InitJackpotText()
    {
        base.InitJackpotText();
        Fit(mini_text, .75f);
        Fit(minor_text, .85f);
    }
}
