namespace Rovav.Server.Machines;

/// <summary>Pays for spins, plays out whatever they win, asks for every action that is due, and collects.</summary>
/// <param name="meter">Where the jackpots stand when they are won, from 0 (just reset) to 1 (full).</param>
internal sealed class SimulatedPlayer(Machine machine, Habits habits, long usualBet, double meter, Random random)
{
    /// <summary>A round with more requests than this never ends.</summary>
    private const int MostRequests = 10_000;

    private readonly int _level = machine.LevelFor(usualBet);
    private readonly Dictionary<long, JsonObject> _metersByBet = [];
    private readonly Tally _tally = new();
    private MachineState _state = MachineState.Empty;
    private long _bet;

    /// <summary>Gets each spin with its reply, which is written for this alone.</summary>
    public Action<SpinRequest, MachineReply>? Spun { get; init; }

    /// <summary>Gets the state before each action, and the reply.</summary>
    public Action<MachineState, MachineReply>? Acted { get; init; }

    public Tally Play(long spins)
    {
        Take(machine.Enter(_state, _level));
        for (var spin = 0; spin < spins; spin++)
        {
            _bet = habits.NextBet(_state, usualBet, random);
            _tally.CountRound(_bet, PlayRound());
        }

        _tally.CountOwed(PlayOut(putsBy: false));
        _tally.CountOwed(_state.Owed + habits.WorthOf(_state));
        return _tally;
    }

    private long PlayRound()
    {
        // What he would rather have put by may have to be played first.
        var earlier = 0L;
        var won = Spin(null);
        if (won is null)
        {
            earlier = PlayOut(putsBy: false);
            won = Spin(null);
        }

        return won is { } coins
            ? earlier + coins + PlayOut(putsBy: true)
            : throw new InvalidOperationException($"{machine.Name} takes no bet.");
    }

    private long PlayOut(bool putsBy)
    {
        var won = 0L;
        for (var requests = 0; !(putsBy && habits.PutsBy(_state)) && PlayOn() is { } coins; requests++)
        {
            won += requests < MostRequests
                ? coins
                : throw new InvalidOperationException($"{machine.Name} never rests.");
        }

        return won;
    }

    /// <summary>Makes the next request of the round and returns what it is paid; null when the machine rests.</summary>
    private long? PlayOn()
    {
        if (habits.NextAction(_state, habits.FeatureBet(_bet), random) is { } action)
        {
            _tally.Count("action " + action.Name);
            var (before, reply) = (_state, machine.Act(_state, action with { Level = _level }, random));
            Acted?.Invoke(before, reply);
            return Share("action " + action.Name, Take(reply));
        }

        if (_state.Series is { FreeGame: 0, Coins: > 0 } series)
        {
            return Take(machine.Collect(_state, "respin", series.Id));
        }

        if (_state.FreeGames.Count == 0)
        {
            return null;
        }

        var game = _state.FreeGames.FirstOrDefault(game => !game.IsFinished) ?? _state.FreeGames[0];
        var picks = machine.Data.FreeSpinChoices;
        return game switch
        {
            { Choices: > 0 } =>
                Take(machine.Choose(_state, game.Id, picks.ElementAtOrDefault(random.Next(picks.Length)))),
            { Left: > 0 } =>
                Spin(game) ?? throw new InvalidOperationException($"{machine.Name} refuses a spin that is due."),
            _ => Share(
                game.SuperBet is null ? "free spins" : "super games",
                Take(machine.Collect(_state, "freespin", game.Id))),
        };
    }

    private long Take(MachineReply reply)
    {
        _state = reply.Code == 0
            ? reply.State
            : throw new InvalidOperationException($"{machine.Name}: {reply.Message}");
        return reply.Credit;
    }

    /// <summary>Null when the machine refuses it.</summary>
    private long? Spin(FreeGame? game)
    {
        var named = game is null ? _bet : habits.FeatureBet(_bet);
        if (!_metersByBet.TryGetValue(named, out var meters))
        {
            meters = _metersByBet[named] = machine.Jackpots.At(meter, named);
        }

        var request = new SpinRequest(named)
        {
            IsFreeSpin = game is not null,
            FreeSpinId = game?.Id ?? 0,
            Level = _level,
            JackpotData = meters,
        };
        if (machine.Play(_state, habits.Claiming(request, _state), random) is not { } spin)
        {
            return null;
        }

        Spun?.Invoke(request, machine.Answer(spin));
        _state = spin.State;
        Count(spin.Outcome, isFree: spin.Round.Game is not null);
        return spin.Credit;
    }

    private void Count(Outcome outcome, bool isFree)
    {
        if (outcome.WinsFreeSpins)
        {
            _tally.Count(isFree ? "free spins again" : "free spins");
        }

        if (outcome.Series is { } series)
        {
            _tally.Count(isFree ? "series in free spins" : "series");
            Share(isFree ? "series in free spins" : "series", series.Coins);
        }

        foreach (var win in outcome.OtherWins)
        {
            Share(win.Member ?? "other wins", win.Coins);
        }

        foreach (var jackpot in outcome.AllJackpots)
        {
            _tally.Count("jackpot " + jackpot.Tier);
        }

        foreach (var feature in outcome.AllFeatures)
        {
            _tally.Count(feature);
        }
    }

    /// <summary>Shares may overlap: what a feature wins in a free game counts for both.</summary>
    private long Share(string part, long coins)
    {
        _tally.Count("return of " + part, (double)coins / _bet);
        return coins;
    }
}
