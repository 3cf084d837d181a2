/*
 * Polls GetLeft on each update and redraws its label only when the value has changed. Below 1 it
 * fades out, destroys itself and tells its manager, which drops it from the turn.
 */
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>An active booster on the board, with its count or its time. It tells when the booster is spent.</summary>
public sealed class PowerIcon : Component
{
    private const float FadeSeconds = .5f;
    private const float LeaveSeconds = 1;

    /// <summary>
    /// Null until the first update, so the first value is drawn whatever it is.
    /// </summary>
    private long? _shown;

    public event Action<PowerIcon>? event_invalid;

    public PowerItemType itemType { get; set; }

    public void Show() => Painter.FadeTo(GameObject, 1, FadeSeconds);

    public void Hide() => Painter.FadeOut(GameObject, FadeSeconds);

    protected override void OnCreate() => Painter.FadeOut(GameObject, 0);

    protected override void OnUpdate()
    {
        long left = BingoPowerData.GetInstance().GetLeft(itemType);
        if (left == _shown)
        {
            return;
        }
        _shown = left;
        GameObject.SetText("label", itemType == PowerItemType.Power_ball ? $"{left}" : Countdown.Format(left));
        if (left < 1)
        {
            // Stops the updates during the fading second, so the end is reported only once.
            Enabled = false;
            Painter.FadeOut(GameObject, LeaveSeconds);
            GameObject.Destroy(LeaveSeconds);
            event_invalid?.Invoke(this);
        }
    }
}
