namespace Rovav.Server.Machines;

/// <summary>While a gauge stands between two values, both included.</summary>
public sealed record Moment(Gauge Gauge, double From, double To)
{
    public bool IsNow(MachineState state, long bet) => Gauge.Read(state, bet) is var value && value >= From && value <= To;

    public override string ToString() => $"{Gauge.Name} from {From} to {To}";
}
