/// <summary>A kind of error: the same text from the same place.</summary>
public sealed class ExceptionInfo(string logname, string trace, string first_time)
{
    public string first_time { get; } = first_time;

    public string logname { get; } = logname;

    public string trace { get; } = trace;

    /// <summary>The number of frames in which it was seen.</summary>
    public int occurTimes { get; set; }

    public int sendTimes { get; set; }

    /// <summary>In seconds of the game's real time.</summary>
    public double lastSentTime { get; set; } = double.NegativeInfinity;
}
