using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskWinTriggerFreeTimes(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    public const string Kind = "trigger_frees";

    /// <summary>
    /// More spins for a running free game don't count. A machine may have begun the game before it tells of its hit.
    /// </summary>
    protected override long? Count(SpinResult spinResult) =>
        spinResult.HasFreeSpin() && (!Session.IsFreeSpin() || spinResult == Session.HitFreeSpinResult) ? 1 : 0;
}
