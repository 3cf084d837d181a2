using System.Text.Json.Nodes;

namespace VELKRovav.vorozavada;

/// <summary>Turns the server's lines of a mini game into spins of three reels.</summary>
public static class MiniGameReply
{
    /// <summary>The server counts the game's symbols from 1, the reels from 31.</summary>
    private const int IdShift = 30;

    private const int Symbols = 7;
    private const int Reels = 3;

    /// <returns>Nothing for a game that can't be read, or that wins nothing and so would never end.</returns>
    public static List<VoroZavadaSpinResult> BuildSpinResultList(JsonNode? receiveData)
    {
        long total = JsonUtil.GetLong(receiveData, "total_wins");
        if (total <= 0
            || JsonUtil.GetJsonData(receiveData, "hit_lines") is not JsonArray { Count: > 0 } entries
            || !entries.All(IsLine))
        {
            return [];
        }
        List<VoroZavadaSpinResult> results =
        [
            .. entries.Select(entry => new VoroZavadaSpinResult([.. entry![0]!.AsArray().Select(BuildColumn)])
            {
                MiniGameLineNo = entry[2]?.ToString() ?? "",
                WinType = WinType.SMALL_WIN_01,
            }),
        ];
        results[^1].TotalWins = total;
        results[^1].HitLines = [new HitLine(1, 1, Reels, total, 1)];
        return results;
    }

    private static bool IsLine(JsonNode? entry) =>
        entry is JsonArray and [JsonArray { Count: Reels } line, _, _, ..] && line.All(symbol =>
            Read(symbol) is >= 1 and <= Symbols);

    private static int Read(JsonNode? symbol) => int.TryParse(symbol?.ToString(), out int number) ? number : 0;

    private static List<Item> BuildColumn(JsonNode? middle) =>
    [
        .. ((int[])[Chance.Next(Symbols) + 1, Read(middle), Chance.Next(Symbols) + 1])
            .Select(symbol => new Item(RovavResourcesLoader.GetSymbol(IdShift + symbol))),
    ];
}
