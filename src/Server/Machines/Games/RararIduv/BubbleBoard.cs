namespace Rovav.Server.Machines.Games.RararIduv;

/// <summary>The server's copy of a player's bubbles.</summary>
/// <param name="Burst">A bit for each cell whose bubble has burst.</param>
/// <param name="Staked">All bets since the last pick game.</param>
public sealed record BubbleBoard(int Burst, long Staked)
{
    private const int Columns = 5;
    private const int CellCount = 20;
    private const int AllCells = (1 << CellCount) - 1;

    public BubbleBoard()
        : this(0, 0)
    {
    }

    public bool IsFull() => Burst == AllCells;

    /// <param name="cells">Rows count from the top.</param>
    public BubbleBoard Spun(long bet, IEnumerable<(int Column, int Row)> cells) =>
        new(cells.Aggregate(Burst, (burst, cell) => burst | (1 << (cell.Column + (cell.Row * Columns)))), Staked + bet);

    /// <summary>Tells the client, whose own board may have drifted.</summary>
    public void Write(JsonObject reply) =>
        reply["burst_bubbles"] = Json.Numbers(
            Enumerable.Range(0, CellCount).Where(cell => (Burst & (1 << cell)) != 0));
}
