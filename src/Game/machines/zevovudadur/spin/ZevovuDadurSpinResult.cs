using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Engine;

namespace VELKRovav.zevovudadur;

/// <summary>A spin with the balloons that have landed in it and the cells that the clown raises.</summary>
public class ZevovuDadurSpinResult : SpinResult
{
    private const string CoinsType = "TB";

    /// <summary>
    /// Reading a reply also puts its balloons on the board and counts the spin towards the super game.
    /// </summary>
    public ZevovuDadurSpinResult(JsonNode data)
        : base(data)
    {
        var helper = ZevovuDadurHelper.Shared;
        if (helper.Boards.TakeOver(data))
        {
            ZevovuDadurBingoPanelController.Instance?.SwitchBingoPanelData();
        }
        var board = helper.GetZevovuDadurData();
        bonus_features = [.. Read(data, "bonus_features").Select(feature => ReplaceBonusFeature(feature, board))];
        prize_increased = Read(data, "prize_increased");
        if (bonus_features.Count > 0)
        {
            AddBonusData(bonus_features, board, spreads: helper.IsSuperFree());
            helper.Boards.Save(board);
        }
        helper.spinRecord.Count(this);
        helper.spinRecord.TakeOver(data);
    }

    public ZevovuDadurSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public List<BonusFeature> bonus_features { get; } = [];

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
