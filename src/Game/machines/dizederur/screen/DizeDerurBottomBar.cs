/*
 * Hands the enabling of the stop button to the base bar only while the session is outside a
 * respin.
 */
namespace VELKRovav.dizederur;

public class DizeDerurBottomBar : BottomBarUIController
{
    /// <summary>Respins can't be stopped early.</summary>
    public override void StopBtnEnable(SpinResult? result)
    {
        if (!Session.IsInRespin())
        {
            base.StopBtnEnable(result);
        }
    }
}
