/*
 * Gives the machine its four jackpot meters and makes the reels treat both diamonds as scatters.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vovafravo;

// These differ from the common classes by a name or a line.

public class VovaFravoJackpotUIController : JackpotMeterBar;

public class VovaFravoJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 384, 10, 20),
    new JackpotTier(JackpotType.MINOR, 285, 50, 75),
    new JackpotTier(JackpotType.MAJOR, 625, 100, 120),
    new JackpotTier(JackpotType.GRAND, 1000, 1000, 1100))
{
    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}

public class VovaFravoRotationUnitHelper : RotationUnitHelper01
{
    /// <summary>
    /// True for ids 0 and 13, the blue and the gold diamond.
    /// </summary>
    public override bool IsScatter(int itemId) => VovaFravoSymbols.IsDiamond(itemId);
}
