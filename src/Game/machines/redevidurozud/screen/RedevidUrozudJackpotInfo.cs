/*
 * Hands the base class four jackpot tiers, from MINI to GRAND, which share one Wobble value but
 * have their own numbers. RequestOrder gives Tiers back to front without changing the order in
 * which they are kept.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>Four jackpots that grow by the second. Every bet can win them.</summary>
public class RedevidUrozudJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 384, 10, 11.75f) { Wobble = MostWobble },
    new JackpotTier(JackpotType.MINOR, 208, 20, 55) { Wobble = MostWobble },
    new JackpotTier(JackpotType.MAJOR, 312, 100, 225) { Wobble = MostWobble },
    new JackpotTier(JackpotType.GRAND, 333, 5000, 5120) { Wobble = MostWobble })
{
    private const int MostWobble = 9;

    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}
