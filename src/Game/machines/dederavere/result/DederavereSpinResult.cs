using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

public class DederavereSpinResult : LinkSpinResult
{
    private const int OuterRows = 3;

    public DederavereSpinResult(JsonNode data) : base(data)
    {
        bonus_feature = [.. bonus_feature.OrderBy(feature => (feature.position.Column, feature.position.Row))];
        wheelSpins = GetWheelSpins(JsonUtil.GetJsonData(data, "wheels"), JackpotInfo);
        wheel_jp_wins = JsonUtil.GetLong(data, "wheel_jp_wins");
        CollectedTriggers = DederaVereSpinRecord.ReadCount(data);
        if (HasFreeSpin() && !ThemeSession.Instance.IsFreeSpin())
        {
            // The reels' win is celebrated before the wheel has turned.
            WinRatio = (TotalWins - wheelSpins.Sum(stop => stop.JP_info)) / (float)ThemeSession.Instance.TotalBets;
            WinType = WinTypeHelper.GetWinTypeWithWinRatio(WinRatio);
        }
        ShowSuperScatters();
    }

    public DederavereSpinResult(List<List<Item>> itemList) : base(itemList)
    {
    }

    /// <summary>By column, then by row.</summary>
    public List<BonusFeature> Bonus_Feature => bonus_feature;

    /// <summary>In the order in which they are played.</summary>
    public List<WheelSpin> wheelSpins { get; } = [];

    /// <summary>The part of the total that the wheel's jackpots make.</summary>
    public long wheel_jp_wins { get; }

    /// <inheritdoc cref="DederaVereSpinRecord.ReadCount"/>
    public int? CollectedTriggers { get; }

    public override IEnumerable<JackpotWin> GetOwnJackpots() => wheelSpins.Where(stop => stop.jp_type is not null)
        .Select(stop => new JackpotWin(Enum.Parse<JackpotType>(stop.jp_type!, ignoreCase: true), stop.JP_info));

    public bool isHaveWheel() => wheelSpins.Count > 0;

    public override List<List<Item>> ParseItemList(JsonNode data) =>
    [
        .. data["item_list"]!.AsArray().Select((ids, column) => Enumerable.Range(0, DederaVereThemeConfigData.ReelRows)
            .Select(row => ids!.AsArray().ElementAtOrDefault(row)?.GetValue<int>() ?? DederaVereSymbols.Empty)
            .Select(id => ItemOf(DederaVereSymbols.OnReel(id, column))).ToList()),
    ];

    /// <summary>Reads a respin again, with all its rows. Whatever is no bonus symbol becomes a blank.</summary>
    public void ReParseItemList(JsonNode data, bool isFirst)
    {
        if (!isFirst)
        {
            ItemList = [.. data["item_list"]!.AsArray().Select((ids, column) => ReadCells(ids!, column))];
        }
    }

    /// <summary>
    /// Shows the scatters of every tenth trigger, and of the super game that it wins, as super scatters.
    /// </summary>
    public void ShowSuperScatters()
    {
        if (DederaVereHelper.Instance?.IsSuperFree() == true)
        {
            ReplaceItems(DederaVereSymbols.Scatter, DederaVereSymbols.SuperScatter);
        }
    }

    private static List<WheelSpin> GetWheelSpins(JsonNode? wheels, JsonNode? jackpots) =>
        [.. (wheels as JsonArray ?? []).Select(label => WheelSpin.Read($"{label}", jackpots)).OfType<WheelSpin>()];

    private static List<Item> ReadCells(JsonNode sent, int column)
    {
        int[] ids = JsonUtil.TransformJArrayToIntArray(sent);
        int rows = DederaVereSymbols.IsOuter(column) ? Math.Min(ids.Length, OuterRows) : ids.Length;
        return [.. Enumerable.Range(0, DederaVereThemeConfigData.MostRows)
            .Select(row => row < rows ? ids[row] : DederaVereSymbols.Empty)
            .Select(id => ItemOf(id switch
            {
                DederaVereSymbols.Bonus => id,
                < 0 => DederaVereSymbols.InCell(id, column),
                < DederaVereSymbols.Bonus => DederaVereSymbols.Blank(id, column),
                _ => DederaVereSymbols.Blank(id - DederaVereSymbols.Bonus, column),
            }))];
    }

    private static Item ItemOf(int id) => new(RovavResourcesLoader.GetSymbol(id));
}
