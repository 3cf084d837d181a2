namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

public sealed record Progress
{
    /// <summary>What the major has grown by since it was won, in coins. There is one for all bets.</summary>
    public long MajorGrowth { get; init; }

    /// <summary>Goes with the open series.</summary>
    public OpenChoice? Choice { get; init; }

    /// <summary>
    /// The growth after so many results. Each bet is a multiple of 100, so there is nothing to round.
    /// </summary>
    public Progress Grown(long bet, int results = 1) => this with { MajorGrowth = MajorGrowth + (bet / 100 * results) };
}
