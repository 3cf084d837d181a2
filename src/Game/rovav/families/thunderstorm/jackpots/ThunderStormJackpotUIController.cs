/*
 * Fades the jackpot meters out while the player marks cells and back in once the marking ends, and
 * resets the meters of the jackpots that a series has won.
 */
namespace VELKRovav;

/// <summary>The three jackpots, which make way for the panels of a series.</summary>
public class ThunderStormJackpotUIController : JackpotMeterBar
{
    private const int FramesPerStep = 6;

    /// <summary>
    /// Null when the shared instance is of another class, so callers have to allow for that.
    /// </summary>
    public static ThunderStormJackpotUIController? Current => instance as ThunderStormJackpotUIController;

    public void RefreshJackpotBarOnHit(ThunderStormSpinResult? spinResult) =>
        spinResult?.SeriesJackpots.ForEach(win => ResetJackpot(win.jackpotType));

    public void FadeOut() => Painter.FadeOut(this, 0, includeInactive: true);

    public void FadeIn() => Painter.FadeTo(this, 1, 0, includeInactive: true);

    protected override bool IsRefreshDue(int steps) => steps >= FramesPerStep;
}
