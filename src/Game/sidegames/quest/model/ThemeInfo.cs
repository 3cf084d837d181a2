using System.Text.Json.Nodes;

/// <summary>A machine of the quest's map.</summary>
/// <param name="rewards">Those for easy, medium and hard.</param>
public sealed record ThemeInfo(string name, ThemeReward[] rewards)
{
    public static ThemeInfo Read(JsonNode? data) => new(
        JsonUtil.GetString(data, "name") ?? "",
        JsonUtil.ParseArray(JsonUtil.GetJsonData(data, "rewards"), (_, pair) =>
            new ThemeReward(JsonUtil.ParseFloat(pair![0], 0), JsonUtil.ParseInt(pair[1], 0))) ?? []);
}
