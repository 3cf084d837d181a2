namespace VELKRovav;

/// <summary>Shows the winning lines one after another, on the newer framework.</summary>
public class LineAnimationPlayerV2 : BaseFeaturePlayer;
