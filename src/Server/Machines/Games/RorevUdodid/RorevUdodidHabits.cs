namespace Rovav.Server.Machines.Games.RorevUdodid;

/// <summary>The client asks for a wheel at once, and for a super game when no other free game is left.</summary>
public class RorevUdodidHabits : Habits
{
    public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
        state.Get<Journey>() switch
        {
            { IsWaiting: false } => null,
            { IsAtBank: false } => new(RorevUdodidMachine.WheelAction),
            _ => state.FreeGames.Count == 0 ? new(RorevUdodidMachine.SuperAction) : null,
        };
}
