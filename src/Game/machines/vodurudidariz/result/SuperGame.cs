namespace VELKRovav.vodurudidariz;

/// <summary>A free game in which whole reels are wild and stand still.</summary>
public sealed class SuperGame
{
    private const int Columns = 5;

    /// <summary>What passes by on the reels that still turn, from the left.</summary>
    private static readonly int[][] Turning =
    [
        [5, 6, 7, 8, 9, 10, 11, 12, 0, 2, 3, 8, 9, 10],
        [10, 9, 8, 1, 9, 10, 11, 12, 0, 2, 3, 8, 1, 10],
        [2, 0, 2, 3, 8, 1, 1, 0, 5, 6, 7, 1, 9, 10, 11, 1],
    ];

    private static readonly Dictionary<int, SuperGame> ByLamp = new()
    {
        [4] = new(3, 4),
        [8] = new(2, 4),
        [16] = new(1, 2, 3, 4),
    };

    private SuperGame(params int[] wildColumns)
    {
        var turning = new Queue<int[]>(Turning);
        WildColumns = wildColumns;
        Strips = [.. Enumerable.Range(0, Columns)
            .Select(column => wildColumns.Contains(column) ? [1, 1, 1] : turning.Dequeue())];
    }

    public int[] WildColumns { get; }

    public int[][] Strips { get; }

    /// <summary>None for a lamp that brings an ordinary free game.</summary>
    public static SuperGame? At(int lamp) => ByLamp.GetValueOrDefault(lamp);
}
