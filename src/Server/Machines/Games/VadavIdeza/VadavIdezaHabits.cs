namespace Rovav.Server.Machines.Games.VadavIdeza;

/// <summary>A player who always takes the same card when he has won a free game.</summary>
/// <param name="spins">Those of the card; 0 leaves the choice to the server.</param>
public class VadavIdezaHabits(int spins = 0) : Habits
{
    public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
        state.FreeGames.FirstOrDefault(game => game.Choices > 0) is { } open
            ? new(VadavIdezaMachine.Choice, new JsonObject { ["free_spin_id"] = open.Id, ["free_spin_count"] = spins })
            : null;
}
