namespace VELKRovav;

/// <summary>A small win on the newer framework.</summary>
public class SmallWinAnimationPlayerV22 : BaseWinPlayer;
