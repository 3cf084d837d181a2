using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A spin with the values of the bonus symbols that are new in it, but without their cells.</summary>
public class ThunderStormSpinResult : SpinResult
{
    public ThunderStormSpinResult(JsonNode data)
        : base(data)
    {
        Bonus_Count = JsonUtil.GetInt(data, "bonus_count");
        Double_Count = JsonUtil.GetInt(data, "double_count");
        Bonus_Feature = JsonUtil.ParseList(JsonUtil.GetJsonData(data, "bonus_features"), (_, pair) => new BonusFeature(
            long.Parse(pair![0]!.ToString(), CultureInfo.InvariantCulture), (int)pair[1]!)) ?? [];
    }

    public ThunderStormSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public int Bonus_Count { get; }

    public int Double_Count { get; }

    public List<BonusFeature> Bonus_Feature { get; } = [];

    /// <summary>The lines of a spin that starts a series are told after it, as a part of what it wins.</summary>
    public override long WinsWithoutBonus => RespinLeft > 0 ? 0 : TotalWins;

    /// <inheritdoc cref="HoldSpinResult.SeriesJackpots"/>
    public List<JackpotWin> SeriesJackpots { get; set; } = [];

    /// <param name="Coin">Before any doubling.</param>
    public sealed record BonusFeature(long Coin, int Multi)
    {
        public bool IsDoubled => Multi == ThunderStormBonusFeature.Doubled;
    }
}
