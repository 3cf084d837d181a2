namespace VELKRovav;

/// <summary>A small win, the newer way.</summary>
public class SmallWinAnimationPlayerV2 : BaseWinPlayer;
