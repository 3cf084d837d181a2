namespace Rovav.Server.Machines.Games.ZarudArevov;

public sealed record ZarudArevovData : MachineData
{
    /// <summary>How many bonus symbols a spin brings beside its reels → how often. At most twelve.</summary>
    public required Dictionary<int, int> BonusCounts { get; init; }

    /// <summary>How many bonus symbols a series ends with → the jackpot that it wins.</summary>
    public required Dictionary<int, string> JackpotsByCount { get; init; }

    /// <summary>The share of free spins that show a pyramid.</summary>
    public required double PyramidChance { get; init; }

    /// <summary>The multiplier in a pyramid → how often.</summary>
    public required Dictionary<int, int> Pyramids { get; init; }
}
