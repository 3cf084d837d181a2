using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.ZorerAvarAdaru;

/// <summary>A series is never collected: the choice pays it, or exchanges it for free spins.</summary>
public sealed class ZorerAvarAdaruClientModel(Machine machine, long bet, Random random)
    : ClientModel(machine, bet, random)
{
    protected override bool CollectsSeries() => false;
}
