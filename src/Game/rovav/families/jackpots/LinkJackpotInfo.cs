/*
 * Gives JackpotMeters its default tiers, whose multiples the limits in jackpotData can replace.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The four jackpots of the hold-and-spin machines.</summary>
public class LinkJackpotInfo(JsonNode? jackpotData) : JackpotMeters(jackpotData, Usual)
{
    /// <summary>
    /// Keep this order, since server limits match by index. At bet 3300, MINI grows from 16500
    /// towards 29700 by 100 a second.
    /// </summary>
    public static IReadOnlyList<JackpotTier> Usual { get; } =
    [
        new(JackpotType.MINI, 33, 5, 9),
        new(JackpotType.MINOR, 48, 10, 15),
        new(JackpotType.MAJOR, 106, 100, 140) { OpensAt = 100_000 },
        new(JackpotType.GRAND, 128, 1000, 1150) { OpensAt = 200_000 },
    ];
}
