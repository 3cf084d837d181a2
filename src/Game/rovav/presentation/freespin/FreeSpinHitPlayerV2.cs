namespace VELKRovav;

/// <summary>The scatters that won free spins play, on the newer framework.</summary>
public class FreeSpinHitPlayerV2 : FreeSpinHitStep
{
    protected override ReelController? Reels => ThemeControllerV2.Instance?.rotationController.OrNull();
}
