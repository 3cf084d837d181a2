namespace Rovav.Server.Machines;

/// <summary>For machines whose client shows wilds that stand on top of each other on winning lines as one.</summary>
public static class TallWild
{
    /// <summary>The largest win, in total bets, whose celebration doesn't cover the reels.</summary>
    private const int MostWin = 10;

    public static Wish For(MachineData machine) => new("tallwild", (outcome, round) =>
        outcome is { Series: null, WinsFreeSpins: false } && outcome.Coins < MostWin * round.Bet
        && outcome.Lines.SelectMany(win => win.Cells)
            .Where(cell => machine.Wilds.Contains(outcome.Grid[cell.Column][cell.Row]))
            .ToHashSet() is var wilds
        && wilds.Any(cell => wilds.Contains((cell.Column, cell.Row + 1))));
}
