namespace VELKRovav;

/// <summary>A mega win.</summary>
public class MegaWinAnimationPlayer : BaseWinPlayer;
