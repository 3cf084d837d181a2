/*
 * Hands five tiers to the shared meters and trims the JSON that they produce for a request.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The family's five jackpots.</summary>
public class RaviduDudiJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 50, 5, 2),
    new JackpotTier(JackpotType.MINOR, 100, 10, 10),
    new JackpotTier(JackpotType.MAXI, 240, 50, 600_000),
    new JackpotTier(JackpotType.MAJOR, 480, 100, 1_300_000) { OpensAt = 100_000 },
    new JackpotTier(JackpotType.GRAND, 300, 400, 5_200_000) { OpensAt = 200_000 })
{
    /// <summary>A spin's request has no member for MAXI.</summary>
    public override JsonNode? GetInfo(long totalBets)
    {
        // The base has to return a JSON object here, as null or another kind of node would throw.
        // Remove does nothing when the key is absent.
        var info = base.GetInfo(totalBets)!.AsObject();
        info.Remove("maxi");
        return info;
    }
}
