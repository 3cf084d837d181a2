namespace Rovav.Server.Machines.Games.ZividazArezez;

/// <summary>
/// Burning chillies pay anywhere, from five on a jackpot that grows with each paid spin. A free game gets its length
/// and its rules from a pick that is decided with its trigger, and every tenth one is a super game.
/// </summary>
public sealed class ZividazArezezMachine(ZividazArezezData data) : Machine(data)
{
    private const int Doubling = -2;
    private const int EasyRetrigger = -1;
    private const int LeastFires = 3;

    private static readonly int[] FireSymbols = [20, 21];

    private readonly WeightedTable<int> _picks = new(data.Picks);
    private readonly int _mostFires = data.Fires.Keys.Max();

    public override Habits Habits => field ??= new ZividazArezezHabits(data);

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var progress = state.Get<Progress>();
        SuperCycle.Tell(reply, progress.Count);
        WriteGrowth(reply.Data, progress, progress.Spins.Keys);
        return reply;
    }

    /// <summary>The client lets its jackpots grow before it asks, so they hold this spin's share already.</summary>
    protected override Round? Begin(MachineState state, SpinRequest request, Random random) => base.Begin(
        request.IsFreeSpin ? state : state with { Own = state.Get<Progress>().Spun(request.TotalBets) },
        request,
        random);

    protected override Board BoardFor(Round round) =>
        round.IsPaidFor && data.BoardsFrom.LastOrDefault(band => round.Bet >= band.Key).Value is { } name
            ? Boards[name]
            : base.BoardFor(round);

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = Burn(base.Evaluate(grid, round), round)
            .Writing(reply => WriteGrowth(reply, round.State.Get<Progress>(), [round.Bet]));
        if (!round.IsPaidFor || !outcome.WinsFreeSpins)
        {
            return outcome;
        }
        var progress = outcome.Own as Progress ?? round.State.Get<Progress>();
        var (counted, count) = SuperCycle.Trigger(Pick(outcome, round.Random), round, progress.Count);
        return counted with { Own = progress with { Count = count } };
    }

    /// <summary>With that award two scatters count as three.</summary>
    protected override int CountScatters(int[][] grid, Round round) =>
        base.CountScatters(grid, round) + (Has(round, EasyRetrigger) ? 1 : 0);

    protected override int MultiplierOf(LineWin win, int[][] grid, Round round) => FactorOf(round);

    protected override bool MayBeDealt(Outcome outcome, Round round) => outcome.Grid.CountOf(FireSymbols) <= _mostFires;

    protected override IEnumerable<Wish> ListWishes() =>
    [
        // The wins that are asked for by their size are those of the lines.
        .. base.ListWishes().Select(wish => wish with
        {
            IsMet = (outcome, round) => outcome.OtherWins.IsEmpty && wish.IsMet(outcome, round),
        }),
        Wish.Feature("fire"),
        Wish.Feature("jackpot"),
        Wish.Feature("jackpot") with
        {
            Name = "highest",
            LeastBet = data.Fires[_mostFires].OpenFrom,
            Build = round => Evaluate([[20, 20, 20], [20, 20, 20], [20, 20, 20], [7, 8, 9], [10, 11, 12]], round),
        },
        Wish.Feature("pick"),
        new("retrigger", (outcome, _) => outcome.Grid.CountOf(Data.Scatters) == 2) { After = "pick" },
        Wish.Feature("superfree") with
        {
            Prepare = (state, bet) =>
                state with { Own = state.Get<Progress>() with { Count = SuperCycle.Before(bet) } },
        },
    ];

    private static bool Has(Round round, int award) => round.Game?.Get<Picked>().Awards.Contains(award) == true;

    private static int FactorOf(Round round) => Has(round, Doubling) ? 2 : 1;

    /// <summary>
    /// Tells for each bet how far its jackpots have grown, the lowest first, so that the client shows what they would
    /// pay. A spin tells them as they were before it won one.
    /// </summary>
    private void WriteGrowth(JsonObject reply, Progress progress, IEnumerable<long> bets) =>
        reply["jackpot_growth"] = new JsonObject(bets.Select(bet => KeyValuePair.Create(
            $"{bet}",
            (JsonNode?)Json.List(
                data.Fires.Where(prize => prize.Value.Growth > 0).OrderBy(prize => prize.Key),
                prize => progress.GrowthOf(bet, prize.Key, prize.Value)))));

    /// <summary>
    /// The selected bet decides about the lock, as on the player's screen. A doubling leaves out the growth, which
    /// only gives back a share of earlier bets.
    /// </summary>
    private Outcome Burn(Outcome outcome, Round round)
    {
        var fires = outcome.Grid.CountOf(FireSymbols);
        outcome = outcome.Writing(reply => reply["jackpot_count"] = fires);
        if (!data.Fires.TryGetValue(fires, out var prize))
        {
            return outcome;
        }
        var progress = round.State.Get<Progress>();
        var isOpen = round.SelectedBet >= prize.OpenFrom;
        var start = (isOpen ? prize.Bets : prize.LockedBets) * round.Bet;
        var grown = isOpen && round.Game?.SuperBet is null ? progress.GrowthOf(round.Bet, fires, prize) : 0;
        var shown = round.Request.JackpotData.Member("jackpot").Item(fires - LeastFires).Within(start, start + grown);
        outcome = outcome.Winning("jackpot_wins", shown + ((FactorOf(round) - 1) * start));
        return prize.Growth == 0
            ? outcome.Featuring("fire")
            : outcome.Featuring("jackpot").Featuring($"{fires} fires") with { Own = progress.Won(round.Bet, fires) };
    }

    private Outcome Pick(Outcome outcome, Random random)
    {
        int[] pool = [.. data.Awards];
        random.Shuffle(pool);
        var awards = pool[.._picks.Draw(random)];
        outcome = outcome.Writing(reply => reply["choose_info"] = Json.Numbers(awards)) with
        {
            FreeSpins = outcome.FreeSpins + awards.Where(award => award > 0).Sum(),
            ChangeGame = game => game with { Own = new Picked { Awards = awards } },
        };
        return awards.Contains(Doubling) && awards.Contains(EasyRetrigger) ? outcome.Featuring("pick") : outcome;
    }

    /// <summary>Kept with a free game.</summary>
    public sealed record Picked
    {
        public int[] Awards { get; init; } = [];
    }
}
