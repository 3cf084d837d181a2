/*
 * Counts one for a spin that wins anything and zero for a loss; a series of respins adds at most
 * one, at its end.
 */
using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskWinTotalTimes(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    public const string Kind = "win_total_times";

    protected override long? Count(SpinResult spinResult) =>
        IsWinPutOff ? null : GetWins(spinResult) > 0 ? 1 : 0;
}
