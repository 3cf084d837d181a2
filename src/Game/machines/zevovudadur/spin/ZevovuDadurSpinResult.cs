using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>A spin with the balloons that have landed in it and the cells that the clown raises.</summary>
public class ZevovuDadurSpinResult : SpinResult
{
    private const string CoinsType = "TB";

    public ZevovuDadurSpinResult(JsonNode data)
        : base(data)
    {
        bonus_features = Read(data, "bonus_features");
        prize_increased = Read(data, "prize_increased");
    }

    public ZevovuDadurSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The balloons, as <see cref="Land"/> has put them on the board.</summary>
    public List<BonusFeature> bonus_features { get; private set; } = [];

    /// <summary>They aren't on the board yet: the clown brings them.</summary>
    public List<BonusFeature> prize_increased { get; } = [];

    public static ZevovuDadurBonusCell PrizeOf(BonusFeature feature) =>
        new(ZevovuDadurBonusCell.ReadTier(feature.type),
            long.TryParse(feature.reward, CultureInfo.InvariantCulture, out long coins) ? coins : 0);

    /// <summary>A second jackpot on a cell turns into two to ten bets.</summary>
    public static BonusFeature ReplaceBonusFeature(BonusFeature feature, ZevovuDadurData board) =>
        feature.type != CoinsType && board.CellList[ZevovuDadurData.GetBonusID(feature.position)].HasJackpot
            ? new(feature.position, CoinsType,
                (board.TotalBet * Chance.Next(2, 11)).ToString(CultureInfo.InvariantCulture))
            : feature;

    /// <summary>Puts the balloons on a board. What they bring depends on what is there already.</summary>
    /// <inheritdoc cref="AddBonusData" path="/param"/>
    public void Land(ZevovuDadurData board, bool spreads)
    {
        bonus_features = [.. bonus_features.Select(feature => ReplaceBonusFeature(feature, board))];
        AddBonusData(bonus_features, board, spreads);
    }

    /// <param name="spreads">The neighbours of each cell get its coins as well.</param>
    public static void AddBonusData(IEnumerable<BonusFeature> features, ZevovuDadurData board, bool spreads)
    {
        foreach (var feature in features)
        {
            var prize = PrizeOf(feature);
            board.Add(ZevovuDadurData.GetBonusID(feature.position), prize.jackpotType,
                prize.HasJackpot ? 0 : prize.coins);
            foreach (int neighbour in spreads ? ZevovuDadurData.GetSplitBonusIDs(feature.position) : [])
            {
                board.Add(neighbour, JackpotType.NONE, prize.coins);
            }
        }
    }

    private static List<BonusFeature> Read(JsonNode data, string key) =>
        JsonUtil.ParseList(JsonUtil.GetJsonData(data, key), (_, entry) => new BonusFeature(entry!)) ?? [];
}
