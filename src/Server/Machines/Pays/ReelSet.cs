namespace Rovav.Server.Machines;

/// <summary>
/// The strips of a board's reels; each stops at any of its places alike. Data files mostly say only what is on a reel:
/// "7:8/3" means eight symbols 7 in stacks of three. Where they stand changes nothing in what lines return.
/// A reel without counts, such as "3 -1 4 -1", is the strip itself, in that order.
/// </summary>
public sealed class ReelSet
{
    private const int Attempts = 10_000;

    private readonly int[][] _strips;
    private readonly int[] _heights;
    private readonly int[] _scatters;

    /// <param name="heights">The rows of each reel.</param>
    /// <param name="scatters">The symbols of which a reel shows at most one.</param>
    public ReelSet(IEnumerable<string> reels, int[] heights, int[] scatters)
    {
        _heights = heights;
        _scatters = scatters;
        _strips = [.. reels.Select(LayOut)];
    }

    public int[][] Spin(Random random)
    {
        var grid = new int[_strips.Length][];
        for (var column = 0; column < grid.Length; column++)
        {
            var strip = _strips[column];
            var place = random.Next(strip.Length);
            var symbols = grid[column] = new int[_heights[column]];
            for (var row = 0; row < symbols.Length; row++)
            {
                symbols[row] = strip[place];
                place = place + 1 == strip.Length ? 0 : place + 1;
            }
        }

        return grid;
    }

    /// <summary>Mixes the stacks of a reel, always in the same way.</summary>
    private int[] LayOut(string reel, int column)
    {
        var words = reel.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!reel.Contains(':'))
        {
            return [.. words.Select(int.Parse)];
        }

        var gap = _heights[column] - 1;
        var stacks = words.SelectMany(Stacks).ToArray();
        var random = new Random(column);
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            random.Shuffle(stacks);
            var strip = new List<int>();
            var rest = stacks.ToList();
            while (rest.FindIndex(stack => Fits(strip, stack[0], gap)) is var next and >= 0)
            {
                strip.AddRange(rest[next]);
                rest.RemoveAt(next);
            }

            if (rest.Count == 0 && Fits(strip, strip[0], gap) && !strip.Take(gap).Any(IsScatter))
            {
                return [.. strip];
            }
        }

        throw new ArgumentException($"There is no way to keep the stacks of this reel apart: {reel}");
    }

    private bool IsScatter(int symbol) => _scatters.Contains(symbol);

    private bool Fits(List<int> strip, int symbol, int gap) =>
        strip.Count == 0 || (strip[^1] != symbol && (!IsScatter(symbol) || !strip.TakeLast(gap).Any(IsScatter)));

    private static IEnumerable<int[]> Stacks(string text)
    {
        var parts = text.Split(':', '/');
        var (symbol, count) = (int.Parse(parts[0]), int.Parse(parts[1]));
        var height = parts.Length > 2 ? int.Parse(parts[2]) : 1;
        return Enumerable.Repeat(symbol, count).Chunk(height);
    }
}
