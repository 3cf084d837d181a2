using System.Text;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// One spin's outcome as the server decided it. Machines derive their own; the base reads the shared keys first, with
/// the machine's overrides in force, so a field that those fill must have no initializer in the derived class. Reading
/// changes nothing else: a stored series is read once more on the next visit. What a reply tells of the player or the
/// machine's counts, <see cref="SpinController.TakeOver"/> takes.
/// </summary>
public class SpinResult
{
    public SpinResult(JsonNode data)
    {
        TotalWins = JsonUtil.GetLong(data, "total_wins");
        FreeSpinId = GetFreeSpinId(data);
        FreeSpinCount = JsonUtil.GetInt(data, "free_spin_count");
        ChooseFreeSpin = JsonUtil.GetInt(data, "choose_free_spin");
        RespinLeft = JsonUtil.GetInt(data, "respin_left");
        PigAddedCoins = JsonUtil.GetLong(data, "pig_add_coins");
        ScatterWins = JsonUtil.GetLong(data, "scatter_wins");
        if (ScatterWins == 0)
        {
            ScatterWins = JsonUtil.GetLong(data, "scatter_rewards");
        }
        ScatterCount = JsonUtil.GetInt(data, "scatter_count");
        ItemList = ParseItemList(data);
        SpinTimes = JsonUtil.GetInt(data, "spintimes");
        api_version = JsonUtil.GetInt(data, "api_version");
        HitLineWins = JsonUtil.GetLong(data, "hit_line_wins");
        HitLines = GetHitLines(data, api_version);
        HitLines.Sort();
        if (RovavClasses.GetDefault()?.HasReverseHitLines() == true)
        {
            Rereverse_HitLines = SpinResultUtil.GetHitLine(JsonUtil.GetJsonData(data, "reverse_hit_lines"), true);
            Rereverse_HitLines.Sort();
            HitLines.AddRange(Rereverse_HitLines);
        }
        if (JsonUtil.GetJsonData(data, "vip_jackpot") is { } vipJackpot)
        {
            VipJackpotWin = new JackpotWin(vipJackpot);
        }
        JackpotInfo = JsonUtil.GetJsonData(data, "jackpot_info");
        JackpotWinList = ParseJackpotList(data);
        WinRatio = JsonUtil.GetFloat(data, "win_ratio");
        WinType = WinTypeHelper.GetWinTypeWithWinRatio(WinRatio);
        MultiplierItems = JsonUtil.ParseList(
            JsonUtil.GetJsonData(data, "multiplier_items"),
            (_, entry) => new MultiplierItem((int)entry![0]!, (int)entry[1]!, (int)entry[2]!)) ?? [];
        BackendCoins = JsonUtil.GetLong(data, "backend_coins");
        LevelUpInfo = JsonUtil.GetJsonData(data, "level_up_info");
        BingoInfo = JsonUtil.GetJsonData(data, "bingo_info");
        CardInfo = JsonUtil.GetJsonData(data, "cards");
    }

    /// <summary>A grid with nothing won.</summary>
    public SpinResult(List<List<Item>> itemList) => ItemList = itemList;

    /// <summary>Only a total, to show a free game's sum as one win.</summary>
    public SpinResult(long totalwin)
    {
        TotalWins = totalwin;
        WinRatio = totalwin / (float)ThemeSession.Instance.TotalBets;
    }

    public SpinResult(
        List<List<Item>> itemList, List<IHitLine> hitLines, long totalWins, int freeSpinCount, int chooseFreeSpin)
    {
        ItemList = itemList;
        HitLines = hitLines;
        TotalWins = totalWins;
        FreeSpinCount = freeSpinCount;
        ChooseFreeSpin = chooseFreeSpin;
    }

    /// <summary>
    /// The bet that it was played at. The player may choose another, and even spin, while its win is still shown.
    /// </summary>
    public long PlayedBet { get; } = ThemeSession.Instance.TotalBets;

    /// <summary>
    /// The symbols to stop on, column by column from the top. A tall symbol is one item, so a column can have fewer
    /// items than rows.
    /// </summary>
    public List<List<Item>> ItemList { get; set; } = [];

