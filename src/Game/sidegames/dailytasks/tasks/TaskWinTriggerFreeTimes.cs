using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskWinTriggerFreeTimes(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    public const string Kind = "trigger_frees";

    protected override long? Count(SpinResult spinResult) => !Session.IsFreeSpin() && spinResult.HasFreeSpin() ? 1 : 0;
}
