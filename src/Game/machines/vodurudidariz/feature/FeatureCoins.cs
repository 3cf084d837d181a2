using System.Numerics;
using Rovav.Engine;

namespace VELKRovav.vodurudidariz;

/// <summary>How the prizes of the bonus reels and of the wheel get into the total on the bottom bar.</summary>
internal static class FeatureCoins
{
    private const string Flash = "rovav__themebase__prefabs__respin_collect_feedback_h";
    private const float FlightSeconds = .5f;
    private const float FlashSeconds = .167f;
    private const int AboveBars = 16;

    /// <summary>A ball of light carries the coins to the total, which then counts up.</summary>
    public static void Fly(long coins, GameObject from)
    {
        if (SpinTotalWinLabel.Instance is not { } total
            || VodurudIdarizThemeHelper.Instance!.AddParticle("guangqiu", from.Parent) is not { } ball)
        {
            return;
        }
        var (start, end) = (from.WorldPosition, total.GameObject.WorldPosition);
        ball.WorldPosition = start;
        UGUIOrder.AddUGUIOrder(ball).SetOrder(AboveBars);
        var flight = Tween.Value(
            ball, 0, 1, FlightSeconds, share => ball.WorldPosition = Vector2.Lerp(start, end, share));
        flight.OnDone(() =>
        {
            total.AddCoins(coins, FlightSeconds, 0);
            PlayCollectFeedback(total.GameObject);
            ball.Destroy();
        });
    }

    /// <summary>The spin's win holds the feature's, so the total must lose that before the win is counted.</summary>
    public static void TakeBack(SpinResult? result)
    {
        if (result is VodurudIdarizSpinResult { HasReelFeature: true } spin && SpinTotalWinLabel.Instance is { } total)
        {
            total.SetLabelCoins(total.TotalWins - spin.GetReelFeatureWins());
        }
    }

    private static void PlayCollectFeedback(GameObject label)
    {
        RovavSoundPlayer.Instance?.Play("respin_feedback", label);
        if (RovavResourcesLoader.GetGameObject(Flash) is not { } template)
        {
            return;
        }
        var flash = template.Instantiate(label);
        flash.SetParent(label.Parent, keepWorldPlace: true);
        var group = flash.GetOrAdd<CanvasGroup>();
        group.Alpha = 0;
        group.FadeTo(1, FlashSeconds).OnDone(() => group.FadeTo(0, 2 * FlashSeconds).OnDone(flash.Destroy));
    }
}
