/*
 * Counts one for each paid spin, and skips free spins, respins and the machine's own games.
 */
using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskSpinMinCount(JsonNode data, int mission_id) : CountingTask(data, mission_id)
{
    public const string Kind = "spin_min_count";

    protected override long? Count(SpinResult spinResult) => IsUnpaid ? null : 1;
}
