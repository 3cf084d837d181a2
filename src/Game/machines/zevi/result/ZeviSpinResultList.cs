using System.Text.Json.Nodes;

namespace VELKRovav.zevi;

public class ZeviSpinResultList(JsonNode data) : SpinResultList(data)
{
    /// <summary>The queue of prizes that lightning symbols take: amounts of coins and names of jackpots.</summary>
    public List<string> lightning_list { get; } = GetLightning(data);

    public static List<string> GetLightning(JsonNode? data) =>
        JsonUtil.GetJsonData(data, "lightning_list") is JsonArray prizes
            ? [.. prizes.OfType<JsonNode>().Select(prize => prize.ToString())]
            : [];
}
