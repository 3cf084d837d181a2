using System.Text.Json.Nodes;

/// <summary>A bonus wheel that the player has left to spin.</summary>
public sealed record WheelMultiplier(string wheel_name, int multi)
{
    /// <param name="item">Name and multiplier.</param>
    public static WheelMultiplier ParseWheelMultiplier(int index, JsonNode? item) =>
        new(JsonUtil.GetStringArray(item!)[0], JsonUtil.ParseInt(item![1], 0));
}
