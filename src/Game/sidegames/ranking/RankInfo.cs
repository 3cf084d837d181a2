using System.Text.Json.Nodes;

namespace VELKPS;

/// <summary>A row of a ranking; without data an empty one.</summary>
public sealed class RankInfo(JsonNode? data = null)
{
    /// <summary>From 1; the server counts from 0.</summary>
    public int rank { get; } = data is null ? 0 : JsonUtil.GetInt(data, "rank") + 1;

    public string name { get; } = JsonUtil.GetString(data, "name") ?? "";

    public int stars { get; } = JsonUtil.GetInt(data, "stars");

    /// <summary>The place's prize.</summary>
    public long coins { get; } = JsonUtil.GetLong(data, "coins");

    /// <summary>The prize holds at least so many cards of <see cref="card_stars_count"/> stars.</summary>
    public int card_min_count { get; } = ReadCards(data, 0);

    public int card_stars_count { get; } = ReadCards(data, 1);

    private static int ReadCards(JsonNode? data, int index) =>
        JsonUtil.GetIntList(JsonUtil.GetJsonData(data, "min_star_cards"))?.ElementAtOrDefault(index) ?? 0;
}
