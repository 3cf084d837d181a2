namespace VELKRovav;

/// <summary>Random symbols for turning reels, and the calm grids to stop on when the server gave none.</summary>
public class SpinResultBuilder : IResultBuilder
{
    /// <summary>Scatters, wilds and bonus symbols: none of them may show in a grid that nobody won.</summary>
    private const int SpecialIds = 4;

    /// <summary>Filled anew for each column: the reels ask many times a second.</summary>
    private static readonly List<int> Choice = [];

    public virtual List<Item> RandomColumn(int col, int rows)
    {
        var items = new List<Item>(Math.Max(rows, 0));
        var singles = ThemeConfigPool.GetCurrentConfig()!.rotation.SingleSymbols ?? [];
        var ids = Choice;
        Collect(ids, GetExcludedIds(col));
        HashSet<int>? shownSingles = null;
        int covered = 0;
        while (covered < rows)
        {
            int id = Draw(ids);
            if (singles.Contains(id) && !(shownSingles ??= []).Add(id))
            {
                var others = ids.FindAll(other => !singles.Contains(other));
                id = others.Count == 0 ? id : Draw(others);
            }
            var item = new Item(RovavResourcesLoader.GetSymbol(id));
            int height = Math.Max(1, item.symbol.Rows - item.OffsetRows);
            // Now and then one symbol fills the rest of the column.
            bool isStack = Chance.NextSingle() > 0.9f && !singles.Contains(id);
            do
            {
                items.Add(item);
                covered += height;
            }
            while (isStack && covered < rows);
        }
        return items;
    }

    public virtual Item RandomItem(int col) => new(RovavResourcesLoader.GetSymbol(GetItemId(GetExcludedIds(col))));

    public static int GetItemId(int[]? exclude_itemIds) => Draw(GetThemeItemIDList(exclude_itemIds));

    /// <summary>The machine's symbols without some ids.</summary>
    public static List<int> GetThemeItemIDList(int[]? exclude_itemIds)
    {
        var ids = new List<int>();
        Collect(ids, exclude_itemIds);
        return ids;
    }

    private static void Collect(List<int> ids, int[]? excluded)
    {
        ids.Clear();
        foreach (var symbol in RovavResourcesLoader.ThemeResourcesLoader?.GetSymbolList() ?? [])
        {
            if (excluded is null || Array.IndexOf(excluded, symbol.ItemID) < 0)
            {
                ids.Add(symbol.ItemID);
            }
        }
    }

    /// <summary>Each column one symbol, never that of its neighbour.</summary>
    public static List<List<Item>> SimulatedResult(int column, int rows)
    {
        var grid = new List<List<Item>>(column);
        int last = -1;
        for (int col = 0; col < column; col++)
        {
            last = GetThemeRandomId(col, last);
            var symbol = RovavResourcesLoader.GetSymbol(last);
            grid.Add([.. Enumerable.Range(0, rows).Select(_ => new Item(symbol))]);
        }
        return grid;
    }

    public static int GetThemeRandomId(int col, int lastId)
    {
        var ids = GetThemeItemIDList(GetExcludedIds(col));
        var calm = ids.FindAll(id => id >= SpecialIds && id != lastId);
        // A free game may have a column of nothing but wilds.
        return Draw(calm.Count > 0 ? calm : ids);
    }

    /// <summary>Each cell another symbol, none of which stands in the column before.</summary>
    public static List<List<Item>> SimulatedResult_Random(int column, int rows)
    {
        var grid = new List<List<Item>>(column);
        List<int> last = [];
        for (int col = 0; col < column; col++)
        {
            last = GetThemeRandomId(col, rows, last);
            grid.Add([.. last.Select(id => new Item(RovavResourcesLoader.GetSymbol(id)))]);
        }
        return grid;
    }

    public static List<int> GetThemeRandomId(int col, int row, List<int> lastIds)
    {
        var ids = GetThemeItemIDList(GetExcludedIds(col)).FindAll(id => id >= SpecialIds - 1 && !lastIds.Contains(id));
        var drawn = new List<int>(row);
        while (drawn.Count < row)
        {
            int id = Draw(ids);
            ids.Remove(id);
            drawn.Add(id);
        }
        return drawn;
    }

    private static int[]? GetExcludedIds(int col) =>
        ThemeConfigPool.GetCurrentConfig()!.rotation.Symbols is { } symbols && col < symbols.Length
            ? symbols[col]
            : null;

    private static int Draw(List<int> ids) => ids.Count > 0
        ? ids[Chance.Next(ids.Count)]
        : throw new InvalidOperationException("The machine has too few symbols for a random one.");
}
