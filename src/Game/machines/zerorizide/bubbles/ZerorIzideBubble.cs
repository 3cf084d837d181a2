using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

/// <summary>A bubble on the reels.</summary>
/// <param name="X">Its left column.</param>
/// <param name="Y">Its lower row, counted from the bottom.</param>
/// <param name="Size">Cells along each edge: 1 or 2.</param>
/// <param name="Type">Its jackpot; see <see cref="ZerorIzideJackPotType"/>.</param>
/// <param name="UseState">0 until its jackpot has been won.</param>
public sealed record ZerorIzideBubble(int X, int Y, int Size, int Type, int UseState)
{
    private const int Columns = 5;
    private const int Rows = ZerorIzideThemeConfigData.AllRows;

    public string TypeName => ZerorIzideJackPotType.JackPotType(Type);

    public bool HasJackpot => Type >= 0 && UseState == 0;

    public bool IsInTopRow => Y >= Rows - 1;

    public static ZerorIzideBubble FromReply(JsonNode? bubble) => new(
        JsonUtil.ParseInt(0, bubble![0]), JsonUtil.ParseInt(0, bubble[1]), JsonUtil.ParseInt(0, bubble[2]),
        ZerorIzideJackPotType.JackPotType(bubble[3]?.ToString() ?? ""), 0);

    /// <summary>Whether a bonus symbol has landed under it.</summary>
    public bool IsReached(ZerorIzideSpinResult? result) =>
        result is not null && Block(X, Y, Size).Any(cell => result.HasBonus(cell.Column, Rows - 1 - cell.Row));

    /// <summary>What it turns wild. Rows count from the top, as those of the reels do.</summary>
    /// <param name="isBurst">It reaches a cell further, the big one without the corners.</param>
    public IEnumerable<Position> GetWildCells(bool isBurst)
    {
        if (!isBurst)
        {
            return Block(X, Y, Size);
        }
        var splash = Block(X - 1, Y - 1, Size + 2);
        return Size == 1
            ? splash
            : splash.Where(cell => !IsOutside(cell.Column - X) || !IsOutside(Rows - 1 - cell.Row - Y));
    }

    private bool IsOutside(int place) => place < 0 || place >= Size;

    private static IEnumerable<Position> Block(int left, int bottom, int size) =>
        from column in Enumerable.Range(left, size)
        from height in Enumerable.Range(bottom, size)
        where column is >= 0 and < Columns && height is >= 0 and < Rows
        select new Position(column, Rows - 1 - height);
}
