using System.Text.Json.Nodes;

namespace VELKRovav.revorareve;

/// <summary>Flame &amp; Frost: two ladders of jackpots, and free spins that begin on a fire or an ice wheel.</summary>
public class RevoRarEveRovavClasses : RovavClasses
{
    public override Type GetAnimationChain() => typeof(RevoRarEveAnimationChain);

    public override Type GetThemeController() => typeof(RevoRarEveThemeController);

    public override Type GetNormalUILogicController() => typeof(RevoRarEveNormalUILoginController);

    public override Type GetPlayBarUIController() => typeof(RevoRarEvePlayBarUIController);

    public override Type GetFreeUILogicController() => typeof(RevoRarEveFreeUILoginController);

    public override Type GetSpinResult() => typeof(RevoRarEveSpinResult);

    /// <summary>
    /// The entry tells how far the ladders have grown. It is asked once for a visit, and not by the bar, of which each
    /// change of game makes a new one.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData)
    {
        var ladders = new RevoRarEveJackpotInfo();
        ladders.TakeOver(JsonUtil.GetJsonData(ThemeSession.Instance.EnterThemeData, "jackpot_growth"));
        return ladders;
    }

    public override Type GetRotationUnitHelper() => typeof(RevoRarEveRotationUnitHelper);

    public override Type GetTriggerFreeSpin() => typeof(RevoRarEveTriggerFree);

    public override Type GetJackpotUIController() => typeof(RevoRarEveJackpotUIController);

    public override Type GetThemeJackpotPlayer() => typeof(RevoRarEveThemeJackpotPlayer);

    public override Type GetLineAnimationPlayer() => typeof(RevoRarEveLineAnimationPlayer);

    public override Type GetFreeSpinWinView() => typeof(RevoRarEveFreeSpinWinView);

    public override bool HasReverseHitLines() => true;
}
