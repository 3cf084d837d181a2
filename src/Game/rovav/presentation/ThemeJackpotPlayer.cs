namespace VELKRovav;

/// <summary>Shows a jackpot that the machine paid.</summary>
public class ThemeJackpotPlayer : BaseFeaturePlayer;
