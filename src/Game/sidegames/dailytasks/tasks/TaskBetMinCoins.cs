/*
 * Adds the played bet of each paid spin to the total, and skips free spins, respins and the
 * machine's own games.
 */
using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskBetMinCoins(JsonNode data, int mission_id) : CoinsTask(data, mission_id)
{
    public const string Kind = "bet_min_coins";

    protected override long? Count(SpinResult spinResult) => IsUnpaid ? null : spinResult.PlayedBet;
}
