/*
 * Reads the rewards of one calendar day from JSON and lists which kinds it has. Missing numbers
 * become -1 and missing cards null, and GetKinds turns that into a list in the order of display.
 * The static overload takes bare flags, so that ClaimBonus gets the same order for amounts it was
 * handed.
 */
using System.Text.Json.Nodes;

namespace VELKFunction.Lobby.DailyLoginBonus;

/// <summary>The rewards of a day; -1 or null where there is none of a kind.</summary>
public sealed class BonusItem(JsonNode data)
{
    private const int None = -1;

    public float dollar { get; } = JsonUtil.GetFloat(data, "dollar", None);

    /// <summary>In hours.</summary>
    public float xp_boost { get; } = JsonUtil.GetFloat(data, "xp_boost", None);

    public int vip_points { get; } = JsonUtil.GetInt(data, "vip_points", None);

    public CardInfo? normal_cardInfo { get; } = ReadCard(data, "min_star_cards");

    public CardInfo? top_cardInfo { get; } = ReadCard(data, "min_top_cards");

    /// <summary>The kinds that the reward has.</summary>
    public IReadOnlyList<BonusKind> GetKinds() =>
        GetKinds(dollar > 0, xp_boost > 0, vip_points > 0, normal_cardInfo, top_cardInfo);

    /// <summary>
    /// The order of the array is the order of the result, and callers match it with places by
    /// position: coins and a card alone give Coins, Card.
    /// </summary>
    internal static List<BonusKind> GetKinds(bool coins, bool xp_boost, bool vip_points, CardInfo? card,
        CardInfo? top_card)
    {
        (BonusKind Kind, bool IsGiven)[] kinds =
        [
            (BonusKind.Coins, coins), (BonusKind.XpBoost, xp_boost), (BonusKind.VipPoints, vip_points),
            (BonusKind.Card, card is not null), (BonusKind.TopCard, top_card is not null),
        ];
        return [.. kinds.Where(entry => entry.IsGiven).Select(entry => entry.Kind)];
    }

    /// <summary>
    /// CardInfo reads elements 0 and 1, so the value under the key has to be an array with the
    /// count first and the stars second.
    /// </summary>
    private static CardInfo? ReadCard(JsonNode data, string key) =>
        JsonUtil.GetJsonData(data, key) is { } card ? new CardInfo(card) : null;
}
