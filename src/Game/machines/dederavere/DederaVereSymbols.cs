using VELKCom;

namespace VELKRovav.dederavere;

/// <summary>The ids of the machine's symbols, and what stands for them in each column.</summary>
public static class DederaVereSymbols
{
    public const int Empty = -1;
    public const int Scatter = Constants.ITEM_SCATTER_ID;
    public const int Bonus = Constants.ITEM_BONUS_ID;
    public const int Pink = 13;
    public const int Blue = 14;
    public const int SuperScatter = 27;

    public const int LastColumn = 4;

    /// <summary>Three sets of blank cells follow: for the first column, the middle ones and the last.</summary>
    private const int FirstBlank = 15;
    private const int BlanksInSet = 4;

    public static IReadOnlyList<int> Bonuses { get; } = [Bonus, Pink, Blue];

    public static bool IsBonus(int id) => id is Bonus or Pink or Blue;

    /// <summary>The outer columns have three rows, in the respins too.</summary>
    public static bool IsOuter(int column) => column is 0 or LastColumn;

    /// <summary>What ends the names of a bonus symbol's animations.</summary>
    public static string ColorOf(int id) => id switch { Pink => "_pink", Blue => "_blue", _ => "" };

    /// <summary>What a reel shows for an id of the server's.</summary>
    public static int OnReel(int id, int column) => (id, column) switch
    {
        (Bonus, 0) => Blue,
        (Bonus, LastColumn) => Pink,
        (Empty, _) => Chance.Next(16, 24),
        _ => id,
    };

    /// <summary>What a cell of the respins shows: a bonus symbol, or a blank of its column's set.</summary>
    public static int InCell(int id, int column) => id switch
    {
        Bonus or Pink or Blue => OnReel(id, column),
        > Bonus and < Pink => Blank(id, column),
        >= FirstBlank and < SuperScatter => Blank(id - FirstBlank, column),
        _ => Blank(Chance.Next(BlanksInSet), column),
    };

    /// <param name="place">In the column's set; it wraps around.</param>
    public static int Blank(int place, int column) =>
        FirstBlank + BlanksInSet * column switch { 0 => 0, LastColumn => 2, _ => 1 } + place % BlanksInSet;
}
