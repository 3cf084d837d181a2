/*
 * Defines four jackpot tiers, MINI and MINOR with one number, MAJOR and GRAND with three, and
 * requests them in the reverse order of Tiers.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vazovevudizur;

/// <summary>Only the two large jackpots grow.</summary>
public class VazovevuDizurJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    JackpotTier.Fixed(JackpotType.MINI, 10),
    JackpotTier.Fixed(JackpotType.MINOR, 40),
    new JackpotTier(JackpotType.MAJOR, 50, 100, 180),
    new JackpotTier(JackpotType.GRAND, 300, 1000, 1500))
{
    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}
