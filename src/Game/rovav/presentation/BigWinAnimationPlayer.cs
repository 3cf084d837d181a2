namespace VELKRovav;

/// <summary>A big win.</summary>
public class BigWinAnimationPlayer : BaseWinPlayer;
