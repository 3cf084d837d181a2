using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>What one cell of the bonus reel wins in a respin.</summary>
/// <param name="Index">The place of the item that it takes from its stack; -1 for none.</param>
/// <param name="Code">"L" for lanterns, "TB" for coins, or the name of a jackpot.</param>
/// <param name="Rewards">What each of the taken lanterns holds.</param>
public sealed record LanternWin(int Column, int Index, string Code, long Coins, long[] Rewards)
{
    public bool IsJackpot => !Code.StartsWith('L') && Code != "TB";

    /// <summary>None for a cell that wins nothing.</summary>
    public static LanternWin? Read(JsonNode? entry, int column) => entry is JsonArray { Count: >= 3 } members
        ? new(
            column,
            members.Count == 4 ? JsonUtil.ParseInt(members[0], 0) : -1,
            $"{members[1]}",
            JsonUtil.ParseLong(members[2]),
            members.ElementAtOrDefault(3) is JsonArray rewards ? JsonUtil.TransformJArrayToLongArray(rewards) : [])
        : null;
}
