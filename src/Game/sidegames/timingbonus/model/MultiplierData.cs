using System.Text.Json.Nodes;
using VELKCommon;
using VELKModel;

/// <summary>The bonus multiplier that grows while the player spins, and ends.</summary>
public sealed class MultiplierData
{
    private static readonly MultiplierData _instance = new();

    /// <summary>From 1 to 50, once known.</summary>
    public float multiplier { get; private set; }

    /// <summary>Unix seconds; 0 when it has ended.</summary>
    public long end_second { get; private set; }

    public long total_second { get; private set; }

    public string reset_days { get; private set; } = "";

    public static MultiplierData GetInstance() => _instance;

    public void UpdateData(JsonNode obj)
    {
        multiplier = Math.Clamp(JsonUtil.GetFloat(obj, "multiplier"), 1, 50);
        long left = JsonUtil.GetLong(obj, "left_seconds");
        end_second = left >= 1 ? TimeUtils.GetCurrentTimeUnix() + left : 0;
        total_second = JsonUtil.GetLong(obj, "total_seconds");
        reset_days = JsonUtil.GetString(obj, "reset_days", reset_days);
        UserData.user.UpdateMultiplier(multiplier);
    }

    /// <summary>Falls back to 1 and begins the next period, if the present one is over.</summary>
    public void ResetIfEnded()
    {
        if (end_second > TimeUtils.GetCurrentTimeUnix())
        {
            return;
        }
        ResetEndSeconds();
        multiplier = 1;
        // Without periods, the multiplier of the player's profile has no end.
        if (total_second > 0)
        {
            UserData.user.UpdateMultiplier(multiplier);
        }
    }

    public void ResetEndSeconds()
    {
        long now = TimeUtils.GetCurrentTimeUnix();
        end_second = end_second > now ? end_second : now + total_second;
    }
}
