namespace VELKRovav;

/// <summary>Shows nothing.</summary>
public class NullAnimationPlayer : BaseFeaturePlayer;
