namespace VELKRovav;

/// <summary>Where a machine of the newer framework stands.</summary>
public class ThemeState
{
    public GameType themeScene { get; set; }

    /// <summary>What the reels show when the game opens.</summary>
    public SpinResult? spinResult { get; set; }

    public ThemeRespinState? themeRespinState { get; set; }
}
