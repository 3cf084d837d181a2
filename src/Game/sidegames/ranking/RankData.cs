using System.Text.Json.Nodes;
using VELKCommon;

namespace VELKPS;

/// <summary>A ranking as the server told it last.</summary>
public class RankData
{
    /// <summary>The best come first.</summary>
    public IReadOnlyList<RankInfo> rankInfo_list { get; protected set; } = [];

    public RankInfo myself_rankInfo { get; private set; } = new();

    /// <summary>The coins that all prizes share.</summary>
    public long jackpot { get; private set; }

    /// <summary>Unix seconds.</summary>
    public long end_seconds { get; private set; }

    public RankInfo GetRankInfo(int rank) => rankInfo_list.ElementAtOrDefault(rank) ?? new RankInfo();

    /// <summary>A reply without data leaves the ranking as it was.</summary>
    public void UptateRankInfo(JsonNode? data)
    {
        if (data is JsonObject { Count: > 0 })
        {
            end_seconds = TimeUtils.GetCurrentTimeUnix() + JsonUtil.GetLong(data, "left_seconds");
            jackpot = JsonUtil.GetLong(data, "jackpot");
            myself_rankInfo = new RankInfo(data["my_legend"]);
            rankInfo_list = ReadRows(data["legends"]);
        }
    }

    protected static List<RankInfo> ReadRows(JsonNode? rows) =>
        JsonUtil.ParseList(rows, (_, row) => new RankInfo(row)) ?? [];
}
