using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>Counts the free games that lead up to the super game.</summary>
public sealed class ZevovuDadurSpinRecord() : SuperSpinRecord("ZevovuDadur", LeastBet)
{
    public const long LeastBet = 1_000_000;

    /// <summary>
    /// Free games at lower bets don't count, so only the average bet in a reply tells that the present one is super.
    /// </summary>
    public void TakeOver(JsonNode? reply) => TakeOverCount(reply, isInFreeGame: JsonUtil.Contains(reply, "avg_bet"));
}
