using System.Text.Json.Nodes;

namespace VELKRovav.revorareve;

/// <summary>A spin with its wins from the two ladders. Their coins are part of its total.</summary>
public class RevoRarEveSpinResult : SpinResult
{
    public RevoRarEveSpinResult(JsonNode data)
        : base(data)
    {
        foreach (string ladder in (string[])[Elements.Fire, Elements.Ice])
        {
            int count = JsonUtil.GetInt(data, $"jackpot_{ladder}_count");
            if (count >= RevoRarEveJackpotInfo.LowestCount)
            {
                jackpotListWins.Add(new($"{ladder}_{count}", JsonUtil.GetLong(data, $"jackpot_{ladder}_wins")));
            }
        }
    }

    public RevoRarEveSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The fire's win comes before that of the ice.</summary>
    public List<RevoRarEveJackpotWin> jackpotListWins { get; } = [];

    public override List<JackpotWin> ParseJackpotList(JsonNode data) => [];
}
