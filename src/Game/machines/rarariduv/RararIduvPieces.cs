/*
 * Lists the machine's four jackpot tiers from MINI up to GRAND for the shared meters, and supplies
 * the bar for them.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rarariduv;

public class RararIduvJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 833, 5, 5.75f),
    new JackpotTier(JackpotType.MINOR, 385, 10, 11.75f),
    new JackpotTier(JackpotType.MAJOR, 625, 100, 112.5f),
    new JackpotTier(JackpotType.GRAND, 1000, 1000, 1040))
{
    /// <summary>
    /// Runs from GRAND to MINI, the constructor's order turned round.
    /// </summary>
    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}

public class RararIduvJackpotUIController : JackpotMeterBar;
