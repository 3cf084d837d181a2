using Rovav.Server.Machines.Games.Bowl;

namespace Rovav.Server.Machines.Games.VadavIdeza;

public sealed record VadavIdezaData : MachineData
{
    /// <summary>The share of scatters and wilds that land in their gold form.</summary>
    public required double GoldShare { get; init; }

    public required Offer[] Offers { get; init; }

    /// <summary>For screens whose wilds are all plain.</summary>
    public required BowlChance Bowl { get; init; }

    /// <summary>For screens with a gold wild.</summary>
    public required BowlChance GoldBowl { get; init; }
}
