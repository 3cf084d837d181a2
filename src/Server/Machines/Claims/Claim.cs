using System.Globalization;

namespace Rovav.Server.Machines;

/// <summary>
/// Reads what a client claims about meters, boards and bets that it keeps by itself. The server keeps its own copy and
/// pays from that: a claim may lower a payment, never raise it. Whatever is missing or of another type counts as
/// absent.
/// </summary>
public static class Claim
{
    public static JsonNode? Member(this JsonNode? claims, string name) => (claims as JsonObject)?[name];

    public static JsonNode? Item(this JsonNode? claims, int index) =>
        claims is JsonArray list && index >= 0 && index < list.Count ? list[index] : null;

    /// <summary>A whole number, also one sent as text or with a fraction, which is dropped.</summary>
    public static long? Number(this JsonNode? claim) =>
        claim is JsonValue
        && decimal.TryParse(claim.ToString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
        && Math.Abs(number) <= long.MaxValue
            ? (long)number
            : null;

    /// <summary>Whether it says true or 1.</summary>
    public static bool IsSet(this JsonNode? claim) =>
        claim is JsonValue && (claim.Number() == 1 || (bool.TryParse(claim.ToString(), out var isSet) && isSet));

    /// <summary>The claim, held between what is always due and what the server's own copy allows.</summary>
    public static long Within(this JsonNode? claim, long least, long own) =>
        Math.Clamp(claim.Number() ?? least, least, Math.Max(least, own));

    /// <summary>
    /// The smaller of a claim and the server's own figure; that figure when no amount above 0 is claimed.
    /// </summary>
    public static long AtMost(this JsonNode? claim, long own) =>
        claim.Number() is > 0 and var number ? Math.Min(number, own) : own;
}
