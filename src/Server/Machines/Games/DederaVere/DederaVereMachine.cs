namespace Rovav.Server.Machines.Games.DederaVere;

/// <summary>
/// Ways on reels of 3-4-4-4-3, with rows counted from the bottom. A wheel gives the free spins, perhaps after some
/// jackpots, and every tenth trigger is a super game at the average bet, on reels with more bonus symbols.
/// </summary>
public sealed class DederaVereMachine : Machine
{
    private const int Cycle = 10;
    private const string Super = "superfree";
    private const string WheelJackpot = "wheel";

    private readonly DederaVereData _data;
    private readonly WeightedTable<WheelSegment> _wheel;

    /// <summary>The boards of super games by the label of the segment that has given the game.</summary>
    private readonly Dictionary<string, Board> _superBoards;

    public DederaVereMachine(DederaVereData data) : base(data)
    {
        _data = data;
        SeriesRules = new DederaVereSeries(data);
        _wheel = new(data.Wheel.Select(segment => KeyValuePair.Create(segment, segment.Weight)));
        _superBoards = data.Wheel.Where(segment => segment.Spins > 0)
            .ToDictionary(segment => segment.Label, SuperBoard);
    }

    public override Habits Habits => new CountingHabits();

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        reply.Data["normal_wheel_config"] = Json.List(_data.Wheel, segment => segment.Label);
        reply.Data["super_wheel_config"] = Json.List(_data.Wheel, segment => segment.Label);
        WriteCount(reply.Data, state.Get<Progress>().Count,
            reply.State.FreeGames.Any(game => game.SuperBet is not null));
        return reply;
    }

    protected override Board BoardFor(Round round) => round.Game?.Board is { } label
        ? _superBoards.GetValueOrDefault(label, Boards[Board.Free])
        : base.BoardFor(round);

    /// <summary>The client reads four ids for every reel.</summary>
    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(
            Array.ConvertAll(grid, reel => reel.Length < _data.Rows ? [.. reel, DederaVereSeries.Empty] : reel), round);
        return round.IsPaidFor && outcome.WinsFreeSpins ? TurnWheel(outcome, round) : outcome;
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("freespin", (outcome, _) => outcome.WinsFreeSpins && !outcome.Has(WheelJackpot)),
        new("jackpot", (outcome, _) =>
            outcome.Series is { Jackpots.Count: > 0 } && !outcome.Has(DederaVereSeries.Full)),
        new("grand", (outcome, _) => outcome.Has(DederaVereSeries.Full)) { IsLucky = true },
        Wish.Feature(WheelJackpot),
        Wish.Feature(Super) with { Prepare = BeforeSuperGame },
        Wish.Feature(DederaVereSeries.Row),
        Wish.Feature(DederaVereSeries.Boost),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];

    private static MachineState BeforeSuperGame(MachineState state, long bet) =>
        state with { Own = new Progress { Count = new(Cycle - 1, Cycle - 1, bet) } };

    /// <summary>
    /// Counts the trigger, and gives its game the super terms if they are due. Only the bets of triggers make the
    /// average: with all spins in it, a player who timed his raises would beat the house.
    /// </summary>
    private static Outcome CountTrigger(Outcome outcome, Round round, WheelSegment segment)
    {
        var counted = round.State.Get<Progress>().Count.Spun(round.Bet);
        var isClaimed =
            round.Request.Extra.Member("free_triggers").Number() % Cycle == Cycle - 1 || round.Wish?.Name == Super;
        var (count, isSuper) = counted.Triggered(Cycle, isClaimed);
        outcome = outcome with { Own = new Progress { Count = count } };
        outcome = outcome.Writing(reply => WriteCount(reply, count, isSuper));
        return !isSuper ? outcome : outcome.Featuring(Super) with
        {
            ChangeGame = game => game with { SuperBet = counted.AverageBet, Board = segment.Label },
        };
    }

    /// <summary>The client takes this over, so that its map and its claim follow the server's count.</summary>
    private static void WriteCount(JsonObject reply, TriggerCount count, bool isSuper) =>
        reply["collected_triggers"] = isSuper ? Cycle : Math.Min(count.Triggers, Cycle - 1);

    /// <summary>The reply has one amount for each tier, so no jackpot comes twice.</summary>
    private Outcome TurnWheel(Outcome outcome, Round round)
    {
        List<JackpotWin> wins = [];
        WheelSegment segment;
        while ((segment = _wheel.Draw(round.Random)).Spins == 0)
        {
            if (!wins.Exists(win => win.Tier == segment.Label))
            {
                wins.Add(Jackpots.Win(segment.Label, round));
            }
        }
        if (wins.Count > 0)
        {
            outcome = outcome.Featuring(WheelJackpot)
                .Winning("wheel_jp_wins", wins.Sum(win => win.Coins), isInRatio: false)
                with { Jackpots = [.. wins] };
        }
        return CountTrigger(outcome with { FreeSpins = segment.Spins }, round, segment).Writing(reply =>
        {
            reply["wheels"] = Json.List(wins.Select(win => win.Tier).Append(segment.Label), label => label);
            reply["jackpot_info"] =
                new JsonObject(wins.Select(win => KeyValuePair.Create(win.Tier, (JsonNode?)win.Coins)));
        });
    }

    private Board SuperBoard(WheelSegment segment) => new(_data, new()
    {
        Reels = [.. _data.FreeReels!.Select((reel, column) =>
            _data.Heights![column] == _data.Rows
                ? $"{reel} {_data.Series!.Bonus}:{segment.SuperBonuses / 3}/2"
                : reel)],
    });

    public sealed record Progress
    {
        public TriggerCount Count { get; init; } = new();
    }

    private sealed class CountingHabits : Habits
    {
        public override SpinRequest Claiming(SpinRequest request, MachineState state) => request with
        {
            Extra = new JsonObject { ["free_triggers"] = Math.Min(state.Get<Progress>().Count.Triggers, Cycle - 1) },
        };
    }
}
