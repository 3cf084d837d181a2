/*
 * Plays the jackpot symbols of a spin: IsReady admits a result with enough of them, Play starts
 * PlaySymbols as a loop beside itself, waits for one pass, and for a larger count shows the
 * jackpot and its collect panel. The loop has no end of its own, so the symbols go on animating
 * until Stop.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.zaradevavivere;

/// <summary>Three jackpot symbols or more play; five or more also show the jackpot that they have won.</summary>
public class ZaraDeVavivereJackpotPlayer : ThemeJackpotPlayer
{
    private readonly List<ISymbolAnimation> RapidAnimations = [];

    private static float PassSeconds => Constants.HIT_LINE_PLAYING_TIME + Constants.HIT_LINE_PLAYING_SPACE_TIME;

    /// <summary>The jackpot symbols on the reels.</summary>
    public static IEnumerable<ItemImage> FindSymbols() =>
        RotationController.Instance is { } reels ? reels.FindItemImageList(1).Concat(reels.FindItemImageList(2)) : [];

    /// <summary>
    /// A null result or one of another class fails this pattern too, so the cast in Play can't
    /// fail.
    /// </summary>
    public override bool IsReady() =>
        spinResult is ZaraDeVavivereSpinResult { jackpot_count: >= ZaraDeVavivereSpinResult.LeastCount };

    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        var result = (ZaraDeVavivereSpinResult)spinResult!;
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        StartRoutine(PlaySymbols());
        RovavSoundPlayer.Instance?.Play($"{result.jackpot_count}_rapid");
        yield return Wait.RealSeconds(PassSeconds);
        if (result.jackpot_count >= ZaraDeVavivereJackpotInfo.LeastSymbols)
        {
            yield return JackpotMoment.Show(
                ZaraDeVavivereJackpotInfo.Super(result.jackpot_count), result.jackpot_wins);
            var panel = ZaraDeVavivereHelper.Open("rapid_won").Add<ZaraDeVavivereRapidWon>();
            panel.SetResult(result);
            yield return Wait.While(() => panel != null);
        }
    }

    public override void Stop()
    {
        // Stopping only the animations would not do: PlaySymbols would start them again at its
        // next pass.
        StopAllRoutines();
        RapidAnimations.ForEach(animation => animation.Stop());
        base.Stop();
    }

    private IEnumerator PlaySymbols()
    {
        while (true)
        {
            // The list is emptied so that it holds just the current pass, which is what Stop has
            // to end.
            RapidAnimations.Clear();
            SymbolAnimationBuilder.PlayAll(FindSymbols(), RapidAnimations);
            yield return Wait.RealSeconds(PassSeconds);
        }
    }
}
