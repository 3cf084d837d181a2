using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>Pays for spins, plays out whatever they win, asks for every action that is due, and collects.</summary>
/// <param name="meter">Where the jackpots stand when they are won, from 0 (just reset) to 1 (full).</param>
internal sealed class SimulatedPlayer(Machine machine, Habits habits, long usualBet, double meter, Random random)
{
    /// <summary>A round with more requests than this never ends.</summary>
    private const int MostRequests = 10_000;

    private readonly int level = machine.LevelFor(usualBet);
    private readonly Dictionary<long, JsonObject> metersByBet = [];
    private readonly Tally tally = new();
    private MachineState state = MachineState.Empty;
    private long bet;

    public Tally Play(long spins)
    {
        Take(machine.Enter(state, level));
        for (var spin = 0; spin < spins; spin++)
        {
            bet = habits.NextBet(state, usualBet, random);
            tally.CountRound(bet, PlayRound());
        }

        tally.CountOwed(PlayOut(putsBy: false));
        tally.CountOwed(state.Owed + habits.WorthOf(state));
        return tally;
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
        for (var requests = 0; !(putsBy && habits.PutsBy(state)) && PlayOn() is { } coins; requests++)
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
        if (habits.NextAction(state, habits.FeatureBet(bet), random) is { } action)
        {
            tally.Count("action " + action.Name);
            return Share("action " + action.Name, Take(machine.Act(state, action with { Level = level }, random)));
        }

        if (state.Series is { FreeGame: 0, Coins: > 0 } series)
        {
            return Take(machine.Collect(state, "respin", series.Id));
        }

        if (state.FreeGames.Count == 0)
        {
            return null;
        }

        var game = state.FreeGames.FirstOrDefault(game => !game.IsFinished) ?? state.FreeGames[0];
        var picks = machine.Data.FreeSpinChoices;
        return game switch
        {
            { Choices: > 0 } =>
                Take(machine.Choose(state, game.Id, picks.ElementAtOrDefault(random.Next(picks.Length)))),
            { Left: > 0 } =>
                Spin(game) ?? throw new InvalidOperationException($"{machine.Name} refuses a spin that is due."),
            _ => Share(
                game.SuperBet is null ? "free spins" : "super games",
                Take(machine.Collect(state, "freespin", game.Id))),
        };
    }

    private long Take(MachineReply reply)
    {
        state = reply.Code == 0 ? reply.State : throw new InvalidOperationException($"{machine.Name}: {reply.Message}");
        return reply.Credit;
    }

    /// <summary>Null when the machine refuses it.</summary>
    private long? Spin(FreeGame? game)
    {
        var named = game is null ? bet : habits.FeatureBet(bet);
        if (!metersByBet.TryGetValue(named, out var meters))
        {
            meters = metersByBet[named] = machine.Jackpots.At(meter, named);
        }

        var request = new SpinRequest(named)
        {
            IsFreeSpin = game is not null,
            FreeSpinId = game?.Id ?? 0,
            Level = level,
            JackpotData = meters,
        };
        if (machine.Play(state, habits.Claiming(request, state), random) is not { } spin)
        {
            return null;
        }

        state = spin.State;
        Count(spin.Outcome, isFree: spin.Round.Game is not null);
        return spin.Credit;
    }

    private void Count(Outcome outcome, bool isFree)
    {
        if (outcome.WinsFreeSpins)
        {
            tally.Count(isFree ? "free spins again" : "free spins");
        }

        if (outcome.Series is { } series)
        {
            tally.Count(isFree ? "series in free spins" : "series");
            Share(isFree ? "series in free spins" : "series", series.Coins);
        }

        foreach (var win in outcome.OtherWins)
        {
            Share(win.Member ?? "other wins", win.Coins);
        }

        foreach (var jackpot in outcome.AllJackpots)
        {
            tally.Count("jackpot " + jackpot.Tier);
        }

        foreach (var feature in outcome.AllFeatures)
        {
            tally.Count(feature);
        }
    }

    /// <summary>Shares may overlap: what a feature wins in a free game counts for both.</summary>
    private long Share(string part, long coins)
    {
        tally.Count("return of " + part, (double)coins / bet);
        return coins;
    }
}
