using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>The server's chances for what a new board begins with.</summary>
public sealed class InitBingoData(JsonNode? data)
{
    private readonly (float Chance, string Value)[] _counts = Read(data, "counts");
    private readonly (float Chance, string Value)[] _values = Read(data, "values");

    public int GetCellCount(float prob) =>
        int.TryParse(Find(_counts, prob), CultureInfo.InvariantCulture, out int count) ? count : 2;

    /// <summary>The name of a jackpot, or a multiple of the bet.</summary>
    public string GetCellType(float prob) => Find(_values, prob) ?? "mini";

    /// <summary>
    /// A new board with a few bonuses. Their coins follow its own bet, which in a super game isn't the selected one.
    /// </summary>
    public ZevovuDadurData CreateBoard(long totalBet)
    {
        var board = new ZevovuDadurData(totalBet);
        int[] ids = [.. Enumerable.Range(0, ZevovuDadurData.Cells).Where(id => id != ZevovuDadurData.Centre)];
        Chance.Source.Shuffle(ids);
        foreach (int id in ids.Take(GetCellCount(Chance.NextSingle())))
        {
            string type = GetCellType(Chance.NextSingle());
            if (type is "mini" or "minor" or "major" or "mega")
            {
                board.Add(id, ZevovuDadurBonusCell.ReadTier(type), 0);
            }
            else if (decimal.TryParse(type, CultureInfo.InvariantCulture, out decimal bets))
            {
                board.Add(id, JackpotType.NONE, (long)(bets * totalBet));
            }
        }
        return board;
    }

    private static (float, string)[] Read(JsonNode? data, string key) =>
    [
        .. (JsonUtil.GetJsonData(data, key) as JsonArray ?? []).OfType<JsonArray>().Where(pair => pair.Count == 2)
            .Select(pair => (JsonUtil.ParseFloat(pair[0], 0), $"{pair[1]}")),
    ];

    /// <summary>The chances lie one after the other between 0 and 1.</summary>
    private static string? Find((float Chance, string Value)[] table, float prob)
    {
        float sum = 0;
        return table.FirstOrDefault(entry => prob <= (sum += entry.Chance)).Value;
    }
}
