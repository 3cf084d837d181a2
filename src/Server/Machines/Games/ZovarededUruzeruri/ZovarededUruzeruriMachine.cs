namespace Rovav.Server.Machines.Games.ZovarededUruzeruri;

/// <summary>
/// Storm Rails: six headlamps hold and spin. In free spins one giant symbol covers the three middle reels, and a giant
/// headlamp starts a series by itself.
/// </summary>
public sealed class ZovarededUruzeruriMachine : Machine
{
    private readonly ReelSet _giantReels;

    public ZovarededUruzeruriMachine(ZovarededUruzeruriData data)
        : base(data)
    {
        SeriesRules = new HeadlampSeries(data);
        _giantReels = new(data.GiantReels, [data.Rows, 1, data.Rows], data.Scatters);
    }

    protected override Outcome Draw(Round round)
    {
        if (round.Game is null)
        {
            return base.Draw(round);
        }

        var reels = _giantReels.Spin(round.Random);
        int[] giant = [.. Enumerable.Repeat(reels[1][0], Data.Rows)];
        return Evaluate([reels[0], giant, giant, giant, reels[2]], round);
    }

    /// <summary>A giant scatter is one on each of its reels.</summary>
    protected override int CountScatters(int[][] grid, Round round) =>
        grid.Count(column => column.Any(Data.Scatters.Contains));

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        TallWild.For(Data) with { Name = "wilds" },
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("giant", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];
}
