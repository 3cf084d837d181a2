using System.Text.Json.Nodes;

namespace VELKRovav.rozovavarezedivo;

/// <summary>One spin of a mini game.</summary>
/// <param name="gameid">From 1.</param>
/// <param name="jackpotstr">The name of the jackpot that it wins; none if it wins none.</param>
/// <param name="itemlist">For each column the place of its symbol in the game's table, from 1; less is a blank.</param>
/// <param name="wild_x">For each column what a wild there multiplies by.</param>
public sealed record MiniSpinResult(int gameid, string? jackpotstr, int[] itemlist, long wincoins, int[] wild_x)
{
    public static MiniSpinResult Read(JsonNode? entry) => new(
        JsonUtil.GetInt(entry, "game_id"),
        JsonUtil.GetString(entry, "jackpot"),
        JsonUtil.GetArray(JsonUtil.GetJsonData(entry, "item_list")) ?? [],
        JsonUtil.GetLong(entry, "total_wins"),
        JsonUtil.GetArray(JsonUtil.GetJsonData(entry, "wild_x")) ?? []);
}
