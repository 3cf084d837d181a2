/*
 * Answers the framework's questions about this machine with flags, a fixed multiplier, a few
 * objects and the classes that fill each role. The session, config, result builder and jackpot
 * info are made anew at each call, so a caller that needs one lasting instance has to keep it. The
 * remaining methods only name types, and nothing here creates or stores an object of them.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rarariduv;

/// <summary>
/// Candy Woods: wins burst bubbles towards a pick game, a series opens locked rows, and free spins play two halves with
/// a giant symbol each. It has a scene of its own, although the older framework plays it.
/// </summary>
public class RararIduvRovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;

    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override ThemeConfigData GetThemeConfigData() => new RararIduvThemeConfigData();

    public override IResultBuilder GetCurThemeResultBuilder() => new RararIduvSpinResultBuilder();

    /// <summary>
    /// The data may be null; it is passed on as it is, together with the four tiers.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new RararIduvJackpotInfo(jackpotData);

    /// <summary>
    /// The bet plays no part: bets of 100 and of 10,000 both give 50.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override bool HasOwnScene() => true;

    /// <summary>
    /// From here on the return type is plain Type, so the compiler can't tell whether a class fits
    /// the role it is named for.
    /// </summary>
    public override Type GetThemeEnterClass() => typeof(RararIduvThemeEnterClass);

    public override Type GetThemeHelper() => typeof(RararIduvHelper);

    /// <summary>
    /// RararIduvThemeController.Instance casts the running controller to this class and would be
    /// null with an unrelated one.
    /// </summary>
    public override Type GetThemeController() => typeof(RararIduvThemeController);

    /// <summary>
    /// RararIduvSpinResultList and the controller cast results to this class, so a result of
    /// another type would throw there.
    /// </summary>
    public override Type GetSpinResult() => typeof(RararIduvSpinResult);

    public override Type GetSpinResultList() => typeof(RararIduvSpinResultList);

    public override Type GetNormalUILogicController() => typeof(RararIduvNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(RararIduvFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(RararIduvPlayBarUIController);

    public override Type GetJackpotUIController() => typeof(RararIduvJackpotUIController);

    public override Type GetClassicRotationController() => typeof(RararIduvClassicRotationController);

    public override Type GetClassicRotationUnit() => typeof(RararIduvClassicRotationUnit);

    public override Type GetGridRotationController() => typeof(RararIduvGridRotationController);

    public override Type GetGridRotationUnit() => typeof(RararIduvGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RararIduvRotationUnitHelper);

    public override Type GetAnimationChain() => typeof(RararIduvAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(RararIduvLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(RararIduvSmallWinV2);

    public override Type GetBigWinAnimationPlayerV2() => typeof(RararIduvBigWinV2);

    public override Type GetSpecialFeaturePlayer() => typeof(RararIduvFreeCollectBonusPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(RararIduvFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(RararIduvCountFreeSpinPanelManager);

    public override Type GetFreeStatementFreeSpin() => typeof(RararIduvStatementFreeSpin);

    public override Type GetRespinHitPlayer() => typeof(RararIduvRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(RararIduvRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(RararIduvRespinSettlementPlayer);
}
