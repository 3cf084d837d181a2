using System.Text.Json.Nodes;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

/// <summary>
/// One spin in any of the machine's three forms: of the base game, of a series with its eight rows, or a free spin with
/// its two halves.
/// </summary>
public class RararIduvSpinResult : SpinResult
{
    public RararIduvSpinResult(JsonNode data)
        : base(data)
    {
        BurstBubbles = JsonUtil.GetJsonData(data, RararIduvSpinRecord.Member);
        unlockRow = JsonUtil.GetInt(data, "unlock_rows");
        unlockBonus = JsonUtil.GetInt(data, "unlock_bonus");
        bonus_feature = ReadBonuses(data, cell => unlockRow > 0 ? cell with { Row = FromBottom(cell.Row) } : cell);
        if (unlockRow > 0)
        {
            ItemList = SpinResultUtil.GetSpinItems(data["item_list"]!, GridRows);
            ItemList.ForEach(column => column.Reverse());
        }
        else if (ThemeSession.Instance.IsFreeSpin())
        {
            free_bonus_wins = JsonUtil.GetLong(data, "free_bonus_wins") + JsonUtil.GetLong(data, "free_jackpot_wins");
            ParseFreeData(data);
        }
    }

    public RararIduvSpinResult(List<List<Item>> itemList)
        : base([.. itemList.Select((items, column) => IsGiantColumn(column) ? items[..1] : items)])
    {
    }

    /// <summary>The cells without a bubble as the server counts them, if it tells.</summary>
    public JsonNode? BurstBubbles { get; }

    /// <summary>The open rows of a series, from the bottom; 0 outside a series.</summary>
    public int unlockRow { get; }

    /// <summary>The bonus symbols in those rows.</summary>
    public int unlockBonus { get; }

    /// <summary>
    /// The bonus symbols at the cells that show them. In a series they are only those that have just landed.
    /// </summary>
    public List<BonusFeature> bonus_feature { get; set; } = [];

    /// <summary>The lines of each half of a free spin.</summary>
    public Dictionary<int, List<IHitLine>> hitLines { get; } = [];

    /// <summary>What the bonus symbols of a free spin pay, jackpots included; it is part of the total.</summary>
    public long free_bonus_wins { get; }

    /// <summary>Whether a row of the grid, counted from the top, is not locked.</summary>
    public bool IsOpen(int row) => FromBottom(row) < unlockRow;

    /// <summary>The cell of the base game's reels at which a cell of a winning line stands.</summary>
    public Position ToReelCell(Position lineCell) =>
        unlockRow > 0 ? lineCell with { Row = ReelRows - 1 - lineCell.Row } : lineCell;

    /// <summary>
    /// The cells of the reels whose bubbles burst: winning ones, and bonus symbols that start a series.
    /// </summary>
    public IEnumerable<Position> GetBubbleCells() =>
        HitLinePlayer.WithScatters(this, AdjacentHitLine.AggregateHitLines(HitLines))
            .SelectMany(line => line.GetItems())
            .Concat(bonus_feature.Where(bonus => unlockRow > 0 && bonus.position.Row >= ReelRows)
                .Select(bonus => bonus.position with { Row = FromBottom(bonus.position.Row) }))
            .Select(ToReelCell);

    private static List<BonusFeature> ReadBonuses(JsonNode spin, Func<Position, Position> place)
    {
        var bonuses = BonusFeatureValues.Read(JsonUtil.GetJsonData(spin, "bonus_features"));
        bonuses.ForEach(bonus => bonus.position = place(bonus.position));
        return bonuses;
    }

    private void ParseFreeData(JsonNode data)
    {
        (ItemList, HitLines, bonus_feature) = ([], [], []);
        foreach (int half in (int[])[0, 1])
        {
            var spin = data["spin_" + half] ?? throw new FormatException("A half of the free spin is missing.");
            var reels = ParseItemList(spin);
            var giant = new Item(RovavResourcesLoader.GetSymbol(reels[1][0].symbol.ItemID + GiantOffset));
            ItemList.AddRange([reels[0], [giant], reels[4]]);
            hitLines[half] = GetHitLines(spin, api_version);
            HitLines.AddRange(hitLines[half]);
            bonus_feature.AddRange(ReadBonuses(spin, cell => cell with { Column = GetFreeColumn(half, cell.Column) }));
        }
    }
}
