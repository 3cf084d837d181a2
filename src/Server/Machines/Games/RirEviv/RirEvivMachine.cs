/*
 * Joins the common machine with MysteryRespinRules, which run its respin series, and lists the
 * outcomes that can be wished for.
 */
using Rovav.Server.Machines.Games.CountedRespins;

namespace Rovav.Server.Machines.Games.RirEviv;

/// <summary>Plump Wallet: ways, free spins, and counted respins with mystery symbols.</summary>
public sealed class RirEvivMachine : Machine
{
    public RirEvivMachine(RirEvivData data)
        : base(data) => SeriesRules = new MysteryRespinRules(data);

    /// <summary>
    /// Wishes for a plain respin or jackpot demand that no feature is present, and "mystery"
    /// excludes its jackpot, since a mystery jackpot has both features and would otherwise meet
    /// several of them.
    /// </summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        .. CountedRespinRules.Wishes,
        new("respin", (outcome, _) => outcome.Series is not null && !outcome.AllFeatures.Any()),
        new("jackpot", (outcome, _) => outcome.AllJackpots.Any() && !outcome.AllFeatures.Any()),
        new("mystery", (outcome, _) =>
            outcome.Has(MysteryRespinRules.MysteryFeature) && !outcome.Has(MysteryRespinRules.MysteryJackpotFeature)),
        Wish.Feature(MysteryRespinRules.MysteryJackpotFeature),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];
}
