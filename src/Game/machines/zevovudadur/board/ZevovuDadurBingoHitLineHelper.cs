namespace VELKRovav.zevovudadur;

/// <summary>The twelve lines of a board.</summary>
public static class ZevovuDadurBingoHitLineHelper
{
    /// <summary>In the order in which their cells are collected. Those through the centre leave it out.</summary>
    private static readonly int[][] bingo_line =
    [
        [0, 1, 2, 3, 4], [5, 6, 7, 8, 9], [10, 11, 13, 14], [15, 16, 17, 18, 19], [20, 21, 22, 23, 24],
        [0, 5, 10, 15, 20], [1, 6, 11, 16, 21], [2, 7, 17, 22], [3, 8, 13, 18, 23], [4, 9, 14, 19, 24],
        [0, 6, 18, 24], [4, 8, 16, 20],
    ];

    private static IEnumerable<int> LineNumbers => Enumerable.Range(0, bingo_line.Length);

    public static IReadOnlyList<int> GetLine(int lineNo) => bingo_line[lineNo];

    public static bool IsIncludeWheelForLine(int lineNo) => bingo_line[lineNo].Length < ZevovuDadurData.Side;

    /// <summary>The full lines.</summary>
    public static List<int> GetHitLineNo(this ZevovuDadurData board) =>
        [.. LineNumbers.Where(line => !board.GapsOf(line).Any())];

    /// <summary>The cells that would fill a line.</summary>
    public static List<int> GetMissingBonusID(this ZevovuDadurData board) =>
        [.. LineNumbers.Where(board.LacksOne).SelectMany(board.GapsOf).Distinct()];

    /// <summary>The lines through a cell that lack one bonus, on whichever of their cells.</summary>
    public static IEnumerable<int> GetMissingBonusLine(this ZevovuDadurData board, int bonusId) =>
        LineNumbers.Where(line => bingo_line[line].Contains(bonusId) && board.LacksOne(line));

    private static bool LacksOne(this ZevovuDadurData board, int line) => board.GapsOf(line).Count() == 1;

    private static IEnumerable<int> GapsOf(this ZevovuDadurData board, int line) =>
        bingo_line[line].Where(id => board.CellList[id].IsEmpty);
}
