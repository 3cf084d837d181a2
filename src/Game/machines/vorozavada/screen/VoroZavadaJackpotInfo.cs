using System.Text.Json.Nodes;

namespace VELKRovav.vorozavada;

/// <summary>Four growing jackpots, all open at every bet.</summary>
public class VoroZavadaJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 33, 5, 9),
    new JackpotTier(JackpotType.MINOR, 48, 10, 15),
    new JackpotTier(JackpotType.MAJOR, 106, 100, 140),
    new JackpotTier(JackpotType.GRAND, 128, 1000, 1150));
