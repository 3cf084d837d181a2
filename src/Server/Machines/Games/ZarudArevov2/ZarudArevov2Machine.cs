/*
 * Chooses reels by bet and adds the pearls' coins to what the base evaluation of a free spin
 * gives. EmberSeries, set as SeriesRules, decides when a series starts and draws the pearls'
 * values.
 */
using Rovav.Server.Machines.Games.LockedRows;

namespace Rovav.Server.Machines.Games.ZarudArevov2;

/// <summary>
/// Ember Steps: burning pearls start a series under four locked rows, sooner at a high bet, and pay at once in free
/// spins.
/// </summary>
public sealed class ZarudArevov2Machine : Machine
{
    private const string HighBoard = "high";
    private const string Retrigger = "retrigger";
    private const string PearlsPay = "collect";

    private readonly ZarudArevov2Data _data;

    public ZarudArevov2Machine(ZarudArevov2Data data)
        : base(data)
    {
        _data = data;
        SeriesRules = new EmberSeries(data);
    }

    /// <summary>
    /// Uses the same threshold as EmberSeries.TriggerAt, so the reels and the number of pearls that
    /// start a series change at the same bet.
    /// </summary>
    protected override Board BoardFor(Round round) =>
        round.Game is null && round.SelectedBet >= _data.HighBet ? Boards[HighBoard] : base.BoardFor(round);

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        if (round.Game is null)
        {
            return outcome;
        }
        // EmberSeries starts no series in a free game, so the pearls pay here: values of 5, 10 and
        // 20 add 35 coins. A null or empty list adds nothing.
        if (outcome.Bonuses is { Count: > 0 } pearls)
        {
            outcome = outcome.Featuring(PearlsPay).Winning("bonus_wins", pearls.Sum(pearl => pearl.Coins));
        }
        return outcome.WinsFreeSpins ? outcome.Featuring(Retrigger) : outcome;
    }

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        Wish.Feature(LockedRowSeries.Unlock),
        Wish.Feature(Retrigger) with { After = "freespin" },
        Wish.Feature(PearlsPay) with { After = "freespin" },
    ];
}
