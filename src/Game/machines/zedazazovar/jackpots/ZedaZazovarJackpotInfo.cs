using System.Text.Json.Nodes;

namespace VELKRovav.zedazazovar;

/// <summary>Four jackpots, of which the grand needs a higher bet.</summary>
public sealed class ZedaZazovarJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 666, 10, 15),
    new JackpotTier(JackpotType.MINOR, 400, 30, 40),
    new JackpotTier(JackpotType.MAJOR, 250, 100, 120),
    new JackpotTier(JackpotType.GRAND, 40, 1000, 1200) { OpensAt = grandUnlock })
{
    /// <summary>The lowest total bet that can win the grand.</summary>
    public const long grandUnlock = 500_000;

    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}
