/*
 * Supplies the passing symbols of a column from fixed strips, rl_n outside free spins and rl_f in
 * them. RandomColumn reads on from the place in index where the column's last call stopped, and
 * starts again at the strip's end.
 */
namespace VELKRovav.vuvadidorud;

/// <summary>The symbols that pass by follow strips of the machine's own: in free spins with rows of doors.</summary>
public class VuvadidOrudResultBuilder : SpinResultBuilder
{
    /// <summary>
    /// One strip of symbol ids for each of the five columns. The door, 12, stands in rl_f only, and
    /// neither set has a 1 in its first strip, which agrees with GetExcluded in
    /// VuvadidOrudThemeConfigData.
    /// </summary>
    private static readonly int[][] rl_n = Read(
        "4 7 3 10 6 11 8 0 10 5 9 11 4 5 8 10 9 5 4 10 5 10 11 5 0 8 11 6 4 10 4 3 8 7 11 10 8 6 2 2 5 8 11 7 8 4 3 4 8 3 7 11 5 "
        + "11 10 4 2 11 2 2 4 11 5 3 5 10 8",
        "9 2 2 7 10 6 9 10 3 7 9 4 3 10 1 1 5 4 6 7 2 2 7 0 9 5 7 6 9 6 1 9 1 8 11 6 9 3 7 2 2 2 9 6 3 4 7 1 4 11 7 3 9 0 6 8 3 "
        + "11 1 7 9 1 4 6 9 4 7 9 6",
        "6 11 3 5 7 4 9 0 7 9 5 10 7 3 1 1 2 2 6 7 8 6 9 3 4 6 8 9 7 5 1 1 8 9 3 4 7 6 9 5 4 9 11 2 2 4 2 6 7 3 7 10 9 6 11 7 9 "
        + "6 1 1 6 9 8 0 5 1 1",
        "6 8 9 5 8 4 7 2 2 2 11 6 7 4 5 6 8 7 9 10 2 6 9 8 0 8 11 6 8 11 10 6 0 9 7 2 8 5 6 3 4 5 3 1 1 6 8 1 3 9 10 6 4 10 1 8 9 "
        + "10 1 1 5 9 11 6 5 9 11",
        "2 11 4 7 10 6 9 3 7 5 10 4 7 4 3 0 7 11 9 5 8 1 1 6 7 11 8 10 5 6 7 9 1 9 3 8 10 9 8 11 4 5 6 5 10 6 11 7 10 8 1 7 10 6 "
        + "11 8 7 0 11 2 2 9 7 4 8 3 6 8 10 3 9 4 11 10 7 5 0 8 10 5 3 2 2 2 4 9 6 5");

    private static readonly int[][] rl_f = Read(
        "2 8 6 12 12 12 12 12 12 12 12 11 8 2 6 3 5 2 2 10 4 7 2 2 2 11 5 4 7 9 5 3 12 12 12 12 6 10 8 5 7 3 8 10 11 8 4 11 12 12 "
        + "12 12 12 9 11 12 12 5 4 6 7 10 8 4 0 12 12 12 12 12 5 9 4 10 0",
        "11 0 7 6 1 1 10 4 3 9 5 12 4 5 0 6 7 9 12 12 12 12 12 12 10 11 7 2 2 2 1 1 1 9 6 8 7 3 9 11 3 2 12 12 12 4 2 2 0 6 7 3 4 "
        + "12 12 12 12 12 12 5 11 8 7 6 1 7 9",
        "9 6 3 7 5 8 1 1 1 1 11 4 9 11 2 10 1 1 7 10 2 2 9 10 12 12 12 12 7 12 12 12 12 12 0 9 3 11 5 7 6 4 9 6 8 5 4 8 6 10 12 12 "
        + "12 12 12 12 3 6 0 2 9 3 5 2 2 7 4",
        "11 0 9 6 4 8 6 9 4 8 6 10 1 6 2 5 8 9 3 11 1 1 11 4 12 12 12 12 0 9 2 2 2 8 5 9 10 2 3 0 5 8 10 11 6 12 12 12 12 7 12 12 "
        + "12 12 6 5 7 9 11 1 1 2 12 12 12 10 4",
        "7 5 9 3 8 5 11 8 0 9 7 1 12 12 12 12 12 12 10 9 6 11 8 7 3 6 2 2 2 1 1 9 12 12 12 12 12 12 12 12 12 11 6 10 12 12 12 12 12 "
        + "12 7 4 8 9 5 6 4 0 7 5 9 4 8 9 11 8 10 11 5 3 2 2 7 8 9 5 11 10 8 7 2 10 8 0 6 7 11 4");

    /// <summary>Of each column; both games go on from the same place.</summary>
    private readonly int[] index = new int[5];

    public int[][] FromGetRl() => ThemeSession.Instance.IsFreeSpin() ? rl_f : rl_n;

    public override List<Item> RandomColumn(int col, int rows)
    {
        var strips = FromGetRl();
        if (col < 0 || col >= strips.Length)
        {
            LumexDebug.LogError($"There is no strip for column {col}");
            return base.RandomColumn(col, rows);
        }
        int[] strip = strips[col];
        var items = new List<Item>();
        // Counts rows, not symbols: a symbol two rows high adds 2, less its OffsetRows, and the
        // last one may reach beyond rows.
        for (int covered = 0; covered < rows;)
        {
            // The strips of the two games differ in length, so a place left by one may lie past
            // the other's end. In the first column, place 70 of the 75 free entries becomes 70 %
            // 67 = 3 in the base strip.
            index[col] %= strip.Length;
            var item = new Item(RovavResourcesLoader.GetSymbol(strip[index[col]++]));
            items.Add(item);
            covered += item.symbol.Rows - item.OffsetRows;
        }
        // The symbol read last comes first in the list: 4, 7, 3 from the strip are returned as 3,
        // 7, 4.
        items.Reverse();
        return items;
    }

    /// <summary>
    /// Entries are split at single spaces, so a line that is joined to the next must end in one:
    /// without it "5" and "11" would be read as 511.
    /// </summary>
    private static int[][] Read(params string[] strips) =>
        [.. strips.Select(strip => strip.Split(' ').Select(int.Parse).ToArray())];
}
