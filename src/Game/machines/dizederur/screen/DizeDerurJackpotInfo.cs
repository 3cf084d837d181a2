using System.Text.Json.Nodes;

namespace VELKRovav.dizederur;

/// <summary>Only the two large jackpots grow.</summary>
public class DizeDerurJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    JackpotTier.Fixed(JackpotType.MINI, 10),
    JackpotTier.Fixed(JackpotType.MINOR, 40),
    new JackpotTier(JackpotType.MAJOR, 200, 100, 145),
    new JackpotTier(JackpotType.GRAND, 33, 1000, 1480));
