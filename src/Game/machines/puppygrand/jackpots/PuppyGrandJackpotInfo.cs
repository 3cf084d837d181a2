using System.Text.Json.Nodes;

namespace VELKRovav.puppygrand;

/// <summary>Two fixed jackpots, and a grand that grows by the second.</summary>
public class PuppyGrandJackpotInfo(JsonNode? jsonData) : JackpotMeters(
    jsonData,
    JackpotTier.Fixed(JackpotType.MINOR, 20),
    JackpotTier.Fixed(JackpotType.MAJOR, 100),
    new JackpotTier(JackpotType.GRAND, Divisor: 41, BaseMultiple: 5000, MaxMultiple: 25000))
{
    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}
