/*
 * Hands the jackpot data and the tiers, from mini up to grand, to the shared meters.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

/// <summary>Five jackpots that every bet can win.</summary>
public class DederaVereJackpotInfo(JsonNode? jackpotData) : JackpotMeters(
    jackpotData,
    new JackpotTier(JackpotType.MINI, 250, 10, 13.6f),
    new JackpotTier(JackpotType.MINOR, 167, 20, 272),
    new JackpotTier(JackpotType.MAJOR, 100, 50, 68),
    new JackpotTier(JackpotType.MAXI, 71, 100, 137.8f),
    new JackpotTier(JackpotType.GRAND, 56, 1000, 1064.8f))
{
    /// <summary>
    /// Grand comes first here, so moving a tier in the list above also moves it in the requests.
    /// </summary>
    protected override IEnumerable<JackpotTier> RequestOrder => Tiers.Reverse();
}
