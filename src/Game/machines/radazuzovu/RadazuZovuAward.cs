using System.Text.Json.Nodes;

namespace VELKRovav.radazuzovu;

/// <summary>What the pick will reveal. It travels as the extra data of a free game.</summary>
/// <param name="free_count">Free spins; 1 stands for a series.</param>
/// <param name="wild_count">The wilds that they add.</param>
public readonly record struct RadazuZovuAward(int free_count, int wild_count)
{
    /// <summary>What the free game that runs or waits for its pick has been given; empty when there is none.</summary>
    public static RadazuZovuAward Current => Read(ThemeSession.Instance._FreeSpinInfo.GetCurFreeSpinExtraData());

    public bool IsFeature => free_count == 1;

    public static RadazuZovuAward Read(JsonNode? extraData) =>
        new(JsonUtil.GetInt(extraData, "free_count"), JsonUtil.GetInt(extraData, "wild_count"));

    /// <summary>A series adds no wilds, whatever the server says.</summary>
    /// <param name="data">Has the "wild_count".</param>
    public static RadazuZovuAward Of(int spins, JsonNode? data) => new(spins, spins > 1 ? Read(data).wild_count : 0);

    public JsonObject Write() => new() { ["wild_count"] = wild_count, ["free_count"] = free_count };
}
