/*
 * Adds up the coins won, taking a series as one sum at its last respin and skipping spins whose
 * wins are put off.
 */
using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKPS.dailytasks;

public sealed class TaskWinTotalCoins(JsonNode data, int mission_id) : CoinsTask(data, mission_id)
{
    public const string Kind = "win_total_coins";

    protected override long? Count(SpinResult spinResult) => IsWinPutOff ? null : GetWins(spinResult);
}
