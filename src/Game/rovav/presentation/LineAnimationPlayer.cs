namespace VELKRovav;

/// <summary>Shows the winning lines one after another.</summary>
public class LineAnimationPlayer : BaseFeaturePlayer;
