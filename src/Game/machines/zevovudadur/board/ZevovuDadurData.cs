using System.Globalization;

namespace VELKRovav.zevovudadur;

/// <summary>The bingo board of one bet. Its cells are numbered row by row from the top left.</summary>
public sealed class ZevovuDadurData(long totalBet)
{
    public const int Side = 5;
    public const int Cells = Side * Side;

    /// <summary>It never holds a bonus: it stands for the wheel.</summary>
    public const int Centre = 12;

    public long TotalBet => totalBet;

    public ZevovuDadurBonusCell[] CellList { get; } = [.. Enumerable.Repeat(ZevovuDadurBonusCell.Empty, Cells)];

    public IEnumerable<int> FilledIds => Enumerable.Range(0, Cells).Where(id => !CellList[id].IsEmpty);

    public static int GetBonusID(Position position) => position.Column + position.Row * Side;

    public static Position GetPosition(int bonusId) => new(bonusId % Side, bonusId / Side);

    /// <summary>The cells that a bonus spreads to in a super game: above, below, left and right.</summary>
    public static IEnumerable<int> GetSplitBonusIDs(Position position) =>
        ((Position[])[position with { Row = position.Row - 1 }, position with { Row = position.Row + 1 },
            position with { Column = position.Column - 1 }, position with { Column = position.Column + 1 }])
        .Where(neighbour => neighbour is { Column: >= 0 and < Side, Row: >= 0 and < Side })
        .Select(GetBonusID)
        .Where(id => id != Centre);

    /// <summary>Reads what <see cref="ToString"/> wrote; null for a damaged text.</summary>
    public static ZevovuDadurData? Parse(long totalBet, string? text)
    {
        if (text?.Split('/') is not { Length: Cells + 1 } fields)
        {
            return null;
        }
        var board = new ZevovuDadurData(totalBet);
        for (int id = 0; id < Cells; id++)
        {
            if (fields[id + 1].Split('-') is not [_, var tier, var amount]
                || !long.TryParse(amount, CultureInfo.InvariantCulture, out long coins))
            {
                return null;
            }
            board.Add(id, ZevovuDadurBonusCell.ReadTier(tier), coins);
        }
        return board;
    }

    public void Add(int position, JackpotType jType, long coins) =>
        CellList[position] = CellList[position].Add(jType, coins);

    public override string ToString() => string.Join('/', CellList
        .Select((cell, id) => FormattableString.Invariant($"{id}-{cell.jackpotType}-{cell.coins}"))
        .Prepend(totalBet.ToString(CultureInfo.InvariantCulture)));
}
