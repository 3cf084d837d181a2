using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The size that the machine's art was drawn for.</summary>
public sealed record ThemeResolution(int Width, int Height)
{
    public static ThemeResolution Read(JsonNode? data) => data is null
        ? new ThemeResolution(1920, 1080)
        : new ThemeResolution(JsonUtil.GetInt(data, "width"), JsonUtil.GetInt(data, "height"));
}
