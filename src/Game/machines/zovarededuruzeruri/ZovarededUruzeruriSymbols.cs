using System.Numerics;
using VELKCom;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// The machine's symbols, and the places of a free game. That one has three reels, on the first, third and fifth column
/// of the base game. The middle one shows a single giant symbol, which the server sends as three columns full of it.
/// </summary>
internal static class ZovarededUruzeruriSymbols
{
    public const int BONUS_ID = Constants.ITEM_BONUS_ID;
    public const int BONUS_ID_2 = BONUS_ID + GiantOffset;
    public const int SCATTER_ID_2 = Constants.ITEM_SCATTER_ID + GiantOffset;

    /// <summary>The reel of the giant symbol.</summary>
    public const int GiantColumn = 1;

    private const int GiantOffset = 12;
    private const int DimmedOffset = 22;
    private const int FirstOrdinary = 3;
    private const int LastOrdinary = 11;

    public static bool IsFree => ThemeSession.Instance.IsFreeSpin();

    public static bool IsBonus(Item item) => item.symbol.ItemID is BONUS_ID or BONUS_ID_2;

    public static bool IsGiantReel(int column) => IsFree && column == GiantColumn;

    public static Item GetGiant(int id) => new(RovavResourcesLoader.GetSymbol(id + GiantOffset));

    /// <summary>In a series everything but the headlamps is dark. Giant symbols have no dark copies.</summary>
    public static int GetDimmed(int id) => id switch
    {
        >= FirstOrdinary and <= LastOrdinary => id + DimmedOffset,
        < BONUS_ID => Rovav.Engine.Chance.Next(FirstOrdinary, LastOrdinary + 1) + DimmedOffset,
        _ => id,
    };

    /// <summary>Turns a cell as the server counts them into one of the reels in sight.</summary>
    public static Position ToReels(Position cell) => (IsFree, cell.Column) switch
    {
        (false, _) or (_, 0) => cell,
        (_, 4) => cell with { Column = 2 },
        _ => new Position(GiantColumn, 0),
    };

    /// <param name="find">Where the base game has a cell.</param>
    public static Vector2 FindPlace(int column, int row, Func<int, int, Vector2> find) =>
        IsFree ? find(2 * column, column == GiantColumn ? 1 : row) : find(column, row);
}
