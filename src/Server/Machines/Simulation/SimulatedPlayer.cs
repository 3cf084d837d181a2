using System.Text.Json.Nodes;

namespace Rovav.Server.Machines;

/// <summary>Pays for a spin, plays out whatever it wins and collects it.</summary>
public sealed class SimulatedPlayer(Machine machine, long bet, double meter, Random random)
{
    private readonly JsonObject meters = machine.Data.Jackpots.At(meter, bet);

    private MachineState state = MachineState.Empty;

    public void PlayRound(Simulation.Tally tally)
    {
        var plain = Spin(0, tally);
        var free = 0L;
        while (state.FreeGames.Count > 0)
        {
            var game = state.FreeGames.FirstOrDefault(game => !game.IsFinished) ?? state.FreeGames[0];
            free += game switch
            {
                { Choices: > 0 } => Take(machine.Choose(state, game.Id, machine.Data.FreeSpinChoices[0])),
                { Left: > 0 } => Spin(game.Id, tally),
                _ => Take(machine.Collect(state, "freespin", game.Id)),
            };
        }

        var series = state.Series is { } open ? Take(machine.Collect(state, "respin", open.Id)) : 0;
        var won = plain + free + series;

        tally.Spins++;
        tally.Hits += won > 0 ? 1 : 0;
        tally.Staked += bet;
        tally.Won += won;
        tally.Count("return of free spins", (double)free / bet);
        tally.Count("return of series", (double)series / bet);
    }

    private long Take(MachineReply reply)
    {
        state = reply.State;
        return reply.Credit;
    }

    private long Spin(int freeSpinId, Simulation.Tally tally)
    {
        var isFree = freeSpinId != 0;
        var request = new SpinRequest(bet) { IsFreeSpin = isFree, FreeSpinId = freeSpinId, JackpotData = meters };
        var spin = machine.Play(state, request, random)!;
        state = spin.State;

        if (spin.Outcome.WinsFreeSpins)
        {
            tally.Count(isFree ? "free spins again" : "free spins");
        }

        if (spin.Outcome.Series is { } series)
        {
            tally.Count(spin.FreeSpinId != 0 ? "series in free spins" : "series");
            foreach (var jackpot in series.Jackpots)
            {
                tally.Count("jackpot " + jackpot.Tier);
            }
        }

        return spin.Credit;
    }
}
