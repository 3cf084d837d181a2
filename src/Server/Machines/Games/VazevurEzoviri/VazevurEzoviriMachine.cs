namespace Rovav.Server.Machines.Games.VazevurEzoviri;

/// <summary>
/// Gold wilds shatter the low symbols, any spin may start the lantern bonus, and every fifth free game is a super game
/// at the average bet. The client's count and average are never read: it takes over the server's.
/// </summary>
public sealed class VazevurEzoviriMachine : Machine
{
    private const int GoldWild = 2;
    private const int FirstLow = 7;
    private const int Cycle = 5;

    private readonly VazevurEzoviriData _data;
    private readonly WeightedTable<int> _refill;
    private readonly LanternBonus _lanterns;

    public VazevurEzoviriMachine(VazevurEzoviriData data)
        : base(data)
    {
        _data = data;
        _refill = new(data.Refill);
        _lanterns = new(data, Jackpots);
    }

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var count = state.Get<Progress>().Count;
        var superBet = reply.State.FreeGames.Select(game => game.SuperBet).FirstOrDefault();
        WriteCount(reply.Data, count with { AverageBet = superBet ?? count.AverageBet });
        reply.Data["jackpot_stairs"] = Json.List(_data.Lanterns.Stairs, stack => Json.List(stack, entry => entry));
        return reply;
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        if (grid.CountOf(GoldWild) > 0)
        {
            outcome = Cascade(outcome, round);
        }

        // A wish gets the bonus when it asks for luck and never otherwise, so that a "bigwin" is one of the reels.
        if (!outcome.WinsFreeSpins && (round.Wish?.IsLucky ?? round.Random.NextDouble() < _data.Lanterns.Chance))
        {
            outcome = _lanterns.Play(outcome, round);
        }
        return round.IsPaidFor && outcome.WinsFreeSpins ? LightLamp(outcome, round) : outcome;
    }

    protected override IEnumerable<Wish> ListWishes()
    {
        var bonus = Wish.Feature("respin") with { IsLucky = true };
        return
        [
            .. base.ListWishes(),
            bonus,
            Wish.Feature("cascade"),
            Wish.Feature("merge") with { IsLucky = true },
            new("superfree", (outcome, _) => outcome.WinsFreeSpins) { Prepare = BeforeSuperGame },
            new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
            bonus with { Name = "superrespin", After = "superfree" },
            new("cascaderespin", (outcome, _) => outcome.Has("cascade") && outcome.Has("respin")) { IsLucky = true },
        ];
    }

    /// <summary>The earlier bets were a little lower, so that the average is none that the player can choose.</summary>
    private static MachineState BeforeSuperGame(MachineState state, long bet) =>
        state with { Own = new Progress { Count = new(Cycle - 1, Cycle - 1, bet * 37 / 40) } };

    /// <summary>
    /// Only the bets that light a lamp make the average. With all spins in it, a raise would weigh more the sooner the
    /// lamps had come, and a player who timed his raises would beat the house. The last bet counts twice, since it wins
    /// no ordinary free game besides.
    /// </summary>
    private static Outcome LightLamp(Outcome outcome, Round round)
    {
        var count = round.State.Get<Progress>().Count.Spun(round.Bet);
        var isSuper = count.Triggers % Cycle == Cycle - 1;
        count = (isSuper ? count.Spun(round.Bet) : count) with { Triggers = count.Triggers + 1 };
        outcome = outcome.Writing(reply => WriteCount(reply, count));
        return !isSuper
            ? outcome with { Own = new Progress { Count = count } }
            : outcome.Featuring("superfree") with
            {
                Own = new Progress { Count = new(count.Triggers) },
                ChangeGame = game => game with { SuperBet = count.AverageBet, Board = "super" },
            };
    }

    private static void WriteCount(JsonObject reply, TriggerCount count) =>
        (reply["free_triggers"], reply["avg_bet"]) = (count.Triggers, count.AverageBet);

    /// <summary>Only the first grid and the last one pay their lines.</summary>
    private Outcome Cascade(Outcome spin, Round round)
    {
        List<int[][]> grids = [Drop(spin.Grid, round.Random)];
        while (grids[^1].Any(column => column.Any(symbol => symbol >= FirstLow)))
        {
            grids.Add(Drop(grids[^1], round.Random));
        }
        var (lines, coins) = PayLines(grids[^1], BoardFor(round), round);
        return spin.Featuring("cascade").Winning("fade_away_wins", coins).Writing(reply =>
        {
            var features = Writer.Result(new(grids[^1]) { Lines = lines, LineCoins = coins }, round.Bet);
            features["fade_away_item_lists"] = Json.List(grids, Json.Grid);
            reply["gold_wild_count"] = spin.Grid.CountOf(GoldWild);
            reply["fade_away_features"] = features;
        });
    }

    private int[][] Drop(int[][] grid, Random random) => Array.ConvertAll(grid, column => column
        .Where(symbol => symbol < FirstLow)
        .Concat(column.Where(symbol => symbol >= FirstLow).Select(_ => _refill.Draw(random)))
        .ToArray());

    public sealed record Progress
    {
        /// <summary>
        /// The triggers are all that the player has ever had; the average begins anew with a super game.
        /// </summary>
        public TriggerCount Count { get; init; } = new();
    }
}
