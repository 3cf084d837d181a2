namespace VELKRovav.rarariduv;

/// <summary>The machine's symbol ids, and how its rows and columns are counted.</summary>
public static class RararIduvSymbols
{
    public const int ScatterId = 0;
    public const int BonusId = 2;

    /// <summary>Added to an id, it gives the same symbol four rows tall.</summary>
    public const int GiantOffset = 12;
    public const int GiantScatterId = ScatterId + GiantOffset;
    public const int GiantBonusId = BonusId + GiantOffset;

    public const int ReelRows = 4;

    /// <summary>The reels are the lower half of these.</summary>
    public const int GridRows = 8;

    /// <summary>Turns a row of the grid, which counts from the top, into one of a series' reply, and back.</summary>
    public static int FromBottom(int row) => GridRows - 1 - row;

    /// <summary>Whether a column of the present game shows one giant symbol for three reels.</summary>
    public static bool IsGiantColumn(int column) => ThemeSession.Instance.IsFreeSpin() && column % 3 == 1;

    /// <summary>The column of the free game that shows a reel of one of its two halves.</summary>
    public static int GetFreeColumn(int half, int reel) => 3 * half + reel switch
    {
        0 => 0,
        4 => 2,
        _ => 1,
    };
}
