using System.Globalization;
using VELKRovav;

/// <summary>Writes the quest's amounts and times.</summary>
public static class QuestText
{
    private const int Day = 86_400;
    private const int Hour = 3600;

    /// <summary>Such as 1.25M, and nothing for 0.</summary>
    public static string Short(long amount) => Painter.FormatDigit((ulong)Math.Max(0, amount), false);

    public static string Price(float dollar) => "$" + dollar.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Days while there is more than one, then a clock that leaves out the hours when there are none.
    /// </summary>
    /// <param name="days">The words after the number of days.</param>
    public static string TimeLeft(long seconds, string days) => seconds switch
    {
        > Day => $"{(seconds + Day - 1) / Day} {days}",
        >= Hour => Countdown.Format(seconds),
        _ => Countdown.Format(seconds)["00:".Length..],
    };

    /// <summary>The count and the target while they are short, and else the percentage.</summary>
    public static string Progress(Quest quest) =>
        string.Create(CultureInfo.InvariantCulture, $"{quest.Cur_Count}/{quest.Count}") is { Length: <= 5 } counts
            ? counts
            : TextFormat.Percent(quest.Progress);
}
