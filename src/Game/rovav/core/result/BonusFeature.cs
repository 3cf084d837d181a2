using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A bonus symbol of the server's. What kind and reward mean is up to the machine.</summary>
public sealed class BonusFeature(Position position, string type, string reward)
{
    public BonusFeature(JsonNode data)
        : this(SpinResultUtil.ParsePosition(0, data), data[2]!.ToString(), data[3]!.ToString())
    {
    }

    public Position position { get; set; } = position;

    public string type { get; set; } = type;

    public string reward { get; set; } = reward;
}
