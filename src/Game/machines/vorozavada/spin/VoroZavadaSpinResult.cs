using System.Text.Json.Nodes;

namespace VELKRovav.vorozavada;

/// <summary>
/// A spin with its doors opened. The type of a bonus feature is "TB" or a jackpot's tier; its reward is coins.
/// </summary>
public class VoroZavadaSpinResult : HoldSpinResult
{
    private const int Wild = 1;
    private const int SuperWild = 10;
    private const int Door = 20;
    private const int WildColumn = 2;

    public VoroZavadaSpinResult(JsonNode data)
        : base(data)
    {
        if (JsonUtil.GetInt(data, "door_item") is not 0 and var item)
        {
            ReplaceItems(Door, item);
        }
        if (VoroZavadaController.IsSuperGame)
        {
            ReplaceItemsInCol(Wild, SuperWild, WildColumn);
        }
        super_wild_x = JsonUtil.GetInt(data, "super_wild_x", super_wild_x);
        Progress = JsonUtil.GetJsonData(data, VoroZavadaMiniGame.ProgressMember);
    }

    public VoroZavadaSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The multiplier of the super game's wild reel.</summary>
    public int super_wild_x { get; } = 2;

    /// <summary>The row of the mini game's pay table that wins.</summary>
    public string MiniGameLineNo { get; init; } = "";

    /// <summary>The bar and the map as the server has them after this spin, if it tells.</summary>
    public JsonNode? Progress { get; }

    public void SetFreeSpins(int id, int count) => (FreeSpinId, FreeSpinCount) = (id, count);
}
