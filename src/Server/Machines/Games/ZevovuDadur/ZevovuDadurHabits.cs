namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>
/// Shows its board with each spin, and collects a bingo at once. Its jackpots always stand at their highest.
/// </summary>
public class ZevovuDadurHabits : Habits
{
    public override SpinRequest Claiming(SpinRequest request, MachineState state)
    {
        var own = state.Get<Progress>();
        var bet = state.FindFreeGame(request.FreeSpinId)?.SuperBet ?? request.TotalBets;
        var extra = new JsonObject();

        // The server reads the table only for a new board and for an open bingo.
        if (own.Boards.GetValueOrDefault(bet) is not { IsOpen: false })
        {
            var board = own.Boards.GetValueOrDefault(bet)
                ?? BingoBoard.Begin(null, bet).With(FirstCell(state), new(bet / 2));
            extra["bingo_table"] = Json.List(board.Cells, cell => cell.IsEmpty ? 0 : Math.Max(1, cell.Coins));
        }
        return request with { Extra = extra };
    }

    public override ActionRequest? NextAction(MachineState state, long bet, Random random)
    {
        foreach (var (boardBet, board) in state.Get<Progress>().Boards)
        {
            if (board.IsOpen)
            {
                var name = board.NeedsWheel && !state.Answers.ContainsKey("wheel") ? "wheel" : "bingo";
                return new(name, new JsonObject { ["total_bets"] = boardBet });
            }
        }
        return null;
    }

    /// <summary>
    /// The cell that a new board begins with. The coins of the last bingo stand in for the client's chance.
    /// </summary>
    protected virtual int FirstCell(MachineState state)
    {
        const int prime = 1009;
        var cell = (int)((state.Answers.GetValueOrDefault("bingo")?["coins"].Number() ?? 0) % prime % 24);
        return cell < BingoBoard.Centre ? cell : cell + 1;
    }
}
