namespace Rovav.Server.Machines.Games.VodurudIdariz;

/// <summary>An honest client claims the lamps that it has lit.</summary>
public class VodurudIdarizHabits : Habits
{
    public override SpinRequest Claiming(SpinRequest request, MachineState state) => request with
    {
        Extra = new JsonObject { ["free_triggers"] = ClaimedTriggers(state.Get<VodurudIdarizMachine.Progress>()) },
    };

    protected virtual int ClaimedTriggers(VodurudIdarizMachine.Progress progress) => progress.Lamp;
}
