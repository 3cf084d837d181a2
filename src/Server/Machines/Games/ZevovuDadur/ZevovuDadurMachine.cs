namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>
/// Balloons fill a bingo board for each bet, whose full lines the client collects with an action. The wild in the
/// middle multiplies in free spins, and in every tenth free game the balloons spread to their neighbours.
/// </summary>
public sealed partial class ZevovuDadurMachine(ZevovuDadurData data) : Machine(data)
{
    public const int Balloon = 2;

    private const int Wild = 1;
    private const int Middle = 2;

    private readonly BalloonDealer _dealer = new(data);
    private readonly WeightedTable<int> _centreWilds =
        new(data.CentreWilds.Select(wild => KeyValuePair.Create(wild.Symbol, wild.Weight)));

    public override Habits Habits => new ZevovuDadurHabits();

    /// <summary>Tells the boards and the count as well, for a client whose own copies have fallen behind.</summary>
    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var own = reply.State.Get<Progress>();

        // A super game isn't over for the client until the bingo of its last spin has been collected.
        var openBet = own.Boards.Where(board => board.Value.IsSuper).Select(board => (long?)board.Key).FirstOrDefault();
        SuperCycle.Tell(reply, own.Count, openBet);
        WriteBoards(reply.Data, own.Boards);
        return reply;
    }

    protected override Outcome Evaluate(int[][] grid, Round round) =>
        Evaluate(grid, round, board => _dealer.Land(grid, board, round));

    protected override int MultiplierOf(LineWin win, int[][] grid, Round round) =>
        round.Game is not null && win.Cells.Contains((Middle, Middle))
            ? data.CentreWilds.First(wild => wild.Symbol == grid[Middle][Middle]).Multiplier
            : 1;

    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        if (action.Name is not ("wheel" or "bingo"))
        {
            return null;
        }
        if (action.Params.Member("total_bets").Number() is not (> 0 and <= int.MaxValue * 1000L and var bet))
        {
            return MachineReply.Refuse(state, "There is no such board.");
        }
        var board = state.Get<Progress>().Boards.GetValueOrDefault(bet) is { IsOpen: true } open ? open : null;
        return action.Name == "wheel"
            ? TellWheel(state, board, bet)
            : PayBingo(state, board, bet, action.Params.Member("coins"));
    }

    private static void WriteBoards(JsonObject reply, IReadOnlyDictionary<long, BingoBoard> boards) =>
        reply["bingo_boards"] = Json.ByBet(boards.Keys, bet =>
            Json.List(boards[bet].Cells, cell => new JsonArray(cell.Jackpot ?? "none", cell.Coins)));

    private static JsonArray Describe(List<(int Cell, Prize Prize)> prizes) => Json.List(prizes, each => new JsonArray(
        each.Cell % BingoBoard.Side, each.Cell / BingoBoard.Side, each.Prize.Jackpot ?? "TB", each.Prize.Coins));

    private static BingoBoard Add(BingoBoard board, List<(int Cell, Prize Prize)> prizes, bool spreads)
    {
        foreach (var (cell, prize) in prizes)
        {
            board = board.With(cell, prize);
            foreach (var neighbour in spreads ? BingoBoard.NeighboursOf(cell) : [])
            {
                board = board.With(neighbour, new(prize.Coins));
            }
        }
        return board;
    }

    private static MachineReply TellWheel(MachineState state, BingoBoard? board, long bet)
    {
        const int smallestPrize = 5;
        var prize = board is { Wheel.IsEmpty: false } ? board.Wheel : new(smallestPrize * bet);
        return new(new JsonObject { ["coins"] = prize.Coins, ["jp"] = prize.Jackpot ?? "" }, state);
    }

    /// <summary>Without an open bingo nothing is paid, and both sides begin a new board.</summary>
    private MachineReply? PayBingo(MachineState state, BingoBoard? board, long bet, JsonNode? claim)
    {
        if (board is null && state.Answers.GetValueOrDefault("bingo")?["coins"].Number() is { } last
            && last == claim.AtMost(last))
        {
            // The client has missed the answer to a bingo that is paid.
            return null;
        }
        var coins = claim.AtMost(board?.Worth(tier => Jackpots.Highest(tier, bet, state)) ?? 0);
        foreach (var tier in board?.Won.Select(prize => prize.Jackpot).OfType<string>() ?? [])
        {
            state = Jackpots.Reset(state, tier, bet);
        }

        var (paid, credit) = Books.Pay(state with { Own = state.Get<Progress>().Without(bet) }, coins);
        return new(new JsonObject { ["coins"] = coins }, paid, Credit: credit);
    }

    /// <param name="land">Deals the balloons for the board as it is before the spin.</param>
    private Outcome Evaluate(int[][] grid, Round round, Func<BingoBoard, List<(int Cell, Prize Prize)>> land)
    {
        grid[Middle][Middle] = round.Game is null ? Wild : _centreWilds.Draw(round.Random);
        var isSuper = round.Game?.SuperBet is not null;

        // A client that has come back to a free game at another bet shows another board.
        if (!isSuper && round.Request.TotalBets != round.Bet)
        {
            return base.Evaluate(grid, round);
        }
        var (own, arrears) = SettleForgotten(round);
        var before = own.Boards.GetValueOrDefault(round.Bet)
            ?? BingoBoard.Begin(round.Request.Extra.Member("bingo_table"), round.Bet);

        // The spin that wins a super game changes the client's board while the reels turn.
        var isClosed = before.IsOpen || Reached(Data.FreeSpins, CountScatters(grid, round)) > 0;
        var landed = isClosed ? [] : land(before);
        landed.ForEach(balloon => grid[balloon.Cell % BingoBoard.Side][balloon.Cell / BingoBoard.Side] = Balloon);
        var board = Add(before, landed, spreads: isSuper);
        var raised = isClosed ? [] : _dealer.Raise(board, landed, round);
        board = Add(board, raised, spreads: false);

        // A client that has missed a reply catches up from the board as it was before this spin.
        var outcome = Show(base.Evaluate(grid, round), landed, raised, arrears)
            .Writing(reply => WriteBoards(reply, new Dictionary<long, BingoBoard> { [round.Bet] = before }));
        if (!isClosed && board.IsOpen)
        {
            board = board with { IsSuper = isSuper, Wheel = board.NeedsWheel ? _dealer.TurnWheel(round) : default };
            outcome = outcome.Featuring("bingo");
        }
        var endsSuperGame = isSuper && round.Game!.Left == 1 && !outcome.WinsFreeSpins;
        own = endsSuperGame && !board.IsOpen ? own.Without(round.Bet) : own.With(round.Bet, board);
        if (round.Game is null && outcome.WinsFreeSpins && round.Bet >= data.SuperFrom)
        {
            (outcome, var count) = SuperCycle.Trigger(outcome, round, own.Count, board: null);
            own = own with { Count = count };
        }
        return outcome with { Own = own };
    }

    private static Outcome Show(Outcome outcome, List<(int Cell, Prize Prize)> landed,
        List<(int Cell, Prize Prize)> raised, long arrears)
    {
        if (landed.Count > 0)
        {
            outcome = outcome.Featuring("collect").Writing(reply => reply["bonus_features"] = Describe(landed));
        }
        if (raised.Count > 0)
        {
            outcome = outcome.Featuring("increase").Writing(reply => reply["prize_increased"] = Describe(raised));
        }
        return outcome with { Arrears = arrears };
    }

    /// <summary>Pays the open bingos that the client will never ask for, with their jackpots at the base.</summary>
    private (Progress Own, long Coins) SettleForgotten(Round round)
    {
        var (own, coins) = (round.State.Get<Progress>(), 0L);
        foreach (var (bet, board) in own.Boards)
        {
            var isForgotten = bet == round.Bet
                ? board.IsOpen && !board.IsShownBy(round.Request.Extra.Member("bingo_table"))
                : board.IsSuper && round.Game is null;
            if (isForgotten)
            {
                (own, coins) = (own.Without(bet), coins + board.Worth(tier => Jackpots[tier].BaseAt(bet)));
            }
        }
        return (own, coins);
    }
}
