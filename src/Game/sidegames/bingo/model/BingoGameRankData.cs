using System.Text.Json.Nodes;

namespace VELKPS.bingogame;

/// <summary>Bingo's ranking, of which the board knows the best three and the player's stars from the start.</summary>
public sealed class BingoGameRankData : RankData
{
    private static readonly BingoGameRankData _instance = new();

    public int my_stars { get; private set; }

    public static BingoGameRankData GetInstance() => _instance;

    public void UpdateTop3RankInfo(JsonNode? data)
    {
        TakeRows(data);
        my_stars = JsonUtil.GetInt(data, "stars");
    }

    /// <summary>A server may tell stars and ranking with a draw or a new card too.</summary>
    public void UpdateStars(JsonNode? data)
    {
        TakeRows(data);
        my_stars = JsonUtil.GetInt(data, "stars", my_stars);
    }

    private void TakeRows(JsonNode? data)
    {
        if (ReadRows(JsonUtil.GetJsonData(data, "legends_top3")) is { Count: > 0 } rows)
        {
            rankInfo_list = rows;
        }
    }
}
