using System.Text.Json.Nodes;

namespace VELKRovav.rireviv;

/// <summary>The prize behind all mystery symbols of a spin.</summary>
/// <param name="type">"TB" for coins, or else a jackpot's tier.</param>
/// <param name="mutil">What it is worth in total bets.</param>
public sealed record MysteryBonus(string type, string mutil)
{
    public bool IsCoins => type == RirEviv.CoinsType;

    public long Coins => RirEviv.ParseNumber(mutil) * ThemeSession.Instance.TotalBets;

    /// <summary>
    /// From a reply's or a result's "mystery_bonus", a list or an object whose values count by their places.
    /// </summary>
    public static MysteryBonus? Read(JsonNode data)
    {
        JsonNode?[] values = JsonUtil.GetJsonData(data, "mystery_bonus") switch
        {
            JsonArray list => [.. list],
            JsonObject members => [.. members.Select(member => member.Value)],
            _ => [],
        };
        return values is [{ } type, { } multiple, ..] ? new(type.ToString(), multiple.ToString()) : null;
    }
}
