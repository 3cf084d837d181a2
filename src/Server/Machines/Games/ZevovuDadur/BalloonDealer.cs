namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>Decides what comes onto a board. It deals nothing that the client would change or drop.</summary>
internal sealed class BalloonDealer(ZevovuDadurData data)
{
    private const int Cells = BingoBoard.Side * BingoBoard.Side;

    /// <summary>A board with no more cells than this is new enough for the clown to visit it often.</summary>
    private const int FewCells = 2;

    private readonly Prizes _balloons = new(data.Balloons, data.Jackpots);
    private readonly Prizes _wheel = new(data.Wheel, data.Jackpots);
    private readonly Prizes _raises = new(data.Raises, data.Jackpots);

    /// <summary>Balloons on random cells, but on no scatter and not in the centre.</summary>
    public List<(int Cell, Prize Prize)> Land(int[][] grid, BingoBoard board, Round round)
    {
        var chance = round.Game switch
        {
            null => data.Landing.Last(band => band.Key <= round.Bet).Value,
            { SuperBet: null } => data.FreeLanding,
            _ => data.SuperLanding,
        };
        List<(int, Prize)> landed = [];
        for (var cell = 0; cell < Cells; cell++)
        {
            if (round.Random.NextDouble() < chance && cell != BingoBoard.Centre
                && !data.Scatters.Contains(grid[cell % BingoBoard.Side][cell / BingoBoard.Side]))
            {
                landed.Add((cell,
                    _balloons.Draw(round.Bet, AllowsJackpots(round)
                        && board.Cells[cell].Jackpot is null, round.Random)));
            }
        }
        return landed;
    }

    /// <summary>A balloon with coins on each cell of a line.</summary>
    public List<(int Cell, Prize Prize)> Fill(int[] line, Round round) =>
        [.. line.Select(cell => (cell, _balloons.Draw(round.Bet, allowsJackpot: false, round.Random)))];

    /// <summary>Now and then the clown brings coins for two or three cells. He never fills a line.</summary>
    /// <param name="board">With this spin's balloons, whose cells he leaves alone: they haven't arrived when he
    /// comes.</param>
    public List<(int Cell, Prize Prize)> Raise(BingoBoard board, List<(int Cell, Prize Prize)> landed, Round round)
    {
        var isNew = board.Cells.Count(cell => !cell.IsEmpty) <= FewCells;
        if (round.Game is not null || board.IsOpen
            || round.Random.NextDouble() >= (isNew ? data.NewBoardRaiseChance : data.RaiseChance))
        {
            return [];
        }
        int[] cells = [.. Enumerable.Range(0, Cells)
            .Except([BingoBoard.Centre, .. landed.Select(balloon => balloon.Cell)])];
        round.Random.Shuffle(cells);
        List<(int, Prize)> raised = [];
        foreach (var cell in cells.Take(round.Random.Next(2, 4)))
        {
            var prize = _raises.Draw(round.Bet, allowsJackpot: false, round.Random);
            if (board.With(cell, prize) is { IsOpen: false } next)
            {
                board = next;
                raised.Add((cell, prize));
            }
        }
        return raised;
    }

    public Prize TurnWheel(Round round) => _wheel.Draw(round.Bet, AllowsJackpots(round), round.Random);

    /// <summary>The client's meters show the selected bet, so a super game at another bet deals none.</summary>
    private static bool AllowsJackpots(Round round) => round.Bet == round.SelectedBet;
}
