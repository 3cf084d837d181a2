namespace VELKRovav;

/// <summary>A big win on the newer framework.</summary>
public class BigWinAnimationPlayerV22 : BaseWinPlayer;
