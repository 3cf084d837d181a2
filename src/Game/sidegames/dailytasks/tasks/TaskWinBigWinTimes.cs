/*
 * Counts wins of at least ten times the bet; a spin that ends a series can add two, one for its
 * own win and one for the series.
 */
using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskWinBigWinTimes(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    public const string Kind = "get_min_big_wins";

    private const int BigWinRatio = 10;

    protected override long? Count(SpinResult spinResult)
    {
        // Within a free game, the last respin ends the series only when no free spins are left;
        // the whole game's wins are then judged.
        bool isEndOfSeries = Session.IsLastRespin() && (!Session.IsFreeSpin() || Session.FreeSpinLeft() <= 0);
        return IsWithinSeries ? null
            : CountIfBig(spinResult.WinsWithoutBonus)
                + (isEndOfSeries ? CountIfBig(Session.IsFreeSpin() ? Session.TotalWins : SeriesWins) : 0);

        // Whole division drops the rest: at a bet of 100, a win of 999 gives 9 and doesn't count,
        // while 1000 does. A bet of zero counts nothing and is never divided by.
        int CountIfBig(long coins) =>
            spinResult.PlayedBet > 0 && coins / spinResult.PlayedBet >= BigWinRatio ? 1 : 0;
    }
}
