using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.ZozaviDeva;

/// <summary>One free spin stands for a series, which the client starts with an ordinary request.</summary>
public sealed class ZozaviDevaClientModel(Machine machine, long bet, Random random) : ClientModel(machine, bet, random)
{
    protected override bool AsksAsFree(FreeGame game) => game.Count > 1;
}
