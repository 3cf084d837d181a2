using System.Globalization;

namespace Rovav.Server.Machines.Games.RedevidUrozud;

/// <summary>A square bubble that rises by one cell with each spin of its game.</summary>
/// <param name="Column">Its middle.</param>
/// <param name="Row">Its middle in half cells, above that of the lowest row.</param>
/// <param name="Size">In cells: 1, 3 or 5.</param>
/// <param name="Prize">Total bets, or the name of a jackpot.</param>
/// <param name="Bet">The bet that it was born at, which is all that it can ever be worth.</param>
public sealed record Bubble(int Column, int Row, int Size, string Prize, long Bet)
{
    private const int HighestRow = 3;

    /// <summary>Null for a jackpot.</summary>
    public decimal? Bets { get; } = decimal.TryParse(Prize, CultureInfo.InvariantCulture, out var bets) ? bets : null;

    /// <summary>One that has just reached the lowest row.</summary>
    public static Bubble Born(int column, int size, string prize, long bet) => new(column, 1 - size, size, prize, bet);

    public Bubble Risen() => this with { Row = Row + 2 };

    public bool IsGone() => Row - Size + 1 > 2 * HighestRow;

    public bool Covers(int column, int row) => 2 * Math.Abs(column - Column) < Size && Math.Abs(2 * row - Row) < Size;

    public bool Touches(Bubble other) =>
        2 * Math.Abs(Column - other.Column) < Size + other.Size && Math.Abs(Row - other.Row) < Size + other.Size;

    /// <summary>The bubble as the client reads and stores it.</summary>
    public JsonNode Describe() => new JsonArray(Column, Row, Size, Bets is null ? Prize : "TB", Bets ?? 0);
}
