using System.Collections;

namespace VELKRovav;

/// <summary>A small win on the newer framework.</summary>
public class SmallWinAnimationPlayerV22 : SmallWinShow
{
    protected override float MusicVolume => .3f;

    public override float GetSmallWinTime() => 3.6f;

    public override long GetWinCoins() => GetLineOrTotalWins(spinResult!);

    /// <summary>Some results leave the win of their lines out of the total.</summary>
    internal static long GetLineOrTotalWins(SpinResult result) =>
        result is { WinRatio: > 0, TotalWins: 0 } ? result.HitLineWins : result.TotalWins;

    /// <summary>
    /// The next step may be a while in coming, and so may a free spin. After a press, whatever comes does so by itself.
    /// </summary>
    public override IEnumerator Waiting()
    {
        yield return base.Waiting();
        if (stop)
        {
            OpenMachine.BottomBar?.CloseSpin();
        }
        else
        {
            OpenMachine.BottomBar?.OfferSpin(spinResult);
        }
    }

    protected override void Remove(GameObject? part) => part.OrNull()?.DestroyNow();

    protected override void OnDestroy()
    {
        PlayBarUIControllerV2.Instance?.PlayFadeoutBGM(spinResult);
        base.OnDestroy();
    }
}
