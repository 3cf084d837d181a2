namespace Rovav.Server.Machines;

/// <summary>Claims and asks for what another player does. What it does otherwise is up to its descendants.</summary>
public abstract class Imitator(Habits other) : Habits
{
    protected Habits Other => other;

    public override SpinRequest Claiming(SpinRequest request, MachineState state) => other.Claiming(request, state);

    public override ActionRequest? NextAction(MachineState state, long bet, Random random) =>
        other.NextAction(state, bet, random);

    public override long WorthOf(MachineState state) => other.WorthOf(state);
}
