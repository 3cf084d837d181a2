using System.Text.Json.Nodes;

namespace VELKRovav.puppygrand;

/// <summary>The raise of one spin, if it has one.</summary>
public sealed class PuppyGrandBonusIncrease(JsonNode? json = null)
{
    public List<PuppyGrandBonusData> bonusList { get; } =
        json is JsonArray and [{ } stripe, { } bets, ..] ? [new((int)stripe, (int)bets)] : [];

    public bool IsHit => bonusList.Count > 0;
}
