using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskWinTriggerFreeTimes(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    public const string Kind = "trigger_frees";

    /// <summary>It is told of each free game once. More spins for a running one don't count.</summary>
    protected override long? Count(SpinResult spinResult) => 1;
}
