/*
 * Passes the jackpot data and three tiers, MINI, MEGA and GRAND, to the base class.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriJackPotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 39, 5, 9),
    new JackpotTier(JackpotType.MEGA, 30, 10, 140),
    new JackpotTier(JackpotType.GRAND, 12, 1000, 1150));
