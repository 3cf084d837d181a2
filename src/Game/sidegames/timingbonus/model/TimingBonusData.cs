using System.Text.Json.Nodes;
using VELKNet;

/// <summary>The timing bonus: silver and gold by the clock, then wheel and slot.</summary>
public sealed class TimingBonusData
{
    private const int TooEarly = 101;

    private static readonly TimingBonusData _instance = new();

    public FravoBonusConfig? fravoBonusConfig { get; private set; }

    public FravoBonusInfo? fravoBonusInfo { get; private set; }

    public TimingBonusCellDateManager? cellDataManager { get; private set; }

    public static TimingBonusData GetInstance() => _instance;

    /// <param name="data">The whole start-up configuration.</param>
    public void UpdateTimingBonusConfig(JsonNode? data)
    {
        if (JsonUtil.GetJsonData(data, "fravo_bonus_config") is { } config)
        {
            fravoBonusConfig = new FravoBonusConfig(config);
        }
    }

    /// <param name="data">A profile.</param>
    public void UpdateTimingBonusInfo(JsonNode? data)
    {
        if (data is not JsonObject { Count: > 0 })
        {
            return;
        }
        UpdataFravoBonusInfo(JsonUtil.GetJsonData(JsonUtil.GetJsonData(data, "personal_info"), "fravo_bonus_info"));
        cellDataManager = new TimingBonusCellDateManager();
    }

    /// <summary>A collection that the server found too early comes back with the ladder as the server has it.</summary>
    public void TakeRefusal(ReceiveMessage reply)
    {
        if (reply.Code == TooEarly)
        {
            UpdataFravoBonusInfo(reply.Data);
        }
    }

    public void UpdataFravoBonusInfo(JsonNode? data)
    {
        if (data is JsonObject { Count: > 0 })
        {
            fravoBonusInfo = new FravoBonusInfo(data);
        }
    }
}
