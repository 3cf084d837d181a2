using System.Globalization;

namespace VELKRovav;

/// <summary>The symbols that pass by follow strips of the machine's own. They decide nothing.</summary>
public abstract class StripResultBuilder : SpinResultBuilder
{
    private int[][]? _lastStrips;

    /// <summary>
    /// The strips of the present game, one for each column. The same game must get the same array each time.
    /// </summary>
    protected abstract int[][] Strips { get; }

    protected StripWalker Walker { get; } = new();

    public override List<Item> RandomColumn(int col, int rows)
    {
        var strips = Strips;
        if (strips != _lastStrips)
        {
            _lastStrips = strips;
            OnStripsChanged();
        }
        if (col < 0 || col >= strips.Length)
        {
            LumexDebug.LogError($"There is no strip for column {col}");
            return base.RandomColumn(col, rows);
        }
        var items = Walker.Next(strips, col, rows);
        Arrange(items);
        return items;
    }

    /// <param name="strips">Symbol ids with blanks between them.</param>
    protected static int[][] Read(params string[] strips) =>
        [.. strips.Select(strip => strip.Split(' ')
            .Select(id => int.Parse(id, CultureInfo.InvariantCulture)).ToArray())];

    protected virtual void OnStripsChanged() => Walker.Restart();

    /// <summary>The items come in the strip's order; some machines reverse them.</summary>
    protected virtual void Arrange(List<Item> items)
    {
    }
}