    /// <summary>The most important first; those from right to left come last.</summary>
    public List<IHitLine> HitLines { get; set; } = [];

    public List<IHitLine> Rereverse_HitLines { get; set; } = [];

    public List<JackpotWin> JackpotWinList { get; set; } = [];

    public JackpotWin? VipJackpotWin { get; set; }

    /// <summary>The machine's jackpots after the spin.</summary>
    public JsonNode? JackpotInfo { get; set; }

    public long TotalWins { get; set; }

    /// <summary>Less than the total where that holds the wins of a series which is still to be shown.</summary>
    public virtual long WinsWithoutBonus => TotalWins;

    public int FreeSpinId { get; set; }

    /// <summary>Free spins won by this spin.</summary>
    public int FreeSpinCount { get; set; }

    /// <summary>Free games won whose kind the player still chooses.</summary>
    public int ChooseFreeSpin { get; set; }

    public int RespinLeft { get; set; }

    public WinType WinType { get; set; }

    public List<MultiplierItem> MultiplierItems { get; set; } = [];

    public long PigAddedCoins { get; set; }

    /// <summary>The player's balance as the server has it.</summary>
    public long BackendCoins { get; set; }

    /// <summary>Won by symbols that count anywhere.</summary>
    public long ScatterWins { get; set; }

    public int ScatterCount { get; set; }

    public int api_version { get; set; }

    public long HitLineWins { get; set; }

    public float WinRatio { get; set; }

    public JsonNode? LevelUpInfo { get; set; }

    public JsonNode? BingoInfo { get; set; }

    public JsonNode? CardInfo { get; set; }

    /// <summary>How many spins the player has made, as the server counts.</summary>
    public int SpinTimes { get; set; }

    /// <summary>
    /// The jackpots that this result wins without a series, for their plates. Machines whose replies tell them in
    /// another way override it.
    /// </summary>
    public virtual IEnumerable<JackpotWin> GetOwnJackpots() => JackpotWinList;

    /// <summary>Kept with the free-spin series that this result wins.</summary>
    public virtual JsonNode? GetExtraData() => null;

    public virtual List<List<Item>> ParseItemList(JsonNode data) => SpinResultUtil.GetSpinItems(
        JsonUtil.GetJsonData(data, "item_list") ?? throw new FormatException("The reply has no item_list."));

    public virtual List<JackpotWin> ParseJackpotList(JsonNode data)
    {
        if (JsonUtil.GetJsonData(data, "jackpot_list") is not { } source)
        {
            return [];
        }
        var type = RovavClasses.GetDefault()?.GetJackpotWin() ?? typeof(JackpotWin);
        return [.. OnParseJackpotList(source).Select(entry => (JackpotWin)RovavClasses.CreateInstance(type, entry))];
    }

    public virtual List<JsonNode> OnParseJackpotList(JsonNode source)
    {
        if (source is JsonArray array)
        {
            return [.. array.OfType<JsonNode>()];
        }
        LumexDebug.LogError("data['jackpot_list'] 不是列表,请重写此函数自定义解析，返回列表数量即为JackpotWin类的个数");
        return [];
    }

    public virtual List<Item> GetItemList(int column) => column >= 0 && column < ItemList.Count ? ItemList[column] : [];

    public virtual int GetFreeSpinId(JsonNode data) => JsonUtil.GetInt(data, "free_spin_id");

    public virtual List<IHitLine> GetHitLines(JsonNode data, int apiVersion) =>
        SpinResultUtil.ParseHitLineList(JsonUtil.GetJsonData(data, "hit_lines"));

    public bool HasFreeSpin() => FreeSpinCount > 0 || ChooseFreeSpin > 0;

    public void SetTotalWins(long coins) => TotalWins = coins;

    public void SetApiVersion(int version) => api_version = version;

    public void SetWinType(WinType type) => WinType = type;

    public void UpdateLevelUpInfo(JsonNode? json) => LevelUpInfo = json ?? LevelUpInfo;

