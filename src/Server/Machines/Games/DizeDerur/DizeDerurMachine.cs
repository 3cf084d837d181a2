namespace Rovav.Server.Machines.Games.DizeDerur;

/// <summary>Boom Mine: fifty lines, a wild reel in free spins, and bombs that merge. Row 0 is the lowest one.</summary>
public sealed class DizeDerurMachine : Machine
{
    public DizeDerurMachine(DizeDerurData data)
        : base(data) => SeriesRules = new BombRules(data);

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("respin", (outcome, _) => outcome.Series is not null && !outcome.Has(BombRules.BlockFeature)),
        Wish.Feature(BombRules.BlockFeature),
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];
}
