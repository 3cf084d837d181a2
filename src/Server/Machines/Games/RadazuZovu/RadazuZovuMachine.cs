using Rovav.Server.Machines.Games.Awards;

namespace Rovav.Server.Machines.Games.RadazuZovu;

/// <summary>A series that scatters have won is a free game of one spin, and is collected like any other.</summary>
public sealed class RadazuZovuMachine : AwardMachine
{
    /// <summary>The most bonus symbols that a picked series begins with.</summary>
    private const int MostAtFirst = 4;

    public RadazuZovuMachine(AwardData data)
        : base(data) => SeriesRules = new UntilSixAreHeld(data);

    protected override Outcome Draw(Round round) => round.Game is { Count: FreeSpinAward.SeriesCount }
        ? OpenSeries(round.Random.Next(1, MostAtFirst + 1), round).Featuring("picked series")
        : base.Draw(round);

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        TallWild.For(Data),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
    ];
}
