/*
 * Sets up the five plain meters and derives three gold values from them on request. Gold tiers
 * have no meter of their own, so they rise with their plain form.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vadavideza;

/// <summary>
/// Five jackpots that grow by the second. The lower three have gold forms, worth their base once more.
/// </summary>
public class VadavIdezaJackpotInfo() : JackpotMeters(
    null,
    new(JackpotType.EXPENSIVE, 833, 5000, 5100) { ServerName = Explosion },
    new(JackpotType.GRAND, 385, 500, 540),
    new(JackpotType.MAJOR, 625, 100, 112.5f),
    new(JackpotType.MINOR, 1000, 10, 11.75f),
    new(JackpotType.MINI, 1250, 5, 5.75f))
{
    /// <summary>What the server calls the highest tier.</summary>
    public const string Explosion = "explosion";

    // Serves as the test for gold and as the way to its plain tier; a type that isn't a key goes
    // to the base.
    private static readonly OrderedDictionary<JackpotType, JackpotType> PlainForms = new()
    {
        [JackpotType.GOLDMINI] = JackpotType.MINI,
        [JackpotType.GOLDMINOR] = JackpotType.MINOR,
        [JackpotType.GOLDMAJOR] = JackpotType.MAJOR,
    };

    public override long GetValue(JackpotType jType, long totalBet) =>
        PlainForms.TryGetValue(jType, out var plain) ? GetGoldValue(plain, totalBet) : base.GetValue(jType, totalBet);

    public override JsonNode? GetInfo(long totalBets)
    {
        var info = base.GetInfo(totalBets)!;
        // Adds the gold values beside the base's entries under lower-case keys such as "goldmini".
        foreach (var gold in PlainForms.Keys)
        {
            info[gold.ToString().ToLowerInvariant()] = GetValue(gold, totalBets);
        }
        return info;
    }

    // With a bet of 200, gold is the plain value plus 200 × the tier's BaseMultiple. The plain
    // type must be among the tiers, or First throws.
    private long GetGoldValue(JackpotType plain, long bet) =>
        base.GetValue(plain, bet) + bet * Tiers.First(tier => tier.Type == plain).BaseMultiple;
}
