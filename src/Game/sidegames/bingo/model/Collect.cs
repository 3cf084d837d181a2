using System.Text.Json.Nodes;

namespace VELKPS.bingogame;

/// <summary>Cards of the collection, which a level may pay in place of coins.</summary>
public sealed record Collect(int count, int type, int[] stars)
{
    public static Collect? Parse(JsonNode? data) => data is JsonObject { Count: > 0 }
        ? new(JsonUtil.GetInt(data, "count"), JsonUtil.GetInt(data, "type"), JsonUtil.GetArray(data["stars"]) ?? [])
        : null;
}
