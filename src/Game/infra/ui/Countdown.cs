using VELKCommon;

namespace VELKRovav;

/// <summary>Lets a label count down to a time. It writes the text only when the second changes.</summary>
public sealed class Countdown : Component
{
    private Func<long> _end = () => 0;
    private Func<long, string> _format = Format;
    private long? _shown;

    /// <summary>
    /// Hours, minutes and seconds, such as 01:02:05. Hours don't wrap, and what is over reads 00:00:00.
    /// </summary>
    public static string Format(long seconds)
    {
        long left = Math.Max(0, seconds);
        return $"{left / 3600:00}:{left / 60 % 60:00}:{left % 60:00}";
    }

    /// <param name="end">Unix seconds. It is asked every frame, so it may move.</param>
    /// <param name="format">Gets the seconds left, which are negative after the end.</param>
    public static void Show(Text label, Func<long> end, Func<long, string>? format = null)
    {
        var countdown = label.GameObject.GetOrAdd<Countdown>();
        (countdown._end, countdown._format, countdown._shown) = (end, format ?? Format, null);
        countdown.OnUpdate();
    }

    protected override void OnUpdate()
    {
        long left = _end() - TimeUtils.GetCurrentTimeUnix();
        if (left != _shown)
        {
            _shown = left;
            Get<Text>()!.Value = _format(left);
        }
    }
}
