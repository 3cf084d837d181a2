namespace Rovav.Server.Machines.Games.RorevUdodid;

/// <summary>
/// Piggy Rush. Pigs carry values and fill a bar that leads along a map; five of them win free spins, in which every pig
/// pays what those five carried. A reel of its own wins the jackpots.
/// </summary>
public sealed partial class RorevUdodidMachine(RorevUdodidData data) : Machine(data)
{
    public const string WheelAction = "wheel";
    public const string SuperAction = "super_free";

    private const int Pig = 0;
    private const int ExtraSpins = 5;
    private const string LockedBoard = "locked";

    private readonly SuperBoards _superBoards = new(data);
    private readonly WeightedTable<int> _pigValues = new(data.PigValues);
    private readonly WeightedTable<int> _wheel =
        new(data.Wheel.Select((segment, index) => KeyValuePair.Create(index, segment.Weight)));

    public override Habits Habits => new RorevUdodidHabits();

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var isFirstVisit = state.Own is null;
        var reply = base.Enter(
            isFirstVisit ? state with { Own = new Journey { Pigs = data.PigsOnFirstBar } } : state, level);
        reply.Data["collection_threshold"] = data.PigsPerBar;
        reply.Data["map"] = reply.State.Get<Journey>().Describe();
        return reply;
    }

    protected override Board BoardFor(Round round) => round.Game switch
    {
        { SuperBet: not null } game => _superBoards[game.Get<PigGame>().Boosters],
        null when IsLocked(round) => Boards[LockedBoard],
        _ => base.BoardFor(round),
    };

    /// <summary>
    /// Who plays his first spins at a bet that fills no bar mustn't wait longer for a feature than others do. So he wins
    /// a free game when his pigs would have filled the first one.
    /// </summary>
    protected override Outcome Draw(Round round)
    {
        var outcome = base.Draw(round);
        var missing = data.PigsPerBar - data.PigsOnFirstBar;
        var isDue = round is { Game: null, Wish: null }
            && round.State.Get<Journey>().LostPigs < missing && (outcome.Own as Journey)?.LostPigs >= missing;
        while (isDue && !outcome.WinsFreeSpins)
        {
            outcome = base.Draw(round);
        }
        return outcome;
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        if (round.Game is not { } game)
        {
            return SpinJackpotReel(Collect(ShowValues(outcome, round), round), round);
        }

        var pigs = outcome.Scatters;
        outcome = outcome.Winning("bonus_wins", pigs * game.Get<PigGame>().CoinsPerPig)
            .Writing(reply => reply["bonus_count"] = pigs);
        if (game.SuperBet is null)
        {
            return SpinJackpotReel(outcome, round);
        }
        var journey = round.State.Get<Journey>();
        return outcome with { FreeSpins = 0, Own = IsUnplayedSuperGame(game) ? journey.AfterBank() : journey };
    }

    /// <summary>
    /// Nothing that the client sends along is read. Its average bet leaves out the bets that fill the bar at low levels,
    /// and goes on from bar to bar.
    /// </summary>
    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        var journey = state.Get<Journey>();
        return (action.Name, journey) switch
        {
            (WheelAction, { IsWaiting: true, IsAtBank: false }) =>
                TurnWheel(state, journey, journey.Bar.AverageBet, random),
            (SuperAction, { IsWaiting: true, IsAtBank: true }) =>
                GrantSuperGame(state, journey, journey.Section.AverageBet, random),
            _ => null,
        };
    }

    private static bool IsLocked(Round round) => round.Bet < Journey.UnlockBet(round.Request.Level);

    private static bool IsUnplayedSuperGame(FreeGame game) => game.SuperBet is not null && game.Left == game.Count;

    /// <summary>
    /// In the base game the values pay nothing; their sum goes with the free game that the pigs may win.
    /// </summary>
    private Outcome ShowValues(Outcome outcome, Round round)
    {
        var pigs = outcome.Grid.Cells(symbol => symbol == Pig)
            .Select(cell => (cell.Column, cell.Row, Value: _pigValues.Draw(round.Random)))
            .ToArray();
        var sum = pigs.Sum(pig => pig.Value) * round.Bet / 100;
        return outcome.Writing(reply =>
        {
            reply["bonus_count"] = pigs.Length;
            reply["bonus_wins"] = sum;
            reply["bonus_features"] =
                Json.List(pigs, pig => new JsonArray(pig.Column, pig.Row, "TB", pig.Value / 100m));
        }) with
        {
            ChangeGame = game =>
                game with { Own = new PigGame { CoinsPerPig = sum }, Extra = new() { ["bonus_wins"] = sum } },
        };
    }

    /// <summary>The reply tells how the map stood before the spin, so that a client that differs can follow.</summary>
    private Outcome Collect(Outcome outcome, Round round)
    {
        var before = round.State.Get<Journey>();
        outcome = outcome.Writing(reply => reply["map"] = before.Describe());
        return outcome with
        {
            Own = !IsLocked(round) ? before.Spun(round.Bet, outcome.Scatters, data.PigsPerBar)
                : round.Bet < Journey.UnlockBet(level: 1)
                    ? before with { LostPigs = before.LostPigs + outcome.Scatters }
                    : before,
        };
    }

    private Outcome SpinJackpotReel(Outcome outcome, Round round)
    {
        foreach (var (tier, spins) in data.SpinsToJackpot)
        {
            if (round.Random.Next(round.Wish is { IsLucky: true } ? data.SpinsToJackpot.Count : spins) == 0)
            {
                return outcome.Winning(Jackpots.Win(tier, round)).Writing(reply => reply["jackpot"] = tier);
            }
        }
        return outcome;
    }

    private MachineReply TurnWheel(MachineState state, Journey journey, long bet, Random random)
    {
        var hit = _wheel.Draw(random);
        var coins = data.Wheel[hit].Bets * bet;
        var answer = new JsonObject
        {
            ["hit_index"] = hit,
            ["coins"] = coins,
            ["wheel_info"] = Json.List(data.Wheel.Index(), segment =>
                new JsonArray(
                    segment.Index == 0 ? Journey.NamesOf(journey.Offer)[0] : "coins", segment.Item.Bets * bet)),
        };
        return new(answer, state with { Own = journey.AfterWheel(hasWon: hit == 0) }, Credit: coins);
    }

    /// <summary>
    /// The bank is spent by the game's first spin, so a client that lost this answer gets the same game again.
    /// </summary>
    private MachineReply GrantSuperGame(MachineState state, Journey journey, long bet, Random random)
    {
        var spins = data.Super.Spins + (journey.Won.HasFlag(Boosters.FiveSpins) ? ExtraSpins : 0);
        var coins = data.Super.PigValues[journey.SectionIndex] * bet / 100;
        var game = state.FreeGames.FirstOrDefault(IsUnplayedSuperGame)
            ?? Books.NewFreeGame(journey.LastBet, spins, random) with
            {
                SuperBet = bet,
                Own = new PigGame { CoinsPerPig = coins, Boosters = journey.Won },
                Extra = new()
                {
                    ["conditions"] = Json.List(Journey.NamesOf(journey.Won), name => name),
                    ["bonus_wins"] = coins,
                },
            };
        var answer = new JsonObject
        {
            ["free_spin_id"] = game.Id,
            ["free_spin_count"] = game.Count,
            ["extra"] = game.Extra?.DeepClone(),
        };
        return new(answer, state.With(game));
    }
}
