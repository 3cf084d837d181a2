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

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new RevoRarEveJackpotInfo();

    public override Type GetRotationUnitHelper() => typeof(RevoRarEveRotationUnitHelper);

    public override Type GetTriggerFreeSpin() => typeof(RevoRarEveTriggerFree);

    public override Type GetJackpotUIController() => typeof(RevoRarEveJackpotUIController);

    public override Type GetThemeJackpotPlayer() => typeof(RevoRarEveThemeJackpotPlayer);

    public override Type GetLineAnimationPlayer() => typeof(RevoRarEveLineAnimationPlayer);

    public override Type GetFreeSpinWinView() => typeof(RevoRarEveFreeSpinWinView);

    public override bool HasReverseHitLines() => true;
}
