/*
 * Stores each result, null included, through DizeDerur's SetRespinHitResult before the shared
 * handling starts.
 */
namespace VELKRovav.dizederur;

public class DizeDerurController : HoldThemeController
{
    public override void OnSpinResult(SpinResult? result)
    {
        DizeDerur.Instance?.SetRespinHitResult(result);
        base.OnSpinResult(result);
    }
}
