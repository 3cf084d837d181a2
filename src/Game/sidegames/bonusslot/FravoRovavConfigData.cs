using System.Text.Json.Nodes;

namespace VELKPS.fravoslots;

/// <summary>The bonus slot's pay table.</summary>
public sealed class FravoRovavConfigData
{
    private static readonly FravoRovavConfigData _instance = new();

    public float paid_multiplier { get; private set; }

    /// <summary>In the pay table's order.</summary>
    public IReadOnlyList<float> rovav_config { get; private set; } = [];

    public static FravoRovavConfigData GetInstance() => _instance;

    public void UpdateData(JsonNode? data)
    {
        if (data is null)
        {
            return;
        }
        paid_multiplier = JsonUtil.GetFloat(data, "paid_multiplier");
        // The first one is the jackpot, whose label shows what the ladder promises.
        rovav_config = [.. JsonUtil.GetFloatArray(data["win_config"]!).Skip(1)];
        TimingBonusRovavGoods.GetInstance().RovavGoods(JsonUtil.GetJsonData(data, "sale_item"));
    }
}
