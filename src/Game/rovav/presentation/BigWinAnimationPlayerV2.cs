namespace VELKRovav;

/// <summary>A big win, the newer way.</summary>
public class BigWinAnimationPlayerV2 : BaseWinPlayer;
