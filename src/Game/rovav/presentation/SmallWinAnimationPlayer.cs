namespace VELKRovav;

/// <summary>A small win.</summary>
public class SmallWinAnimationPlayer : BaseWinPlayer;
