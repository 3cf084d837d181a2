/*
 * Fits the big win show to other bars: music drops to .3 instead of silence, and the amount comes
 * from GetLineOrTotalWins.
 */
namespace VELKRovav;

/// <summary>A big, mega or super win on the newer framework.</summary>
public class BigWinAnimationPlayerV22 : BigWinShow
{
    protected override GameObject? TopView => TransformHelper.FindFromRoot(GameObject, "TopView");

    protected override float MusicVolume => .3f;

    public override long GetWinCoins() => SmallWinAnimationPlayerV22.GetLineOrTotalWins(spinResult!);

    protected override Wait WaitAtLeast(float seconds) => Wait.Seconds(seconds);

    protected override void OnDestroy()
    {
        // Runs before the base, which may still bring the music back.
        PlayBarUIControllerV2.Instance?.PlayFadeoutBGM(spinResult);
        base.OnDestroy();
    }
}
