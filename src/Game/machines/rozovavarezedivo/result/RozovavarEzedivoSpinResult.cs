using System.Text.Json.Nodes;

namespace VELKRovav.rozovavarezedivo;

/// <summary>A spin with its jackpot symbols, its stars and the mini games that they start.</summary>
public class RozovavarEzedivoSpinResult : SpinResult
{
    public const int Games = 5;
    private const int LeastCount = 3;

    public RozovavarEzedivoSpinResult(JsonNode data)
        : base(data)
    {
        jackpot_count = JsonUtil.GetInt(data, "jackpot_count");
        jackpot_wins = JsonUtil.GetLong(data, "jackpot_wins");
        mini_game_win = JsonUtil.GetLong(data, "mini_game_wins");
        int[] stars = JsonUtil.GetArray(JsonUtil.GetJsonData(data, "star_counts")) ?? [];
        star_counts = [.. Enumerable.Range(0, Games).Select(stars.ElementAtOrDefault)];
        mini_games = [.. (JsonUtil.GetJsonData(data, "mini_games") as JsonArray ?? []).Select(MiniSpinResult.Read)];
    }

    public RozovavarEzedivoSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>None from the start of a spin until its reply.</summary>
    public static RozovavarEzedivoSpinResult? Last => ThemeSession.Instance.SpinResult as RozovavarEzedivoSpinResult;

    public int jackpot_count { get; }

    public long jackpot_wins { get; }

    /// <summary>What all mini games together have won. It is a part of the total.</summary>
    public long mini_game_win { get; }

    /// <summary>For each mini game the number of its spins.</summary>
    public int[] star_counts { get; } = new int[Games];

    public List<MiniSpinResult> mini_games { get; } = [];

    public bool IsHitJackpot() => jackpot_count >= LeastCount && jackpot_wins > 0;

    /// <summary>Stars without any spins to show leave an ordinary win.</summary>
    public bool IsHitMiniGame() => mini_games.Count > 0 && star_counts.Sum() >= LeastCount;

    public bool GetMiniBigWin() => WinRatio >= AnimationChain.BigWinRatio;

    /// <summary>The same spin without what its mini games win.</summary>
    public RozovavarEzedivoSpinResult GetNewSpinResult()
    {
        long wins = TotalWins - mini_game_win;
        float ratio = wins > 0 ? wins / (float)ThemeSession.Instance.TotalBets : 0;
        return new RozovavarEzedivoSpinResult(ItemList)
        {
            TotalWins = wins,
            HitLines = HitLines,
            api_version = api_version,
            WinRatio = ratio,
            WinType = WinTypeHelper.GetWinTypeWithWinRatio(ratio),
        };
    }
}
