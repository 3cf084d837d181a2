namespace Rovav.Server.Machines.Games.VozaViru;

/// <summary>Its client counts rows from the bottom, in grids and lines alike, so nothing is turned over here.</summary>
public sealed class VozaViruMachine : Machine
{
    public VozaViruMachine(VozaViruData data)
        : base(data) => SeriesRules = new VozaViruSeries(data);

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        Wish.Feature(VozaViruSeries.Row),
        Wish.Feature(VozaViruSeries.Fire),
        Wish.Feature(VozaViruSeries.AllRows),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];
}
