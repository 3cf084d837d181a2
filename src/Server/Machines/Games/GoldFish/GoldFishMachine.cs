namespace Rovav.Server.Machines.Games.GoldFish;

/// <summary>
/// Pearls fill a meter above their reel, and a full meter makes the reel wild for three spins. Each bet has its own
/// meters. Every tenth free game is a super game, with shorter ones.
/// </summary>
public sealed class GoldFishMachine(MachineData data) : Machine(data)
{
    private const int Wild = 1;
    private const int OnePearl = 2;
    private const int ThreePearls = 4;

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var progress = state.Get<Progress>();
        SuperCycle.Tell(reply, progress.Count);
        reply.Data["wild_cols_by_bet"] = Json.ByBet(progress.Meters.Keys, bet => Pairs(progress.MetersAt(bet)));
        return reply;
    }

    protected override Board BoardFor(Round round) =>
        round.IsPaidFor && round.State.Get<Progress>().HasShortMeters() ? Boards["short"] : base.BoardFor(round);

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var progress = round.State.Get<Progress>();
        var before = progress.MetersAt(round.SelectedBet);
        if (round.IsPaidFor && progress.HasShortMeters())
        {
            // Points saved up at other bets would otherwise turn their reels gold for nothing, once in every cycle.
            // The client takes the same points away as the spin starts.
            before = [.. before.Select((meter, column) => meter.Shortened(column))];
        }
        var outcome = base.Evaluate(grid, round);
        if (before.Any(meter => meter.IsGold))
        {
            outcome = PayGoldReels(outcome, before, round);
        }
        if (round.IsPaidFor && outcome.WinsFreeSpins)
        {
            (outcome, var count) = SuperCycle.Trigger(outcome, round, progress.Count, claim: "avg_bet");
            progress = progress with { Count = count };
        }

        int[] points = [.. grid.Select((reel, column) => before[column].IsGold ? 0 : reel.Sum(PointsOf))];
        var after = Meter.Advance(before, points, progress.HasShortMeters());
        if (points.Sum() > 0)
        {
            outcome = outcome.Featuring(after.Where((meter, column) => meter.IsGold && !before[column].IsGold).Any()
                ? "gold"
                : "collect");
        }
        return outcome.Writing(reply => reply["wild_cols"] = Pairs(after)) with
        {
            Own = progress with { Meters = progress.Meters.SetItem(round.SelectedBet, after) },
        };
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        // The common outcomes leave the meters alone, so that one doesn't make the next impossible.
        .. base.ListWishes().Select(wish => wish with
        {
            IsMet = (outcome, round) => !Collects(outcome) && wish.IsMet(outcome, round),
        }),

        // Two gold reels side by side can't help winning.
        new("none", (outcome, _) =>
            !Collects(outcome) && !outcome.WinsFreeSpins && (outcome.Coins == 0 || outcome.Has("gold reels"))),
        Wish.Feature("collect"),
        Wish.Feature("gold"),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        Wish.Feature("superfree") with
        {
            Prepare = (state, bet) =>
                state with { Own = state.Get<Progress>() with { Count = SuperCycle.Before(bet) } },
        },
    ];

    private static bool Collects(Outcome outcome) => outcome.Has("collect") || outcome.Has("gold");

    private static int PointsOf(int symbol) => symbol is >= OnePearl and <= ThreePearls ? symbol - OnePearl + 1 : 0;

    private static JsonArray Pairs(Meter[] meters) =>
        Json.List(meters, meter => new JsonArray(meter.Count, meter.IsGold ? 1 : 0));

    /// <summary>
    /// A reel that the client shows plain pays as a plain one. That is all a claim does: if it could hold a meter back,
    /// a forger would let all five fill together.
    /// </summary>
    private Outcome PayGoldReels(Outcome outcome, Meter[] meters, Round round)
    {
        var claims = round.Request.Extra.Member("wild_cols");
        var wilds = outcome.Grid.Map((column, _, symbol) =>
            meters[column].IsGold && claims.Item(column).Item(1).Number() != 0 ? Wild : symbol);
        var (lines, coins) = PayLines(wilds, BoardFor(round), round);
        return outcome.Featuring("gold reels") with { Lines = lines, LineCoins = coins };
    }
}
