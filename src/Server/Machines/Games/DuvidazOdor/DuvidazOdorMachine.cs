/*
 * Plugs the rules of counted respins into the shared machine and lists the outcomes that can be
 * wished for; the base class still draws and evaluates the spins.
 */
using Rovav.Server.Machines.Games.CountedRespins;

namespace Rovav.Server.Machines.Games.DuvidazOdor;

/// <summary>Lion Parade: ways, free spins, and counted respins whose full board rolls a strip of prizes.</summary>
public sealed class DuvidazOdorMachine : Machine
{
    public DuvidazOdorMachine(CountedRespinsData data)
        : base(data) => SeriesRules = new CountedRespinRules(data);

    /// <summary>
    /// The shared wish for the extra feature is filtered out and added again as "pick", so it looks
    /// for the same feature under another name.
    /// </summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        .. CountedRespinRules.Wishes.Where(wish => wish.Name != CountedRespinRules.ExtraFeature),
        Wish.Feature(CountedRespinRules.ExtraFeature) with { Name = "pick" },
        new("respin", (outcome, _) => outcome.Series is not null && !outcome.AllFeatures.Any()),
        new("jackpot", (outcome, _) => outcome.AllJackpots.Any() && !outcome.AllFeatures.Any()),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];
}
