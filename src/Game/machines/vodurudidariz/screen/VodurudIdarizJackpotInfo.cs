using System.Text.Json.Nodes;

namespace VELKRovav.vodurudidariz;

/// <summary>Four jackpots that grow by the second. Every bet can win them.</summary>
public class VodurudIdarizJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 384, 10, 11.75f),
    new JackpotTier(JackpotType.MINOR, 476, 50, 55),
    new JackpotTier(JackpotType.MAJOR, 625, 200, 225),
    new JackpotTier(JackpotType.GRAND, 1000, 5000, 5120))
{
    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}
