using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A spin of a hold-and-spin machine on the older framework, with the values of its bonus symbols.</summary>
public class HoldSpinResult : SpinResult
{
    public HoldSpinResult(JsonNode data)
        : base(data)
    {
        Bonus_Count = JsonUtil.GetInt(data, "bonus_count");
        Bonus_Feature = GetBonus_Feature(JsonUtil.GetJsonData(data, "bonus_features"));
    }

    public HoldSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The bonus symbols that stand after this spin, held ones included.</summary>
    public int Bonus_Count { get; set; }

    public List<BonusFeature> Bonus_Feature { get; set; } = [];

    /// <summary>
    /// On the last result of a series: its jackpots, for the machine's settlement. In
    /// <see cref="SpinResult.JackpotWinList"/> they would open the common popup and be counted a second time.
    /// </summary>
    public List<JackpotWin> SeriesJackpots { get; set; } = [];

    /// <summary>Asked by the constructor already.</summary>
    public virtual List<BonusFeature> GetBonus_Feature(JsonNode? json) => BonusFeatureValues.Read(json);

    public virtual List<BonusFeature> GetColumnBonusFeature(int column) =>
        Bonus_Feature.FindAll(feature => feature.position.Column == column);

    public BonusFeature? FindFeature(Position cell) => Bonus_Feature.Find(feature => feature.position == cell);
}
