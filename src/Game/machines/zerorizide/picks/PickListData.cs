using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

/// <summary>What a picked bubble holds.</summary>
/// <param name="picktype">"P" for further picks; anything else is free spins.</param>
public sealed record PickListData(string picktype, int count)
{
    public bool IsPicks => picktype == "P";

    /// <summary>Numbers may come as texts.</summary>
    public static List<PickListData> ParseList(JsonNode? json) => JsonUtil.ParseList(
        json, (_, pick) => new PickListData(
            pick?[0]?.ToString()
                ?? throw new FormatException("A pick is missing."), JsonUtil.ParseInt(0, pick[1]))) ?? [];
}
