using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The server's rules for the first bet.</summary>
public sealed class TotalBetConfig
{
    public enum InitType
    {
        min = 0,
        middle = 1,

        /// <summary>The first bet follows from the player's coins.</summary>
        adaptive = 2,
    }

    public static TotalBetConfig Instance { get; } = new();

    public InitType initType { get; private set; }

    /// <summary>Hours after which the chosen bet is forgotten.</summary>
    public float resetTime { get; private set; } = 72;

    /// <summary>For that many spins the bar may raise the second-highest bet to the highest.</summary>
    public int autoIncrease { get; private set; }

    /// <summary>
    /// What the player played last; 0 for who hasn't since the server keeps it, and null from one that doesn't tell.
    /// </summary>
    public long? LastBet { get; private set; }

    public static void BuildTotalBetConfig(JsonNode? jsonData) => Instance.Read(jsonData);

    private void Read(JsonNode? data)
    {
        if (data is null)
        {
            LumexDebug.LogError("BuildTotalBetConfig jsonData is Null");
            return;
        }
        string? name = JsonUtil.GetString(data, "init");
        if (string.IsNullOrEmpty(name))
        {
            LumexDebug.LogError("BuildTotalBetConfig str_init_type is Null or Empty");
        }
        else
        {
            initType = name switch
            {
                nameof(InitType.min) => InitType.min,
                nameof(InitType.adaptive) => InitType.adaptive,
                _ => InitType.middle,
            };
        }
        resetTime = JsonUtil.GetFloat(data, "reset");
        autoIncrease = JsonUtil.GetInt(data, "auto_increase");
        LastBet = data["last_bet"] is null ? null : JsonUtil.GetLong(data, "last_bet");
    }
}
