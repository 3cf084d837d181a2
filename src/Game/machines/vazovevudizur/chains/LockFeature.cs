namespace VELKRovav.vazovevudizur;

/// <summary>Finds the way of a chain around diamonds that touch side by side. Row 0 is the lowest one.</summary>
public static class LockFeature
{
    /// <summary>No outline on the board has more pieces.</summary>
    private const int LongestOutline = 60;

    /// <summary>Free cells that a chain can enclose, as their first and last column in the middle row.</summary>
    private static readonly (int First, int Last)[] Holes = [(1, 1), (2, 2), (3, 3), (1, 2), (2, 3), (1, 3)];

    /// <summary>The closed outline of the cluster that a cell belongs to.</summary>
    /// <param name="bonusList">The cells of all diamonds.</param>
    /// <param name="left_top">The top cell of the cluster's first column; the first of the list when absent.</param>
    /// <returns>Nothing when the walk can't close, since it began at another cell.</returns>
    public static List<Chain> Lock(IReadOnlyList<Position> bonusList, Position? left_top)
    {
        var start = left_top ?? bonusList[0];
        List<Chain> chainList = [new(start, Direction.RIGHT)];
        while (chainList[^1] != new Chain(start, Direction.UP))
        {
            if (chainList.Count == LongestOutline)
            {
                LumexDebug.LogError($"The chain that begins at {start} doesn't close.");
                return [];
            }
            chainList.Add(GetNextChain(chainList[^1], bonusList));
        }
        return chainList;
    }

    /// <summary>Keeps the cluster on its right hand.</summary>
    public static Chain GetNextChain(Chain chain, IReadOnlyCollection<Position> bonusList)
    {
        var (cell, direction) = chain;
        var left = Turn(direction, -1);
        var ahead = Step(cell, direction);
        var corner = Step(ahead, left);
        if (!bonusList.Contains(ahead))
        {
            return new Chain(cell, Turn(direction, 1));
        }
        return bonusList.Contains(corner) ? new Chain(corner, left) : new Chain(ahead, direction);
    }

    /// <summary>
    /// Whether a diamond belongs to the cluster that a chain encloses. One with neighbours on all sides has no piece of
    /// it.
    /// </summary>
    public static bool IsWithin(Position bonus, IReadOnlyCollection<Chain> chainList)
    {
        int[] rows = [.. chainList.Where(piece => piece.cur_pos.Column == bonus.Column)
            .Select(piece => piece.cur_pos.Row)];
        return rows.Length > 0 && rows.Min() <= bonus.Row && rows.Max() >= bonus.Row;
    }

    /// <summary>A ring for each hole in the middle row that diamonds enclose on all eight sides.</summary>
    public static List<List<Chain>> CenterChain(IReadOnlyCollection<Position> bonusList) =>
    [
        .. Holes.Select(hole => (First: new Position(hole.First, 1), Last: new Position(hole.Last, 1)))
            .Where(hole => IsSurround(hole.First, hole.Last, bonusList))
            .Select(hole => DrawRing(hole.First, hole.Last)),
    ];

    public static bool IsSurround(Position left_position, Position right_position,
        IReadOnlyCollection<Position> bonusList)
    {
        for (int column = left_position.Column - 1; column <= right_position.Column + 1; column++)
        {
            for (int row = left_position.Row - 1; row <= left_position.Row + 1; row++)
            {
                bool isInside = row == left_position.Row && column >= left_position.Column
                    && column <= right_position.Column;
                if (bonusList.Contains(new Position(column, row)) == isInside)
                {
                    return false;
                }
            }
        }
        return true;
    }

    private static List<Chain> DrawRing(Position first, Position last)
    {
        var cells = Enumerable.Range(first.Column, last.Column - first.Column + 1)
            .Select(column => new Position(column, first.Row))
            .ToArray();
        return
        [
            new(first, Direction.UP),
            .. cells.Select(cell => new Chain(cell, Direction.RIGHT)),
            new(last, Direction.DOWN),
            .. cells.Select(cell => new Chain(cell, Direction.LEFT)),
            new(first, Direction.UP),
        ];
    }

    private static Direction Turn(Direction direction, int quarters) =>
        (Direction)(((int)direction + quarters + 4) % 4);

    private static Position Step(Position cell, Direction direction) => direction switch
    {
        Direction.RIGHT => cell with { Column = cell.Column + 1 },
        Direction.DOWN => cell with { Row = cell.Row - 1 },
        Direction.LEFT => cell with { Column = cell.Column - 1 },
        _ => cell with { Row = cell.Row + 1 },
    };
}
