using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>What a bonus symbol of a hold-and-spin machine is worth.</summary>
public static class BonusFeatureValues
{
    /// <param name="json">A result's "bonus_features".</param>
    public static List<BonusFeature> Read(JsonNode? json) =>
        json is JsonArray list ? [.. list.OfType<JsonNode>().Select(entry => new BonusFeature(entry))] : [];

    /// <summary>Column by column, each from the top.</summary>
    public static List<BonusFeature> InPayingOrder(this IEnumerable<BonusFeature> features) =>
        [.. features.OrderBy(feature => feature.position.Column).ThenBy(feature => feature.position.Row)];

    /// <summary>
    /// None for a symbol with coins on it. The reward tells, since machines have different words for the types.
    /// </summary>
    public static JackpotType? GetJackpot(this BonusFeature feature) =>
        feature.reward is [var first, ..] && char.IsLetter(first)
        && Enum.TryParse(feature.reward, ignoreCase: true, out JackpotType jackpot) ? jackpot : null;

    /// <summary>0 when the reward isn't a number: the series must end all the same.</summary>
    public static long GetCoins(this BonusFeature feature) =>
        long.TryParse(feature.reward, CultureInfo.InvariantCulture, out long coins) ? coins : 0;
}
