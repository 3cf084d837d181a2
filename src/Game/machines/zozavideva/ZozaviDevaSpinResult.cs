using System.Text.Json.Nodes;

namespace VELKRovav.zozavideva;

public class ZozaviDevaSpinResult : LinkSpinResult
{
    public ZozaviDevaSpinResult(JsonNode data)
        : base(data) => SetFreeSpinData(data);

    public ZozaviDevaSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>Added to the reels of the free game that this spin wins.</summary>
    public int wild_count { get; private set; }

    /// <summary>The number that <see cref="ZozaviDevaAward.Spins"/> tells.</summary>
    public int free_count { get; private set; }

    /// <summary>A single free spin is none: it stands for a series that the player still has to start.</summary>
    public void SetFreeSpinData(JsonNode data)
    {
        free_count = FreeSpinCount;
        if (free_count == 1)
        {
            FreeSpinCount = 0;
            ChooseFreeSpin++;
        }
        else if (free_count > 1)
        {
            wild_count = JsonUtil.GetInt(data, "wild_count");
        }
    }

    public override JsonNode GetExtraData() =>
        new JsonObject { ["wild_count"] = wild_count, ["free_spin_count"] = free_count };
}
