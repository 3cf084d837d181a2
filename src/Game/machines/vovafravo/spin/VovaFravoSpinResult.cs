using System.Text.Json.Nodes;

namespace VELKRovav.vovafravo;

/// <summary>A spin of the server, one respin of the letter game, or the letter game's prize as a win to show.</summary>
public class VovaFravoSpinResult : SpinResult
{
    /// <summary>How many respins the letter game has.</summary>
    public const int Respins = 5;

    public const int Columns = 5;

    /// <summary>The only one of the letter game's three rows that counts.</summary>
    public const int PayRow = 1;

    public VovaFravoSpinResult(JsonNode data)
        : base(data)
    {
        scatter_length = JsonUtil.GetInt(data, "scatter_length");
        silver_scatter_count = JsonUtil.GetInt(data, "silver_scatter_count");
        GetGoldScatterInfo(data);
        if (data["bonus_results"] is JsonArray { Count: > 0 })
        {
            (RespinLeft, isHitJackpotGame) = (Respins, true);
            bonus_wins = JsonUtil.GetLong(data, "bonus_wins");
        }
    }

    public VovaFravoSpinResult(List<List<Item>> itemList)
        : base(itemList) => collect_data = new CollectData();

    /// <param name="ids">The pay row of a respin of the letter game.</param>
    public VovaFravoSpinResult(int[] ids, string bonus_win_type, long bonus_win, JsonNode? jackpotInfo)
        : base([.. ids.Select(BuildColumn)])
    {
        (this.bonus_win_type, bonus_wins, JackpotInfo) = (bonus_win_type, bonus_win, jackpotInfo);
        isGrand = ids.All(VovaFravoSymbols.IsLetter);
        levelup_count = ids.Sum(VovaFravoSymbols.LevelsOf);
    }

    /// <summary>How many reels from the left hold the diamonds that win free spins.</summary>
    public int scatter_length { get; }

    public List<GoldScatterInfo> goldScatterInfo_list { get; } = [];

    public int silver_scatter_count { get; }

    /// <summary>What the machine's record made of the spin's gold diamonds; none in the letter game.</summary>
    public CollectData? collect_data { get; set; }

    /// <summary>This result shows the letter game's prize as a big win.</summary>
    public bool jackpotGameAddCoins { get; init; }

    public bool isHitJackpotGame { get; }

    /// <summary>"TB" for coins, or the name of a jackpot.</summary>
    public string bonus_win_type { get; } = "";

    /// <summary>The prize of the letter game. It is part of the total of the spin that starts the game.</summary>
    public long bonus_wins { get; init; }

    /// <summary>The respin spells the whole word.</summary>
    public bool isGrand { get; }

    public int levelup_count { get; }

    /// <summary>The letter game's prize is held back until that game has been played.</summary>
    public override long WinsWithoutBonus => jackpotGameAddCoins ? bonus_wins : TotalWins - bonus_wins;

    /// <summary>The wheel's. That of the letter game belongs to its series.</summary>
    public override IEnumerable<JackpotWin> GetOwnJackpots() =>
        VovaFravoWheelController.FindJackpot(collect_data?.collect_info) is { } win ? [win] : [];

    /// <summary>The free spins of a gold diamond; 0 for one that the server hasn't named.</summary>
    public int GetFreeCount(ItemImage diamond) =>
        goldScatterInfo_list.Find(gold => gold.col == diamond.Column && gold.row == diamond.Row)?.free_count ?? 0;

    private static List<Item> BuildColumn(int id, int column)
    {
        var items = VovaFravoResultBuilder.RandomItemList(column, 3);
        items[PayRow] = new Item(RovavResourcesLoader.GetSymbol(id));
        return items;
    }

    private void GetGoldScatterInfo(JsonNode data)
    {
        try
        {
            foreach (var entry in data["gold_scatters"] as JsonArray ?? [])
            {
                int[] numbers = JsonUtil.TransformJArrayToIntArray(entry!);
                goldScatterInfo_list.Add(new GoldScatterInfo(numbers[0], numbers[1], numbers[2]));
            }
        }
        catch (Exception error)
        {
            LumexDebug.LogErrorFormat("{0}/n{1}", error, data.ToJsonString());
        }
    }
}
