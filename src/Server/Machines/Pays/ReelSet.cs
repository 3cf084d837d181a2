namespace Rovav.Server.Machines;

/// <summary>
/// The strips of a machine's reels; each stops at any of its places alike. Data files say only what is on a reel:
/// "7:8/3" means eight symbols 7 in stacks of three. Where they stand changes nothing in what lines return.
/// </summary>
public sealed class ReelSet
{
    private const int Attempts = 10_000;

    private readonly int[][] strips;
    private readonly int rows;
    private readonly int scatter;

    /// <param name="scatter">The symbol that shows at most once on each reel.</param>
    public ReelSet(IEnumerable<string> reels, int rows, int scatter)
    {
        this.rows = rows;
        this.scatter = scatter;
        strips = [.. reels.Select(LayOut)];
    }

    /// <summary>What the reels show after a spin: columns from the left, symbols from the top.</summary>
    public int[][] Spin(Random random)
    {
        var grid = new int[strips.Length][];
        for (var column = 0; column < grid.Length; column++)
        {
            var strip = strips[column];
            var place = random.Next(strip.Length);
            var symbols = grid[column] = new int[rows];
            for (var row = 0; row < rows; row++)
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
        var stacks = reel.Split(' ').SelectMany(Stacks).ToArray();
        var random = new Random(column);
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            random.Shuffle(stacks);
            var strip = new List<int>();
            var rest = stacks.ToList();
            while (rest.FindIndex(stack => Fits(strip, stack[0])) is var next and >= 0)
            {
                strip.AddRange(rest[next]);
                rest.RemoveAt(next);
            }

            if (rest.Count == 0 && Fits(strip, strip[0]) && !strip[..(rows - 1)].Contains(scatter))
            {
                return [.. strip];
            }
        }

        throw new ArgumentException($"There is no way to keep the stacks of this reel apart: {reel}");
    }

    private bool Fits(List<int> strip, int symbol) =>
        strip.Count == 0
        || (strip[^1] != symbol && (symbol != scatter || !strip.TakeLast(rows - 1).Contains(scatter)));

    private static IEnumerable<int[]> Stacks(string text)
    {
        var parts = text.Split(':', '/');
        var (symbol, count) = (int.Parse(parts[0]), int.Parse(parts[1]));
        var height = parts.Length > 2 ? int.Parse(parts[2]) : 1;
        return Enumerable.Repeat(symbol, count).Chunk(height);
    }
}
