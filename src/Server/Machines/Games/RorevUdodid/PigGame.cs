namespace Rovav.Server.Machines.Games.RorevUdodid;

/// <summary>What is kept with a free game.</summary>
public sealed record PigGame
{
    public long CoinsPerPig { get; init; }

    /// <summary>The boosters of a super game.</summary>
    public Boosters Boosters { get; init; }
}
