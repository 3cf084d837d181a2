/*
 * Writes a countdown on the first-purchase offer and carries the rest over from one showing to the
 * next. Settings hold the seconds left, not a moment in time: GetEndTime turns them into an end
 * time on opening, and OnDestroy stores what remains.
 */
using VELKCommon;
using VELKModel;

namespace VELKRovav.Lobby.Promotions;

/// <summary>For players who haven't bought anything yet. Its clock stands still while it is closed.</summary>
public sealed class FirstOneScript : BasePromotionController
{
    private const string LeftTimeKey = "FirstOneScript_left_Time";
    private const long FullSeconds = 120;

    private long endTime;

    protected override string TimeLabel => "time_left_label";

    public static void Build(GameObject popup) => Build<FirstOneScript>(popup, "FirstSpecialOffer");

    public override void InitCurrentPromotion(IReadOnlyList<SaleItem> items)
    {
        // Must precede the base call, which may destroy the popup: OnDestroy saves the rest from
        // endTime.
        endTime = GetEndTime();
        base.InitCurrentPromotion(items);
    }

    protected override void OnUpdate()
    {
        if (left_time is not null)
        {
            left_time.Value = RefreshTime();
        }
    }

    protected override void OnDestroy()
    {
        SaveTimeLeft(endTime - TimeUtils.GetCurrentTimeUnix());
        base.OnDestroy();
    }

    public static long GetEndTime()
    {
        long left = Settings.GetLong(LeftTimeKey);
        // A stored 45 ends 45 seconds from now; nothing stored, or zero and less, starts a full
        // 120.
        if (left <= 0)
        {
            left = FullSeconds;
            SaveTimeLeft(left);
        }
        return TimeUtils.GetCurrentTimeUnix() + left;
    }

    public string RefreshTime()
    {
        long left = endTime - TimeUtils.GetCurrentTimeUnix();
        if (left > 0)
        {
            return Countdown.Format(left);
        }
        // This call still shows zero, and the next counts down from 120 again.
        SaveTimeLeft(FullSeconds);
        endTime = GetEndTime();
        return Countdown.Format(0);
    }

    private static void SaveTimeLeft(long time_left) => Settings.SetLong(LeftTimeKey, time_left);
}
