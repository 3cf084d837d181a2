namespace VELKRovav;

/// <summary>The scatters that won free spins play.</summary>
public class FreeSpinHitPlayer : BaseFeaturePlayer;
