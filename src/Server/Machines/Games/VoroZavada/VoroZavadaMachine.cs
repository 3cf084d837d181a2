namespace Rovav.Server.Machines.Games.VoroZavada;

/// <summary>
/// Hold and spin, and free spins with doors. From the third bet on, bonus symbols fill a bar. A full bar waits until
/// the client asks for its reward: a three-reel game, or at four steps of the road a super game with a wild reel.
/// </summary>
public sealed class VoroZavadaMachine(VoroZavadaData data) : Machine(data)
{
    public const string MiniAction = "mini_game";
    public const string SuperAction = "super_free";

    private const string Progress = "collection_progress";
    private const string LockedBoard = "locked";
    private const string SuperBoard = "super";
    private const int LockedBets = 2;
    private const long ThirdBet = 30_000;

    /// <summary>
    /// Even without a multiplier, ten spins with a wild reel are worth more than a mini game. Where they are asked for
    /// in its place, their bet is divided by this.
    /// </summary>
    private const int UnearnedDivisor = 2;

    private readonly MiniGame _miniGame = new(data.MiniPrizes);
    private readonly int _lastStep = data.SuperPoints.Keys.Max();

    private readonly Dictionary<int, WeightedTable<int>> _multipliers =
        data.SuperPoints.ToDictionary(point => point.Key, point => new WeightedTable<int>(point.Value));

    public override Habits Habits => new Traveller(this);

    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        reply.Data["collection_threshold"] = data.BarSize;
        reply.Data[Progress] = state.Get<Road>().Describe();
        return reply;
    }

    protected override Board BoardFor(Round round) =>
        round.Game is null && !Collects(round) ? Boards[LockedBoard] : base.BoardFor(round);

    protected override Outcome Evaluate(int[][] grid, Round round) => round.Game switch
    {
        null => WithBar(base.Evaluate(grid, round), round),
        { Board: SuperBoard } game => WithMultiplier(base.Evaluate(grid, round), game.Get<SuperGame>().Step, round),
        _ => WithDoors(grid, round),
    };

    protected override JsonObject Write(PlayedSpin spin)
    {
        var reply = base.Write(spin);
        var steps = spin.Outcome.Series?.Steps.Select(step => step.Landed) ?? [spin.Outcome.Bonuses!];
        JsonNode?[] results = reply["spin_list"] is JsonArray list ? [.. list] : [reply];
        foreach (var (result, landed) in results.Zip(steps))
        {
            result!["bonus_features"] = Json.List(
                landed, bonus => new JsonArray(bonus.Column, bonus.Row, bonus.Jackpot ?? "TB", bonus.Coins));
        }
        results[0]!["hitline_win"] = spin.Outcome.LineCoins;
        if (spin.Round.IsPaidFor)
        {
            results[0]!["pig_add_coins"] = spin.Round.Bet;
            results[^1]![Progress] = spin.State.Get<Road>().Describe();
        }
        return reply;
    }

    /// <summary>
    /// A client whose step differs gets the game that it asks for, but multipliers only where they are earned.
    /// </summary>
    protected override MachineReply? PlayAction(MachineState state, ActionRequest action, Random random)
    {
        if (action.Name is not (MiniAction or SuperAction) || !IsRewardDue(state))
        {
            return null;
        }
        var road = state.Get<Road>();
        var step = road.Step + 1;
        var isSuperPoint = _multipliers.ContainsKey(step);
        state = state with
        {
            Own = road with { Step = step % _lastStep, Bar = default, Leg = isSuperPoint ? default : road.Leg },
        };
        if (action.Name == MiniAction)
        {
            var (reply, coins) = _miniGame.Play(road.Bar.GetAverage(), random);
            return new(reply, state, Credit: coins);
        }
        var game = Books.NewFreeGame(road.LastBet, data.SuperSpins, random) with
        {
            Board = SuperBoard,
            SuperBet = isSuperPoint ? road.Leg.GetAverage() : road.Bar.GetAverage() / UnearnedDivisor,
            Extra = new() { ["wild_multi"] = isSuperPoint ? data.SuperPoints[step].Keys.Max() : 1 },
            Own = new SuperGame { Step = step },
        };
        return new(new() { ["free_spin_id"] = game.Id }, state.With(game));
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
        new("collect", (outcome, _) => outcome.Has("collect") && outcome.Bonuses?.Count > 2) { LeastBet = ThirdBet },
        FillsBar("minigame", step: 1),
        FillsBar("superfree", step: data.SuperPoints.Keys.Min()),
        FillsBar("respinminigame", step: 5, withSeries: true),
        FillsBar("respinsuperfree", _lastStep, withSeries: true),
    ];

    /// <summary>A bet that the player goes on with although his level no longer offers it counts by its amount.</summary>
    private bool Collects(Round round) =>
        BetsAt(round.Request.Level) is { Length: > LockedBets } bets && round.Bet > bets[LockedBets - 1];

    private bool IsRewardDue(MachineState state) =>
        state.Get<Road>().Bar.Count >= data.BarSize && state.FreeGames.All(game => game.IsFinished);

    /// <summary>A series counts once, with all that it ends with.</summary>
    private Outcome WithBar(Outcome outcome, Round round)
    {
        var count = outcome.Series?.Steps.Sum(step => step.Landed.Count) ?? outcome.Bonuses!.Count;
        return count == 0 || outcome.WinsFreeSpins || !Collects(round)
            ? outcome
            : outcome.Featuring("collect") with { Own = round.State.Get<Road>().Collecting(count, round.Bet) };
    }

    private Outcome WithDoors(int[][] grid, Round round)
    {
        var item = Pays.Ordinary[round.Random.Next(Pays.Ordinary.Length)];
        var opened = base.Evaluate(grid.Map((_, _, symbol) => symbol == data.Door ? item : symbol), round);
        return (opened with { Grid = grid }).Writing(reply => reply["door_item"] = item);
    }

    /// <summary>The third reel is all wild, so every line passes through it.</summary>
    private Outcome WithMultiplier(Outcome outcome, int step, Round round)
    {
        var factor = _multipliers.GetValueOrDefault(step)?.Draw(round.Random) ?? 1;
        return outcome.Writing(reply => reply["super_wild_x"] = factor) with
        {
            Lines = [.. outcome.Lines.Select(line => line with { Reward = line.Reward * factor, Multiplier = factor })],
            LineCoins = outcome.LineCoins * factor,
        };
    }

    /// <param name="step">The one that the full bar leads to.</param>
    private Wish FillsBar(string name, int step, bool withSeries = false) =>
        new(name, (outcome, _) => outcome.Has("collect") && outcome.Series is not null == withSeries)
        {
            LeastBet = ThirdBet,
            Prepare = (state, bet) =>
                state with { Own = new Road { Step = step - 1 }.Collecting(data.BarSize - 1, bet) },
        };

    /// <summary>Kept with a super game.</summary>
    private sealed record SuperGame
    {
        public int Step { get; init; }
    }

    private sealed class Traveller(VoroZavadaMachine machine) : Habits
    {
        public override ActionRequest? NextAction(MachineState state, long bet, Random random) => machine.IsRewardDue(
            state)
            ? new(machine._multipliers.ContainsKey(state.Get<Road>().Step + 1) ? SuperAction : MiniAction)
            : null;
    }
}
