namespace Rovav.Server.Machines.Games.RararIduv;

public sealed record RararIduvData : MachineData
{
    /// <summary>For each locked row of a series, the bonus symbols that open it.</summary>
    public required int[] UnlockAt { get; init; }

    /// <summary>The reels of each half of a free spin: the first, the giant symbol's and the last.</summary>
    public required string[] HalfReels { get; init; }

    /// <summary>The free spins that each giant scatter adds.</summary>
    public required int SpinsPerGiant { get; init; }

    /// <summary>What a giant bonus symbol is worth in tenths of the bet → how often.</summary>
    public required Dictionary<int, int> GiantValues { get; init; }

    /// <summary>Jackpot tier → how often, on the scale of <see cref="GiantValues"/>.</summary>
    public required Dictionary<string, int> GiantJackpots { get; init; }

    /// <summary>The share of every bet that the next pick game pays on average.</summary>
    public required double PickShare { get; init; }

    /// <summary>Number of picks → how often.</summary>
    public required Dictionary<int, int> Picks { get; init; }

    /// <summary>The size of a pick, measured against the others → how often.</summary>
    public required Dictionary<int, int> PickSizes { get; init; }
}
