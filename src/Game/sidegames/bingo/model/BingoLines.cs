namespace VELKPS.bingogame;

/// <summary>The ways to a bingo, as positions on the card.</summary>
public static class BingoLines
{
    public const int Cells = 25;
    public const int Centre = 12;

    /// <summary>The rows, the columns, both diagonals, and the corners with the centre.</summary>
    public static readonly IReadOnlyList<int[]> All =
    [
        [0, 1, 2, 3, 4], [5, 6, 7, 8, 9], [10, 11, 12, 13, 14], [15, 16, 17, 18, 19], [20, 21, 22, 23, 24],
        [0, 5, 10, 15, 20], [1, 6, 11, 16, 21], [2, 7, 12, 17, 22], [3, 8, 13, 18, 23], [4, 9, 14, 19, 24],
        [0, 6, 12, 18, 24], [4, 8, 12, 16, 20],
        [0, 4, 12, 20, 24],
    ];
}
