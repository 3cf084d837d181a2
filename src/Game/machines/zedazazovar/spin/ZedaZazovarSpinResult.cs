using System.Text.Json.Nodes;

namespace VELKRovav.zedazazovar;

/// <summary>
/// A spin of the base game, of a series or of a performer's game, with a reply that has been rebuilt.
/// </summary>
public class ZedaZazovarSpinResult : SpinResult
{
    private const int FeaturesOfSeries = 3;
    private const int Middle = 1;
    private const int Bottom = 2;
    private const int FirstCover = 21;
    private const int CoverPairs = 5;

    public ZedaZazovarSpinResult(JsonNode data)
        : this(data, isFeatureData: false)
    {
    }

    /// <param name="isFeatureData">It belongs to a performer's game, where nothing is held.</param>
    public ZedaZazovarSpinResult(JsonNode data, bool isFeatureData)
        : base(data)
    {
        if (!isFeatureData)
        {
            currentFeatureList = [.. (JsonUtil.GetJsonData(data, "bonus_features") as JsonArray ?? [])
                .Select(ZedaZazovarFeature.Read).OfType<ZedaZazovarFeature>()];
            FeatureCount = (JsonUtil.GetJsonData(data, "feature_marks") as JsonArray)?.Count ?? 0;
        }
        FreeSpinCount = 0;
        singleColumns = JsonUtil.GetIntList(JsonUtil.GetJsonData(data, "single_columns")) ?? [];
        Multiplier = JsonUtil.GetInt(data, "multiplier");
        if (JsonUtil.GetJsonData(data, "wild_position") is { } cells)
        {
            wild_position = JsonUtil.ParseList(cells, SpinResultUtil.ParsePosition) ?? [];
            ReplaceItem();
        }
    }

    public ZedaZazovarSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The held symbols that this spin has brought.</summary>
    public List<ZedaZazovarFeature> currentFeatureList { get; set; } = [];

    /// <summary>Where the teacher's wilds grow once the reels stand.</summary>
    public List<Position> wild_position { get; } = [];

    public int FeatureCount { get; }

    /// <summary>The conjuror's; it is in the wins already.</summary>
    public int Multiplier { get; }

    /// <summary>Columns that rest between two symbols, half a cell lower than the others.</summary>
    public List<int> singleColumns { get; } = [];

    /// <summary>It starts a series.</summary>
    public bool IsHitRespin => currentFeatureList.Count >= FeaturesOfSeries;

    public bool ContainsColumn(int column) => singleColumns.Contains(column);

    public void RemoveSingleColumn(int column) => singleColumns.Remove(column);

    /// <summary>
    /// The cell whose picture shows another one: in a column that rests between two symbols the lower of them is drawn
    /// in the middle row.
    /// </summary>
    public Position GetShownCell(Position cell) =>
        cell.Row == Bottom && ContainsColumn(cell.Column) ? new Position(cell.Column, Middle) : cell;

    public ZedaZazovarFeature? FindFeature(int column, int row)
    {
        int index = currentFeatureList.IndexOf(new ZedaZazovarFeature(new Position(column, row)));
        return index < 0 ? null : currentFeatureList[index];
    }

    /// <summary>Hides the wilds that are still to grow behind ordinary symbols of their kind, odd or even.</summary>
    private void ReplaceItem()
    {
        foreach (var cell in wild_position.Select(GetShownCell))
        {
            var column = GetItemList(cell.Column);
            if (cell.Row >= 0 && cell.Row < column.Count)
            {
                int kind = column[cell.Row].symbol.ItemID % 2 == 0 ? 1 : 0;
                column[cell.Row] = ItemOf(FirstCover + kind + 2 * Chance.Next(CoverPairs));
            }
        }
        foreach (var column in ItemList.Where(column => column.Count > Bottom))
        {
            bool[] isCovered =
                [.. column.Select(item => item.symbol.ItemID == ZedaZazovarThemeController.EMPTY_ITEM_ID)];
            if (isCovered[Middle] && !isCovered[0] && !isCovered[Bottom])
            {
                column[Middle] = ItemOf(ZedaZazovarThemeController.NORMAL_WILD_ID);
            }
        }
    }

    private static Item ItemOf(int id) => new(RovavResourcesLoader.GetSymbol(id));
}
