using System.Collections;
using System.Numerics;

namespace VELKRovav.vodurudidariz;

/// <summary>How the prizes of the bonus reels and of the wheel get into the total on the bottom bar.</summary>
internal static class FeatureCoins
{
    private const float FlightSeconds = .5f;
    private const int AboveBars = 16;

    /// <summary>A ball of light carries the coins to the total, which then counts up.</summary>
    public static IEnumerator Pay(WheelShotsData shot, GameObject from)
    {
        if (shot.Jackpot is { } tier)
        {
            yield return JackpotMoment.Show(tier, shot.reward);
        }
        if (SpinTotalWinLabel.Instance is not { } total
            || VodurudIdarizThemeHelper.Instance!.AddParticle("guangqiu", from.Parent) is not { } ball)
        {
            yield break;
        }
        var (start, end) = (from.WorldPosition, total.GameObject.WorldPosition);
        ball.WorldPosition = start;
        UGUIOrder.AddUGUIOrder(ball).SetOrder(AboveBars);
        var flight = Tween.Value(
            ball, 0, 1, FlightSeconds, share => ball.WorldPosition = Vector2.Lerp(start, end, share));
        flight.OnDone(() =>
        {
            total.AddCoins(shot.reward, FlightSeconds, 0);
            PlayCollectFeedback(total.GameObject);
            ball.Destroy();
        });
    }

    /// <summary>What the feature has put into the total of the spin's win.</summary>
    public static long GetCounted(SpinResult? result) =>
        result is VodurudIdarizSpinResult { HasReelFeature: true } spin ? spin.GetReelFeatureWins() : 0;

    /// <summary>The spin's win holds the feature's, so the total must lose that before the win is counted.</summary>
    public static void TakeBack(SpinResult? result)
    {
        if (GetCounted(result) is not 0 and var coins && SpinTotalWinLabel.Instance is { } total)
        {
            total.SetLabelCoins(total.TotalWins - coins);
        }
    }

    private static void PlayCollectFeedback(GameObject label)
    {
        RovavSoundPlayer.Instance?.Play("respin_feedback", label);
        CollectFlash.Play(label);
    }
}
