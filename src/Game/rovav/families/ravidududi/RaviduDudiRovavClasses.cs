using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// A hold-and-spin family on the older framework: a count of respins that never resets, a pick of boxes that adds to
/// it, and five jackpots. A machine's scene adds its own <see cref="RaviduDudi"/>.
/// </summary>
public abstract class RaviduDudiRovavClasses : RovavClasses
{
    public override string? GetFamilyPackage() => ThemeAssetsConstants.raviduDudi;

    public override Type GetAnimationChain() => typeof(RaviduDudiAnimationChain);

    public override Type GetThemeController() => typeof(RaviduDudiController);

    public override Type GetPlayBarUIController() => typeof(RaviduDudiPlayBarUIController);

    public override Type GetSpinResult() => typeof(RaviduDudiSpinResult);

    public override Type GetSpinResultList() => typeof(RaviduDudiSpinResultList);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new RaviduDudiJackpotInfo(jackpotData);

    public override Type GetClassicRotationUnit() => typeof(RaviduDudiClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(RaviduDudiGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetTriggerFreeSpin() => typeof(CountFreeSpinPanelManager);

    public override Type GetJackpotUIController() => typeof(RaviduDudiJackpotUIController);

    public override Type GetSpecialFeaturePlayer() => typeof(RaviduDudiSpecialFeaturePlayer);

    public override Type GetRespinChangePlayer() => typeof(RaviduDudiRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(RaviduDudiRespinSettlementPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(RaviduDudiStatementFreeSpin);

    public override Type? GetExtraRespinPlayer() => typeof(RaviduDudiExtraRespinPlayer);
}
