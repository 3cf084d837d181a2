namespace Rovav.Server.Machines.Games.ZirorIvuza;

/// <summary>
/// Each line of lotus flowers wins free spins. A player who has many of them left may take coins instead.
/// </summary>
public sealed class ZirorIvuzaMachine(ZirorIvuzaData data) : Machine(data)
{
    public const string Credit = "collect_free_coins";

    private const int Lotus = 0;
    private const string Scales = "scales";

    private readonly WeightedTable<int> _credits = new(data.Credits);

    public override Habits Habits => new TakesCoins(data.LeastSpinsToWeigh);

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        var spins = data.SpinsPerLine * outcome.Lines.Count(line => line.Symbol == Lotus);
        outcome = outcome with { FreeSpins = spins };
        return round.Game is null && spins >= data.LeastSpinsToWeigh ? outcome.Featuring(Scales) : outcome;
    }

    /// <summary>Pays for the spins that the server has counted, with all that the game has won, and ends it.</summary>
    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        // A press between two spins is answered after the next one, so one spin less is enough.
        if (action.Name != Credit
            || state.FindFreeGame(action.Params.Member("free_spin_id").Number()) is not { } game
            || game.Left < data.LeastSpinsToWeigh - 1)
        {
            return null;
        }

        var coins = game.Bet * game.Left * _credits.Draw(random) / data.LineBets;
        var reply = new JsonObject { ["left_wins"] = coins, ["total_wins"] = game.Wins + coins };
        return new(reply, state.Without(game), Credit: game.Wins + coins);
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("freespin", (outcome, _) => outcome.WinsFreeSpins && !outcome.Has(Scales)),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        Wish.Feature(Scales),
        Wish.Answer("balance", Credit) with { After = Scales },

        // To the server it is the same request, whether it comes before the first free spin or after it.
        Wish.Answer("latebalance", Credit) with { After = Scales },
    ];

    /// <summary>Takes the coins whenever they are offered.</summary>
    private sealed class TakesCoins(int leastSpins) : Habits
    {
        public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
            state.FreeGames is [var game] && game.Left >= leastSpins
                ? new(Credit, new JsonObject { ["free_spin_id"] = game.Id, ["free_spin_left"] = game.Left })
                : null;
    }
}
