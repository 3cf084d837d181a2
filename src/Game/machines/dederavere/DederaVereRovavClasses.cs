/*
 * Tells the shared slot code which of this machine's classes to use for each role. The result
 * builder, the config data and the jackpot info are made here anew on each call, while the other
 * roles are answered with a Type. Shared code and the machine's own classes ask for them, as
 * DederaVereAnimationChain does for the settlement player. A Type given here must fit the casts
 * made elsewhere in the machine.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

/// <summary>
/// Imp Encore: ways on reels of 3-4-4-4-3, a wheel before each free game, and respins whose outer columns add rows and
/// raise a multiplier. Rows count from the bottom.
/// </summary>
public class DederaVereRovavClasses : LinkRovavClasses
{
    /// <summary>
    /// Built once with the object. The name in SpeedUp must be among the animations that
    /// DederaVereThemeConfigData lists for the speed figure.
    /// </summary>
    public override LinkStyle Style { get; } = new("dederavere")
    {
        FirstCopy = null,
        ScatterLoop = null,
        SpeedUp = "speed_4",
        BonusTextPlace = new Vector2(-5, -2),
        BonusBadgePlace = new Vector2(3, 0),
    };

    public override bool IsPortrait() => true;

    /// <summary>
    /// Row 0 is the lowest one, which matters wherever a position's row is turned into a place on
    /// the screen.
    /// </summary>
    public override bool IsBottomUp() => true;

    /// <summary>
    /// Goes with the empty spinLines in DederaVereThemeConfigData.BuildLayout: there are no drawn
    /// lines to look up.
    /// </summary>
    public override bool IsAllLine() => true;

    public override IResultBuilder GetCurThemeResultBuilder() => new DederaVereSpinResultBuilder();

    public override ThemeConfigData GetThemeConfigData() => new DederaVereThemeConfigData();

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new DederaVereJackpotInfo(jackpotData);

    public override Type GetThemeController() => typeof(DederaVereThemeController);

    /// <summary>
    /// DederaVereHelper.Instance casts the running helper to this type and would be null with
    /// another one.
    /// </summary>
    public override Type GetThemeHelper() => typeof(DederaVereHelper);

    public override Type GetSpinResult() => typeof(DederavereSpinResult);

    public override Type GetSpinResultList() => typeof(DederaVereSpinResultList);

    public override Type GetPlayBarUIController() => typeof(DederaVerePlayBarUIController);

    public override Type GetNormalUIController() => typeof(DederaVereNormalUIController);

    public override Type GetFreeUIController() => typeof(DederaVereFreeUIController);

    public override Type GetRespinUIController() => typeof(DederaVereRespinUIController);

    public override Type GetJackpotUIController() => typeof(DederaVereJackpotUIController);

    public override Type GetClassicRotationUnit() => typeof(DederaVereClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(DederaVereGridRotationUnit);

    public override Type GetAnimationChain() => typeof(DederaVereAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(DederaVereLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(DederaVereSmallWinV2);

    public override Type GetBigWinAnimationPlayerV2() => typeof(DederaVereBigWinV2);

    public override Type GetFreeSpinHitPlayer() => typeof(DederaVereFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(DederaVereTriggerFreeSpin);

    public override Type GetFreeStatementFreeSpin() => typeof(DederaVereFreeStatement);

    public override Type GetRespinHitPlayer() => typeof(DederaVereRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(DederaVereRespinChangePlayer);

    /// <summary>
    /// Played by DederaVereAnimationChain after a spin while the session is in a respin; otherwise
    /// that step gets null instead of this type.
    /// </summary>
    public override Type GetRespinSettlementPlayer() => typeof(DederaVereRespinSettlementPlayer);

    public override Type GetRespinEndPopup() => typeof(DederaVereRespinEnd);

    /// <summary>
    /// DederaVereHelper.JackpotPopupOpen casts the opened popup to exactly this class before
    /// calling its Init, so a replacement has to derive from it.
    /// </summary>
    public override Type GetCollectJackpotPopup() => typeof(DederaVereCollectJackpotPopup);
}
