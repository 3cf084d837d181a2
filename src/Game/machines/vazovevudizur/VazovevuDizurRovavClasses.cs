/*
 * Tells the shared machine framework which classes and rules this machine uses. Most overrides
 * return a type that stands in for the framework's general one, while the session and the jackpot
 * info are returned as ready objects. The remaining ones answer with fixed values that depend on
 * no state.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vazovevudizur;

/// <summary>
/// Ruby Padlock: ways, tall wilds that slide into full sight, and diamonds that are chained and grow.
/// </summary>
public class VazovevuDizurRovavClasses : RovavClasses
{
    /// <summary>
    /// Builds a new session on each call, so a caller that needs lasting state has to keep the one
    /// it got.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override Type GetAnimationChain() => typeof(VazovevuDizurAnimationChain);

    public override Type GetThemeController() => typeof(VazovevuDizurController);

    public override Type GetNormalUILogicController() => typeof(VazovevuDizurNormalUILogicController);

    public override Type GetPlayBarUIController() => typeof(VazovevuDizurPlayBarUIController);

    public override Type GetFreeUILogicController() => typeof(VazovevuDizurFreeUILogicController);

    /// <summary>
    /// The controller and the column class cast results to this type, so another type here would
    /// make those casts fail.
    /// </summary>
    public override Type GetSpinResult() => typeof(VazovevuDizurSpinResult);

    public override Type GetGridRotationController() => typeof(VazovevuDizurGridRotationController);

    /// <summary>
    /// This controller destroys and rebuilds its containers when the base game comes back.
    /// </summary>
    public override Type GetClassicRotationController() => typeof(VazovevuDizurClassicRotationController);

    /// <summary>
    /// Hands the data on as it came, null included, so the constructor receives null when there is
    /// no jackpot data.
    /// </summary>
    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new VazovevuDizurJackpotInfo(jackpotData);

    public override Type GetClassicRotationUnit() => typeof(VazovevuDizurClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(VazovevuDizurGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(VazovevuDizurRotationUnitHelper);

    public override Type GetTriggerFreeSpin() => typeof(VazovevuDizurTriggerFree);

    public override Type GetPlayingScene() => typeof(VazovevuDizurPlayingScene);

    public override Type GetJackpotUIController() => typeof(VazovevuDizurJackpotUIController);

    public override Type GetSpecialFeaturePlayer() => typeof(VazovevuDizurFeaturePlayer);

    public override Type GetLineAnimationPlayer() => typeof(VazovevuDizurLineAnimationPlayer);

    public override Type GetRespinHitPlayer() => typeof(VazovevuDizurRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(VazovevuDizurRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(VazovevuDizurRespinSettlementPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(VazovevuDizurSmallWinPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(VazovevuDizurStatementFreeSpin);

    public override bool IsAllLine() => true;

    /// <summary>
    /// Agrees with the row numbering used by the diamonds and chains, where row 0 is the lowest;
    /// their sorting and steps up or down rely on it.
    /// </summary>
    public override bool IsBottomUp() => true;

    /// <summary>
    /// The bet is ignored: the answer is 50 whatever its size.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override bool IsBigWinPlayerV2() => true;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;
}
