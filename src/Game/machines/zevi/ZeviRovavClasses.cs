/*
 * Names the Zevi class for each role that the common game code fills, and builds the few objects
 * that need data or a fresh start. The common code asks through the base type, so each type given
 * here has to fit the role that its method stands for. Several Zevi classes cast what they get
 * back to their own type and rely on these answers.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.zevi;

/// <summary>
/// Bolt Summit: hold and spin, where lightning brings the prizes of a queue and small reels roll at the end.
/// </summary>
public class ZeviRovavClasses : LinkRovavClasses
{
    public override LinkStyle Style { get; } = new("zevi")
    {
        FirstCopy = null,
        ScatterLoop = null,
        SpeedUp = "speed",
        Effects = [new("smoke_bg_ptc", new Vector2(0, -30))],
    };

    public override bool IsPortrait() => true;

    public override IResultBuilder GetCurThemeResultBuilder() => new ZeviResultBuilder();

    public override ThemeConfigData GetThemeConfigData() => new ZeviThemeConfigData();

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new ZeviJackpotInfo(jackpotData);

    public override Type GetThemeEnterClass() => typeof(ZeviThemeEnter);

    public override Type GetThemeController() => typeof(ZeviThemeController);

    /// <summary>
    /// ZeviHelper.Instance casts the running helper to ZeviHelper, so with an unrelated type it
    /// would be null.
    /// </summary>
    public override Type GetThemeHelper() => typeof(ZeviHelper);

    public override Type GetSpinResult() => typeof(ZeviSpinResult);

    public override Type GetSpinResultList() => typeof(ZeviSpinResultList);

    public override Type GetPlayBarUIController() => typeof(ZeviPlayBarUIController);

    public override Type GetNormalUIController() => typeof(ZeviNormalUIController);

    public override Type GetFreeUIController() => typeof(ZeviFreeUIController);

    public override Type GetRespinUIController() => typeof(ZeviRespinUIController);

    public override Type GetJackpotUIController() => typeof(ZeviJackpotUIController);

    public override Type GetClassicRotationUnit() => typeof(ZeviClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(ZeviGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(ZeviIRotationUnitHelper);

    /// <summary>
    /// This chain begins the free game after its trigger has played, and asks for the settlement
    /// player below on every result while a series runs.
    /// </summary>
    public override Type GetAnimationChain() => typeof(ZeviAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(ZeviLineAnimationPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(ZeviFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(ZeviTriggerFreeSpinManager);

    public override Type GetRetriggerFreeSpin() => typeof(ZeviReTriggerFreeSpinManager);

    public override Type GetFreeStatementFreeSpin() => typeof(ZeviFreeStatement);

    public override Type GetRespinHitPlayer() => typeof(ZeviRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(ZeviRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(ZeviRespinSettlementPlayer);

    public override Type GetRespinEndPopup() => typeof(ZeviRespinEndPopup);

    /// <summary>
    /// ZeviHelper.ShowJackpot casts the popup to ZeviCollectJackpotPopup to start it, so this has
    /// to stay that class or one derived from it.
    /// </summary>
    public override Type GetCollectJackpotPopup() => typeof(ZeviCollectJackpotPopup);
}
