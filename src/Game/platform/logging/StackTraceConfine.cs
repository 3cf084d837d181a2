using System.Text.Json.Nodes;

/// <summary>How often an error may be told to the log server.</summary>
public static class StackTraceConfine
{
    /// <summary>Per kind and run; 0 tells none.</summary>
    public static int MaxSendTimes { get; private set; }

    /// <summary>Seconds in between.</summary>
    public static float MinOverTime { get; private set; }

    public static void BuildStackTraceConfine(JsonNode? array)
    {
        if (array is not null)
        {
            MaxSendTimes = JsonUtil.GetInt(array, "max_request_count");
            MinOverTime = JsonUtil.GetFloat(array, "min_time");
        }
    }
}
