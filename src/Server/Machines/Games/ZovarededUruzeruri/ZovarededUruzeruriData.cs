namespace Rovav.Server.Machines.Games.ZovarededUruzeruri;

public sealed record ZovarededUruzeruriData : MachineData
{
    /// <summary>The reels of a free spin: the first, the giant symbol's, and the last.</summary>
    public required string[] GiantReels { get; init; }

    /// <summary>What a giant headlamp is worth in tenths of the bet → how often.</summary>
    public required Dictionary<int, int> GiantValues { get; init; }

    /// <summary>Jackpot tier → how often, on the scale of <see cref="GiantValues"/>.</summary>
    public required Dictionary<string, int> GiantJackpots { get; init; }
}
