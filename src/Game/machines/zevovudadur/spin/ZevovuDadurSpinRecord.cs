using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>Counts the free games that lead up to the super game.</summary>
public sealed class ZevovuDadurSpinRecord() : SuperSpinRecord("ZevovuDadur", LeastBet)
{
    public const long LeastBet = 1_000_000;

    /// <summary>It is the server that pays, so its count and its bet for the super game hold where it tells them.</summary>
    public void TakeOver(JsonNode? reply)
    {
        if (JsonUtil.Contains(reply, "super_count"))
        {
            feature_Hit_Count = JsonUtil.GetInt(reply, "super_count");
            average_bet = JsonUtil.GetLong(reply, "super_bet", average_bet);
            SaveDataOnExit();
        }
    }
}
