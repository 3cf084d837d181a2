using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// A hold-and-spin family on the older framework. The server tells only what its bonus symbols are worth; the client
/// places them, and the player marks three cells on which they count twice.
/// </summary>
public abstract class ThunderStormRovavClasses : RovavClasses
{
    public override string? GetFamilyPackage() => ThemeAssetsConstants.thunderStorm;

    public override Type GetAnimationChain() => typeof(ThunderStormAnimationChain);

    public override Type GetThemeController() => typeof(ThunderStormController);

    public override Type GetSpinResult() => typeof(ThunderStormSpinResult);

    public override Type GetSpinResultList() => typeof(ThunderStormSpinResultList);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new TunderStormJackpotInfo();

    public override Type GetClassicRotationUnit() => typeof(ThunderStormClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(ThunderStormGridRotationUnit);

    public override Type GetTriggerFreeSpin() => typeof(CountFreeSpinPanelManager);

    public override Type GetJackpotUIController() => typeof(ThunderStormJackpotUIController);

    public override Type GetSpecialFeaturePlayer() => typeof(ThunderStormSpecialFeaturePlayer);

    public override Type? GetBaseSeriesFeaturePlayer() => typeof(ThunderStormBaseSeriesFeaturePlayer);

    public override Type GetRespinHitPlayer() => typeof(ThunderStormRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(ThunderStormRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(ThunderStormRespinSettlementPlayer);
}
