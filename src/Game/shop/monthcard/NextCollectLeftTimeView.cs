using System.Globalization;
using VELKCommon;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Shop;

/// <summary>Counts down to the server's midnight, when the month card pays again.</summary>
public sealed class NextCollectLeftTimeView : Component
{
    private const int SecondsPerDay = 86_400;

    /// <summary>The next midnight, in Unix seconds of this computer's clock.</summary>
    private long _midnight;

    /// <param name="serverTime">Ends in hours, minutes and seconds. Any other text counts as the start of a
    /// day.</param>
    public static int GetSecondsToMidnight(string? serverTime) =>
        serverTime?.IndexOf(':') is int colon and >= 2 && serverTime.Length >= colon + 6
        && TimeOnly.TryParseExact(serverTime.AsSpan(colon - 2, 8), "HH:mm:ss", CultureInfo.InvariantCulture,
            DateTimeStyles.None, out var time)
            ? SecondsPerDay - (int)time.ToTimeSpan().TotalSeconds
            : SecondsPerDay;

    protected override void OnEnable()
    {
        // The profile that told the server's time may be hours or days old.
        long now = TimeUtils.GetCurrentTimeUnix();
        _midnight = UserData.user.ServerTimeReceived + GetSecondsToMidnight(UserData.user.Server_Time);
        while (_midnight <= now)
        {
            _midnight += SecondsPerDay;
        }
        Countdown.Show(GameObject.Part<Text>("time_value"), () => _midnight,
            left => "NEW BONUS IN " + Countdown.Format(left));
    }

    protected override void OnUpdate()
    {
        if (TimeUtils.GetCurrentTimeUnix() >= _midnight)
        {
            GameObject.GetInParents<VipMonthCardView>()!.ShowCollectMonthCard();
        }
    }
}
