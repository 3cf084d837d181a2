using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// A hold-and-spin family of fire and dragons on the older framework. No machine uses it yet. One that does brings the
/// family's resources, labels its bonus symbols, frames those that land and runs the counter; see
/// <see cref="VodizeRuzaUI"/>.
/// </summary>
public abstract class VodizeRuzaRovavClasses : RovavClasses
{
    public override Type GetThemeController() => typeof(VodizeRuzaController);

    public override Type GetSpinResult() => typeof(VodizeRuzaSpinResult);

    public override Type GetSpinResultList() => typeof(VodizeRuzaSpinResultList);

    public override Type GetClassicRotationUnit() => typeof(VodizeRuzaClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(VodizeRuzaGridRotationUnit);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VodizeRuzaJackpotInfo();

    public override Type GetJackpotUIController() => typeof(VodizeRuzaJackpotUIController);

    public override Type GetJackpotPlayingController() => typeof(VodizeRuzaJackpotPlayingController);

    public override Type GetBottomBarUIController() => typeof(VodizeRuzaBottomBarUIController);

    public override Type GetPlayingScene() => typeof(VodizeRuzaPlayingScene);

    public override Type GetPlayBarUIController() => typeof(VodizeRuzaPlaybarUIController);

    public override Type GetRespinHitPlayer() => typeof(VodizeRuzaRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(VodizeRuzaRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(VodizeRuzaRespinSettlementPlayer);
}
