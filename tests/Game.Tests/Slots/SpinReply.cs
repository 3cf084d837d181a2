/*
 * Builds the JSON of spin replies for tests. Result makes a single spin, Series strings such
 * results together as a spin with its respins, and Message wraps either as an answer from the
 * server.
 */
using System.Text.Json.Nodes;
using VELKNet;

namespace Rovav.Game.Tests.Slots;

/// <summary>Replies as the server writes them.</summary>
internal static class SpinReply
{
    public static JsonObject Result(long wins = 0, string extra = "{}")
    {
        var data = JsonNode.Parse(extra)!.AsObject();
        // Only fills in what the caller's extra text lacks, whereas total_wins is overwritten in
        // any case.
        data["item_list"] ??= JsonNode.Parse("[[4,5,6],[5,6,8],[6,8,9],[8,9,4],[9,4,5]]");
        data["total_wins"] = wins;
        data["api_version"] ??= 1;
        return data;
    }

    /// <summary>A series of the spin that starts it and its respins.</summary>
    public static JsonObject Series(long lineWin, long bonus, int respins, long backendCoins)
    {
        var list = new JsonArray();
        // Counts down to 0 inclusive, so one respin gives two results, and only the first carries
        // the line win.
        for (int left = respins; left >= 0; left--)
        {
            list.Add(Result(left == respins ? lineWin : 0, $$"""{"respin_left":{{left}}}"""));
        }
        return new JsonObject
        {
            ["spin_list"] = list,
            ["respin_id"] = 77,
            ["respin_count"] = respins,
            ["total_wins"] = bonus,
            ["backend_coins"] = backendCoins,
        };
    }

    public static ReceiveMessage Message(JsonNode? data, int code = 0) => new(code, "", "rovav_spin", data);
}
