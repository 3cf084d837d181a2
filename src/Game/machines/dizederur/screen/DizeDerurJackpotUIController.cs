/*
 * Lets the base fill the jackpot texts first, then fits the mini text with .45.
 */
namespace VELKRovav.dizederur;

public class DizeDerurJackpotUIController : JackpotMeterBar
{
    public override void InitJackpotText()
    {
        base.InitJackpotText();
        Fit(mini_text, .45f);
    }
}
