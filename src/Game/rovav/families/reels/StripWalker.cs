namespace VELKRovav;

/// <summary>
/// Reads strips of symbol ids round and round. Each column keeps its place, whichever strips it is given.
/// </summary>
public sealed class StripWalker
{
    private readonly Dictionary<int, int> index = [];

    public void Restart() => index.Clear();

    /// <summary>The next symbols of a column, as many as cover the rows.</summary>
    public List<Item> Next(int[][] strips, int column, int rows)
    {
        int[] strip = strips[column];
        int place = index.GetValueOrDefault(column);
        var items = new List<Item>(Math.Max(rows, 0));
        for (int covered = 0; covered < rows;)
        {
            place = place < strip.Length ? place : 0;
            var item = new Item(RovavResourcesLoader.GetSymbol(strip[place++]));
            items.Add(item);
            covered += Math.Max(1, item.symbol.Rows);
        }
        index[column] = place;
        return items;
    }
}
