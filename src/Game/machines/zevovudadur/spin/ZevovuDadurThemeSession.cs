using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

public class ZevovuDadurThemeSession : ThemeSessionV2
{
    /// <summary>The player finds the board of the bet that he chose last, also when a free game is waiting.</summary>
    public override void InitThemeSession(JsonNode? obj)
    {
        base.InitThemeSession(obj);
        ChangeBet(FindOwnBet());
    }
}
