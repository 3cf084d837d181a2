using System.Collections.Concurrent;

namespace Rovav.Server.Machines.Games.VovaFravo;

/// <summary>
/// Gold diamonds fill a bar that leads over a map of chests and wheels. Diamonds on three reels from the left win free
/// spins, and the jackpot symbol on the first and the last reel starts the letter game. All is paid with the spin.
/// </summary>
public sealed class VovaFravoMachine(VovaFravoData data) : Machine(data)
{
    public const int Blue = 0;
    public const int Jackpot = 2;
    public const int Gold = 13;

    private const int Statesman = 3;
    private const int StatesmenForBlue = 5;
    private const int LeastReels = 3;

    /// <summary>The last reel has no statesmen.</summary>
    private const int ReelsWithStatesmen = 4;

    /// <summary>More blue diamonds than this, from retriggers, add nothing to the reels.</summary>
    private const int MostBlues = 30;

    /// <summary>
    /// Played below the unlock bet. Its lines make up for the map, so that every bet returns the same.
    /// </summary>
    private const string LockedBoard = "locked";

    private readonly LetterGame _letterGame = new(data);
    private readonly PrizeWheels _wheels = new(data);
    private readonly WeightedTable<int> _goldSpins = new(data.GoldSpins);

    /// <summary>
    /// The free game's boards by the number of blue diamonds; each is laid out when it is first needed.
    /// </summary>
    private readonly ConcurrentDictionary<int, Board> _freeBoards = [];

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var progress = state.Get<MapProgress>() with { UnlockBet = UnlockBetAt(level) };
        var reply = base.Enter(state with { Own = progress }, level);
        reply.Data["collection_threshold"] = data.BarSize;
        reply.Data["extra_data"] = progress.Describe();
        return reply;
    }

    protected override Board BoardFor(Round round) => round.Game is { } game
        ? _freeBoards.GetOrAdd(Math.Min(game.Get<Statesmen>().Blues, MostBlues), LayOutFreeBoard)
        : Boards[Collects(round) ? Board.Base : LockedBoard];

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = WithFreeSpins(base.Evaluate(grid, round), round);
        if (grid[0].Contains(Jackpot) && grid[^1].Contains(Jackpot))
        {
            outcome = WithLetterGame(outcome, round);
        }

        return WithMap(outcome.Writing(reply => reply["jackpot_info"] = DescribeJackpots(round, round.Bet)), round);
    }

    /// <summary>
    /// Blue diamonds alone would win no spins. The letter game comes neither with free spins, which its end would
    /// lose, nor with a wheel, which tells other amounts of the jackpots.
    /// </summary>
    protected override bool MayBeDealt(Outcome outcome, Round round) =>
        (outcome.WinsFreeSpins || ReelsWithDiamonds(outcome.Grid) < LeastReels)
        && !(outcome.Has("minigame") && (outcome.WinsFreeSpins || outcome.Has("wheel")));

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("freespin", (outcome, _) => outcome.WinsFreeSpins),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        AtPoint("collect", "collect", 3),
        AtPoint("wheel", "wheelmultiplier", 5),
        AtPoint("wheelagain", "wheelagain", 10),
        AtPoint("wheeljackpot", "wheeljackpot", 15),
        AtPoint("lastpoint", "wheel", MapProgress.Points),
        new("minigame", (outcome, _) => outcome.Has("minigame") && outcome.Jackpots.IsEmpty),
        new("jackpot", (outcome, _) => outcome.Has("minigame") && !outcome.Jackpots.IsEmpty),
        Wish.Feature("grand"),
        new("onefreespin", (outcome, _) => outcome.FreeSpins == 1),
        Wish.Feature("grand") with { Name = "lastspingrand", After = "onefreespin" },
    ];

    private static int ReelsWithDiamonds(int[][] grid)
    {
        var reels = 0;
        while (reels < grid.Length && grid[reels].AsSpan().ContainsAny(Blue, Gold))
        {
            reels++;
        }

        return reels;
    }

    private long UnlockBetAt(int level) => data.UnlockBets.Last(row => row.Key <= level).Value;

    private bool Collects(Round round)
    {
        long unlocked = round.State.Get<MapProgress>().UnlockBet;
        return round.Bet >= (unlocked > 0 ? unlocked : UnlockBetAt(round.Request.Level));
    }

    /// <summary>Each blue diamond adds a stack of statesmen, to one reel after the other.</summary>
    private Board LayOutFreeBoard(int blues) => new(data, new()
    {
        Reels = [.. data.FreeReels!.Select((reel, column) => reel + string.Concat(Enumerable.Range(0, blues)
            .Where(blue => blue % ReelsWithStatesmen == column)
            .Select(_ => $" {Statesman}:{StatesmenForBlue}/{StatesmenForBlue}")))],
    });

    private Outcome WithFreeSpins(Outcome outcome, Round round)
    {
        var reels = ReelsWithDiamonds(outcome.Grid);
        if (reels < LeastReels)
        {
            return outcome;
        }

        var counted = outcome.Grid[..reels];
        var blues = counted.CountOf(Blue);
        var golds = counted.Cells(symbol => symbol == Gold)
            .Select(cell => new[] { cell.Column, cell.Row, _goldSpins.Draw(round.Random) })
            .ToArray();
        return outcome.Writing(reply =>
        {
            reply["scatter_length"] = reels;
            reply["silver_scatter_count"] = blues;
            reply["gold_scatters"] = Json.Grid(golds);
        }) with
        {
            FreeSpins = golds.Sum(gold => gold[2]),
            ChangeGame = game => game with { Own = new Statesmen { Blues = game.Get<Statesmen>().Blues + blues } },
        };
    }

    private Outcome WithLetterGame(Outcome outcome, Round round)
    {
        var (rows, prize) = _letterGame.Play(round.Random, spellsWord: round.Wish?.Name is "grand" or "lastspingrand");
        var coins = (long)(prize.Bets * round.Bet);
        if (prize.Jackpot is { } tier)
        {
            coins = WinJackpot(tier, round, round.Bet);
            outcome = outcome with { Jackpots = outcome.Jackpots.Add(new(tier, coins)) };
        }

        return (rows.Any(LetterGame.Spells) ? outcome.Featuring("grand") : outcome)
            .Featuring("minigame")
            .Winning("bonus_wins", coins, isInRatio: false)
            .Writing(reply =>
            {
                reply["bonus_results"] = Json.List(rows, row => Json.List(row, cell => cell));
                reply["bonus_win_type"] = prize.Jackpot ?? "TB";
            });
    }

    /// <summary>
    /// The reply tells the progress as it is before the map moves on, which the client does by itself.
    /// </summary>
    private Outcome WithMap(Outcome outcome, Round round)
    {
        var progress = round.State.Get<MapProgress>();
        var collects = Collects(round);
        if (collects)
        {
            progress = round.IsPaidFor ? progress.Spun(round.Bet) : progress;
            progress = progress.Collecting(outcome.Grid.CountOf(Gold), round.Bet, data.BarSize);
        }

        outcome = outcome.Writing(reply => reply["extra_data"] = progress.Describe());
        if (!collects || progress.Collected < data.BarSize)
        {
            return outcome with { Own = progress };
        }

        (outcome, var coins) = progress.NextPoint() % MapProgress.PointsToWheel == 0
            ? WithWheels(outcome, progress, round)
            : WithChest(outcome, progress, round);
        return outcome.Winning(null, coins) with { Own = progress.Advanced(coins) };
    }

    private (Outcome, long Coins) WithChest(Outcome outcome, MapProgress progress, Round round)
    {
        // A chest holds from half to one and a half times its average, in tenths.
        var bets = data.Chests[progress.NextPoint() / MapProgress.PointsToWheel];
        var coins = progress.Bar.Or(round.Bet) * bets * round.Random.Next(5, 16) / 10;
        outcome = outcome.Writing(reply => reply["collect_info"] = new JsonObject { ["total_wins"] = coins });
        return (outcome.Featuring("collect"), coins);
    }

    private (Outcome, long Coins) WithWheels(Outcome outcome, MapProgress progress, Round round)
    {
        var average = progress.Pass.Or(round.Bet);
        var result = _wheels.Play(progress.NextPoint() / MapProgress.PointsToWheel, round.Random);

        // A player sees the wheel coming, so a bet that he raises just for it must not raise its jackpots.
        var jackpotBet = Math.Min(average, round.Bet);
        long coins;
        if (result.Jackpot is { } tier)
        {
            coins = WinJackpot(tier, round, jackpotBet);
            outcome = outcome.Featuring("wheeljackpot") with { Jackpots = outcome.Jackpots.Add(new(tier, coins)) };
        }
        else
        {
            coins = (long)(result.Values[^1] * result.Multipliers[^1] * average);
            outcome = outcome.Featuring(result.Values.Count > 1 ? "wheelagain" : "wheelmultiplier");
        }

        return (outcome.Featuring("wheel").Writing(reply =>
        {
            reply["collect_info"] = result.Describe(coins);
            reply["jackpot_info"] = DescribeJackpots(round, jackpotBet);
        }), coins);
    }

    /// <summary>The meter that the player sees, in proportion to the bet at which it is won.</summary>
    private long WinJackpot(string tier, Round round, long bet) =>
        (long)((decimal)Jackpots.Win(tier, round).Coins * bet / round.Bet);

    private JsonObject DescribeJackpots(Round round, long bet) =>
        new(Jackpots.Tiers.Select(
            tier => KeyValuePair.Create(tier.Name, (JsonNode?)WinJackpot(tier.Name, round, bet))));

    /// <summary>A spin that fills the bar for a point of the map, and wins no other feature.</summary>
    private Wish AtPoint(string name, string feature, int point) =>
        new(name, (outcome, _) => outcome.Has(feature) && !outcome.WinsFreeSpins && !outcome.Has("minigame"))
        {
            LeastBet = data.UnlockBets.Values.Max(),
            Prepare = (state, bet) => state with
            {
                Own = state.Get<MapProgress>() with
                {
                    Collected = data.BarSize - 1,
                    Position = point,
                    Coins = [.. Enumerable.Range(0, point - 1).Select(earlier =>
                        bet * data.Chests[earlier / MapProgress.PointsToWheel])],
                },
            },
        };

    /// <summary>Kept with a free game.</summary>
    private sealed record Statesmen
    {
        public int Blues { get; init; }
    }
}
