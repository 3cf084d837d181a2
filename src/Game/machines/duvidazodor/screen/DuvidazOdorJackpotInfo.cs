/*
 * Gives the shared jackpot meters this machine's tiers, listed from the lowest to the highest.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.duvidazodor;

/// <summary>Five jackpots, of which the lowest two stand still.</summary>
public class DuvidazOdorJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    JackpotTier.Fixed(JackpotType.MINI, 10),
    JackpotTier.Fixed(JackpotType.MINOR, 50),
    new JackpotTier(JackpotType.MAXI, 92, 100, 100) { Wobble = 9 },
    new JackpotTier(JackpotType.MAJOR, 208, 200, 225) { Wobble = 9 },
    new JackpotTier(JackpotType.GRAND, 78, 5000, 5120) { Wobble = 9 })
{
    // The tiers are listed from MINI up, so this order runs from GRAND down to MINI.
    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}
