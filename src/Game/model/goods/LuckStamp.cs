using System.Text.Json.Nodes;
using VELKCommon;

namespace VELKMod;

/// <summary>The shop's stamp card.</summary>
public sealed class LuckStamp
{
    private const double Life = 7 * 86_400;

    public LuckStamp(JsonNode? data) => UpdataLuckStamp(data);

    public int count { get; private set; }

    public long stamp_coins { get; private set; }

    /// <summary>Unix seconds. A float would be off by up to a minute.</summary>
    public double end_seconds { get; private set; }

    public int is_stamp_ready { get; private set; }

    /// <summary>
    /// Its coins are the player's now; a later reply without a stamp card must not credit them again.
    /// </summary>
    public void SetCredited() => is_stamp_ready = 0;

    /// <summary>A full card was paid; the server has begun the next.</summary>
    public void Clear() => (count, stamp_coins, is_stamp_ready) = (0, 0, 0);

    /// <summary>The time is over: an empty card for the next week.</summary>
    public void Renew()
    {
        Clear();
        end_seconds = TimeUtils.GetCurrentTimeUnix() + Life;
    }

    public void UpdataLuckStamp(JsonNode? data)
    {
        count = JsonUtil.GetInt(data, "stamp_count");
        stamp_coins = JsonUtil.GetLong(data, "stamp_coins");
        end_seconds = JsonUtil.GetDouble(data, "left_seconds") + TimeUtils.GetCurrentTimeUnix();
        is_stamp_ready = JsonUtil.GetInt(data, "is_stamp_ready");
    }
}
