namespace Rovav.Server.Machines;

/// <summary>The strips of a machine's reels; each stops at any of its places alike.</summary>
public sealed class ReelSet
{
    private readonly int[][] strips;

    public ReelSet(IEnumerable<string> strips) => this.strips = [.. strips.Select(Parse)];

    /// <summary>The same strips with a symbol put in a number of times, evenly, on every reel but the first.</summary>
    public ReelSet(IEnumerable<string> strips, int added, int times)
        : this(strips)
    {
        for (var column = 1; column < this.strips.Length; column++)
        {
            var strip = this.strips[column].ToList();
            for (var time = times; time > 0; time--)
            {
                strip.Insert(this.strips[column].Length * time / times, added);
            }

            this.strips[column] = [.. strip];
        }
    }

    /// <summary>What the reels show after a spin: columns from the left, symbols from the top.</summary>
    public int[][] Spin(int rows, Random random)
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

    private static int[] Parse(string strip) =>
        [.. strip.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
