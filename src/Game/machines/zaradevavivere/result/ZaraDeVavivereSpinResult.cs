using System.Text.Json.Nodes;

namespace VELKRovav.zaradevavivere;

/// <summary>A spin of the main reels with its jackpot symbols and its stars, or one spin of a mini game.</summary>
public class ZaraDeVavivereSpinResult : SpinResult
{
    public const int Games = 5;

    /// <summary>How many stars start the mini games, and how many jackpot symbols pay.</summary>
    public const int LeastCount = 3;

    private const int Blank = -1;

    public ZaraDeVavivereSpinResult(JsonNode data)
        : base(data)
    {
        jackpot_count = JsonUtil.GetInt(data, "jackpot_count");
        jackpot_wins = JsonUtil.GetLong(data, "jackpot_wins");
        int[] stars = JsonUtil.GetArray(JsonUtil.GetJsonData(data, "star_counts")) ?? [];
        starCount = [.. Enumerable.Range(0, Games).Select(stars.ElementAtOrDefault)];

        // Stars and spins that don't match couldn't be played to their end, so their win is shown as an ordinary one.
        if (JsonUtil.GetJsonData(data, "mini_games") is JsonArray { Count: >= LeastCount } spins
            && spins.Count == starCount.Sum())
        {
            MiniSpins =
                [.. spins.Select((spin, index) => new ZaraDeVavivereSpinResult(spin!, spins.Count - 1 - index))];
            RespinLeft = spins.Count;
            MiniGamesWin = JsonUtil.GetLong(data, "mini_game_wins");
            TotalWins -= MiniGamesWin;
            WinRatio = TotalWins == 0 ? 0 : WinRatio - MiniSpins.Sum(spin => spin.WinRatio);
            WinType = WinTypeHelper.GetWinTypeWithWinRatio(WinRatio);
        }
    }

    public ZaraDeVavivereSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>A spin of a mini game.</summary>
    /// <param name="left">How many follow.</param>
    private ZaraDeVavivereSpinResult(JsonNode data, int left)
        : base(new List<List<Item>>())
    {
        var items =
            JsonUtil.GetJsonData(data, "item_list") ?? throw new FormatException("A mini spin has no item_list.");
        int[] line = JsonUtil.GetArray(items)!;
        isInMiniGame = true;
        miniGame_special_column = [.. Enumerable.Range(0, line.Length).Where(column => line[column] == Blank)];
        // The value 1, the game's wild, is added to the last argument.
        ItemList = SpinResultUtil.GetSpinMiniGameItem(items, 24, 28, 22, 17 + JsonUtil.GetInt(data, "game_id"));
        (RespinLeft, api_version) = (left, 1);
        TotalWins = JsonUtil.GetLong(data, "total_wins");
        WinRatio = JsonUtil.GetFloat(data, "win_ratio");
        WinType = WinTypeHelper.GetWinTypeWithWinRatio(WinRatio);
        HitLines = WinRatio > 0 ? [new HitLine(1, line[0], line.Length, TotalWins, 1)] : [];
        if (JsonUtil.GetString(data, "jackpot") is { } jackpot)
        {
            jackpotWin = new(ZaraDeVavivereJackpotInfo.Classic(ZaraDeVavivereJackpotInfo.GameOf(jackpot)), TotalWins);
        }
    }

    public int jackpot_count { get; }

    public long jackpot_wins { get; }

    /// <summary>For each reel its stars, which are the spins of its mini game.</summary>
    public int[] starCount { get; } = new int[Games];

    /// <summary>In the order in which they are played.</summary>
    public List<SpinResult> MiniSpins { get; } = [];

    public bool isHitMiniGame => MiniSpins.Count > 0;

    /// <summary>What all mini games together have won. It has been taken out of the total.</summary>
    public long MiniGamesWin { get; }

    public bool isInMiniGame { get; }

    /// <summary>The columns of a mini spin that stop between two symbols.</summary>
    public List<int> miniGame_special_column { get; } = [];

    /// <summary>What a mini spin has won from the jackpots; none if it wins none.</summary>
    public ZaraDeVavivereJackpotWin? jackpotWin { get; }

    /// <summary>The machine's jackpots are parts of the totals.</summary>
    public override List<JackpotWin> ParseJackpotList(JsonNode data) => [];
}
