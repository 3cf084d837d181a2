/*
 * Tells the shared game code which of this machine's classes fills each role: session,
 * controllers, results, reels, respin players and bars. Most members return only a Type, so the
 * compiler doesn't check that a class fits its role; the session and the jackpot info are created
 * right here. The choices depend on each other, since the bomb and respin code casts results to
 * this machine's own types and looks for figures that its own reel units have made.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.dizederur;

/// <summary>
/// Boom Mine: fifty lines, free spins with a wild reel, and bombs that merge, explode and hide prizes.
/// </summary>
public class DizeDerurRovavClasses : RovavClasses
{
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override Type GetAnimationChain() => typeof(DizeDerurAnimationChain);

    public override Type GetThemeController() => typeof(DizeDerurController);

    public override Type GetNormalUILogicController() => typeof(DizeDerurNormalUIController);

    public override Type GetPlayBarUIController() => typeof(DizeDerurPlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(DizeDerurBottomBar);

    public override Type GetFreeUILogicController() => typeof(DizeDerurFreeUILogicUIController);

    /// <summary>
    /// DizeDerurSpinResultList, the respin players and the bomb code cast results to this type, so
    /// any type not derived from it would make those casts throw.
    /// </summary>
    public override Type GetSpinResult() => typeof(DizeDerurSpinResult);

    public override Type GetSpinResultList() => typeof(DizeDerurSpinResultList);

    public override Type GetGridRotationController() => typeof(DizeDerurGridRotationController);

    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new DizeDerurJackpotInfo(jackpotData);

    public override Type GetClassicRotationUnit() => typeof(DizeDerurClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(DizeDerurGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(DizeDerurRotationUnitHelper);

    public override Type GetTriggerFreeSpin() => typeof(DizeDerurTriggerFree);

    public override Type GetPlayingScene() => typeof(DizeDerurPlayingScene);

    public override Type GetJackpotUIController() => typeof(DizeDerurJackpotUIController);

    public override Type GetFreeSpinHitPlayer() => typeof(DizeDerurFreeSpinHitPlayer);

    public override Type GetLineAnimationPlayer() => typeof(DizeDerurLineAnimationPlayer);

    public override Type GetRespinHitPlayer() => typeof(DizeDerurRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(DizeDerurRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(DizeDerurRespinSettlementPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(DizeDerurSmallWinPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(DizeDerurStatementFree);

    /// <summary>
    /// Agrees with the results, where row 0 is the lowest and a BonusGroup extends upwards from
    /// left_bottom.
    /// </summary>
    public override bool IsBottomUp() => true;

    /// <summary>
    /// The same for every bet; totalBet isn't read.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override bool IsBigWinPlayerV2() => true;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;
}
