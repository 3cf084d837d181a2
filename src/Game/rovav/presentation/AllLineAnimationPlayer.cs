namespace VELKRovav;

/// <summary>Shows all winning lines at once.</summary>
public class AllLineAnimationPlayer : BaseFeaturePlayer;