    /// <param name="excludeRows">Places in the column to pass over.</param>
    public bool IsHaveItemInColumn(int column, int itemId, ICollection<int>? excludeRows = null)
    {
        var items = GetItemList(column);
        for (int row = 0; row < items.Count; row++)
        {
            if (items[row].symbol.ItemID == itemId && excludeRows?.Contains(row) != true)
            {
                return true;
            }
        }
        return false;
    }

    public bool IsHaveItemInResult(int itemId) => Enumerable.Range(0, ThemeConfigPool.GetCurrentConfig()!.Columns)
        .Any(column => IsHaveItemInColumn(column, itemId));

    public bool IsFullItemInColumn(int column, int itemId) =>
        GetItemList(column).TrueForAll(item => item.symbol.ItemID == itemId);

    /// <summary>The place in the column's list of the item that covers a row. Tall symbols count in full.</summary>
    public int GetItemIndex(int column, int row)
    {
        var items = GetItemList(column);
        int covered = 0;
        for (int i = 0; i < items.Count; i++)
        {
            covered += items[i].symbol.Rows;
            if (covered > row)
            {
                return i;
            }
        }
        throw new ArgumentOutOfRangeException(nameof(row), $"Item not Found at column: {column}, row: {row} ");
    }

    public Symbol GetSymbol(int column, int row) => GetItemList(column)[GetItemIndex(column, row)].symbol;

    public Symbol GetSymbol(Position position) => GetSymbol(position.Column, position.Row);

    /// <summary>Cells of a symbol. The row is the item's place in its column.</summary>
    public List<Position> FindItemPositions(int itemId)
    {
        var positions = new List<Position>();
        for (int column = 0; column < ItemList.Count; column++)
        {
            for (int row = 0; row < ItemList[column].Count; row++)
            {
                if (ItemList[column][row].symbol.ItemID == itemId)
                {
                    positions.Add(new Position(column, row));
                }
            }
        }
        return positions;
    }

    public void ReplaceItems(int originItemId, int targetItemId)
    {
        for (int column = 0; column < ItemList.Count; column++)
        {
            ReplaceItemsInCol(originItemId, targetItemId, column);
        }
    }

    public void ReplaceItemsInCol(int originItemId, int targetItemId, int col)
    {
        var items = GetItemList(col);
        for (int row = 0; row < items.Count; row++)
        {
            Replace(items, row, originItemId, targetItemId);
        }
    }

    private static void Replace(List<Item> items, int row, int originItemId, int targetItemId)
    {
        if (items[row].symbol.ItemID == originItemId)
        {
            items[row] = new Item(RovavResourcesLoader.GetSymbol(targetItemId)) { OffsetRows = items[row].OffsetRows };
        }
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        foreach (var column in ItemList)
        {
            text.Append('[').AppendJoin("", column.Select(item => item + ", ")).Append("],");
        }
        return text.ToString();
    }

    // The game doesn't use what follows; the names are given.

    public bool HasAnyPosiontItem() => ScatterWins > 0;

    public int GetLongestHitLine() => HitLines.Count == 0 ? 0 : Math.Max(0, HitLines.Max(line => line.GetLineLenth()));

    public void SetRespinLeft(int left) => RespinLeft = left;

    public void SetWinRaion(float ratio) => WinRatio = ratio;

    public float GetWinRaion() => WinRatio;

    public void ReplaceItemsInPos(int originItemId, int targetItemId, int colIdx, int rowIdx)
    {
        if (ItemList is null)
        {
            LumexDebug.LogError("ItemList == null， 数据为空");
        }
        else if (colIdx < 0 || colIdx >= ItemList.Count)
        {
            LumexDebug.LogError($"col= [{colIdx}]列数据错误");
        }
        else if (rowIdx < 0 || rowIdx >= ItemList[colIdx].Count)
        {
            LumexDebug.LogError($"row= [{rowIdx}]行数据错误");
        }
        else
        {
            Replace(ItemList[colIdx], rowIdx, originItemId, targetItemId);
        }
    }
}
