using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskWinTotalTimes(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    public const string Kind = "win_total_times";

    protected override long? Count(SpinResult spinResult) =>
        IsWinPutOff || (Session.IsHitRespin() && spinResult.TotalWins < 1) ? null
        : spinResult.TotalWins > 0 || SeriesWins > 0 ? 1 : 0;
}
