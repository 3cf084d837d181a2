/*
 * Keeps the wheel's current configuration in one shared place; it is null until UpdateData first
 * finds one.
 */
using System.Text.Json.Nodes;

namespace VELKPS.fravowheel;

public sealed class FravoWheelData
{
    private static readonly FravoWheelData _instance = new();

    public FravoWheelConfig? fravoWheelConfig { get; private set; }

    public static FravoWheelData GetInstance() => _instance;

    /// <param name="data">The whole start-up configuration.</param>
    public void UpdateData(JsonNode? data)
    {
        // Data without a wheel section leaves the earlier prizes in force.
        if (JsonUtil.GetJsonData(data, "fravo_wheel_config") is { } config)
        {
            fravoWheelConfig = new FravoWheelConfig(config);
        }
    }
}
