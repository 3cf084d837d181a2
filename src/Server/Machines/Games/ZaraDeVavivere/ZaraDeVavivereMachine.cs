using Rovav.Server.Machines.Games.Stars;

namespace Rovav.Server.Machines.Games.ZaraDeVavivere;

public sealed class ZaraDeVavivereMachine(StarsData data) : StarsMachine(data)
{
    /// <summary>
    /// The client plays the mini games as a series, after which it would skip the panel of the free spins.
    /// </summary>
    protected override bool MayBeDealt(Outcome outcome, Round round) =>
        base.MayBeDealt(outcome, round) && !(outcome.WinsFreeSpins && outcome.Has("minigame"));

    /// <summary>A super game shows the bare base amounts.</summary>
    protected override bool PaysGrowth(string tier, Round round) =>
        base.PaysGrowth(tier, round) && round.Game?.SuperBet is null;
}
