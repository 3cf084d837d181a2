namespace VELKRovav;

/// <summary>A huge win.</summary>
public class HugeWinAnimationPlayer : BaseWinPlayer;
