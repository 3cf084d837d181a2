using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.VodurudIdariz;

/// <summary>
/// Three bonus symbols play the bonus reels and the wheel. Each free game lights one of sixteen lamps, and three of
/// those bring super games with wild reels.
/// </summary>
/// <remarks>
/// The client holds the wild reels by its own count, so the lamp is the one that it claims. That gains a forger
/// nothing: every triggering bet goes into one super game at most, and all three return the same for each bet that
/// they take.
/// </remarks>
public sealed class VodurudIdarizMachine : Machine
{
    public const int Lamps = 16;

    private const int Scatter = 0;
    private const int Bonus = 2;
    private const int BonusesToTrigger = 3;

    private readonly VodurudIdarizData _data;
    private readonly ReelFeature _feature;
    private readonly int _mostBets;

    public VodurudIdarizMachine(VodurudIdarizData data)
        : base(data)
    {
        _data = data;
        _feature = new(data, Jackpots);
        _mostBets = data.SuperGames.Values.Max(game => game.Bets);
    }

    public override Habits Habits => new VodurudIdarizHabits();

    /// <summary>Tells the lamps as well, for a client whose own count has fallen behind.</summary>
    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        reply.Data["lamp"] = reply.State.Get<Progress>().Lamp;
        return reply;
    }

    /// <summary>The data lists the bonus symbol among the scatters only to keep it apart on the strips.</summary>
    protected override int CountScatters(int[][] grid, Round round) => grid.CountOf(Scatter);

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        var bonuses = grid.CountOf(Bonus);
        if (bonuses >= BonusesToTrigger)
        {
            outcome = _feature.Play(outcome, round).Writing(reply => reply["bonus_count"] = bonuses);
        }
        return round.IsPaidFor && outcome.WinsFreeSpins ? LightLamp(outcome, round) : outcome;
    }

    /// <summary>A wish for a win of some size means one of the lines.</summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes().Select(wish => wish.IsLucky
            ? wish
            : wish with { IsMet = (outcome, round) => wish.IsMet(outcome, round) && !outcome.Has("wheel") }),
        Wish.Feature("wheel"),
        Wish.Feature("wheel") with { Name = "freewheel", After = "freespin" },
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        SuperWish("superfree", 4),
        SuperWish("superfree8", 8),
        SuperWish("superfree16", Lamps),
    ];

    private Wish SuperWish(string name, int lamp) => new(name, (outcome, _) => outcome.WinsFreeSpins)
    {
        Prepare = (state, bet) => state with
        {
            Own = new Progress { Lamp = lamp - 1, Bets = [.. Enumerable.Repeat(bet, _data.SuperGames[lamp].Bets - 1)] },
        },
    };

    /// <summary>
    /// Bets that are missing since the last super game count as 0, and the claimed average is never read.
    /// </summary>
    private Outcome LightLamp(Outcome outcome, Round round)
    {
        var own = round.State.Get<Progress>();
        var lit = round.Wish?.Prepare is null
            ? round.Request.Extra.Member("free_triggers").Within(0, long.MaxValue) % Lamps
            : own.Lamp;
        var lamp = (int)lit + 1;
        ImmutableArray<long> bets = [.. own.Bets.TakeLast(_mostBets - 1), round.Bet];

        // The client learns from this which reels to hold, also when it comes back into the game.
        var extra = new JsonObject { ["lamp"] = lamp };
        outcome = outcome.Writing(reply => reply["lamp"] = lamp);
        if (!_data.SuperGames.TryGetValue(lamp, out var super))
        {
            return outcome with
            {
                Own = new Progress { Lamp = lamp, Bets = bets },
                ChangeGame = game => game with { Extra = extra },
            };
        }

        // The game stands in for an ordinary one at its own bet, so that bet counts twice. Otherwise whoever lights
        // this lamp with a low bet would keep the ordinary games for his high ones.
        var mean = (bets.TakeLast(super.Bets).Sum() + round.Bet) / (super.Bets + 1);
        return outcome.Featuring("superfree") with
        {
            FreeSpins = super.Spins,
            Own = new Progress { Lamp = lamp },
            ChangeGame = game => game with { Extra = extra, SuperBet = mean, Board = $"super{lamp}" },
        };
    }

    public sealed record Progress
    {
        /// <summary>The one that was lit last. No payment depends on it.</summary>
        public int Lamp { get; init; }

        /// <summary>The latest triggering bets since the last super game.</summary>
        public ImmutableArray<long> Bets { get; init; } = [];
    }
}
