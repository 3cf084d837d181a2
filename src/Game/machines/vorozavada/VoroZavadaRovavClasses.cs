/*
 * Tells the shared engine which types play which role in this machine. Most methods only name a
 * Type and leave it to the caller to create the object, while the session and the jackpot info are
 * built here, anew on each call. The compiler doesn't check a returned Type against its role, so a
 * class with the wrong base still compiles and would show only when the machine runs.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vorozavada;

/// <summary>
/// Ingot Road: hold and spin, and a bar of bonus symbols that leads over a map of small games and super games.
/// </summary>
public class VoroZavadaRovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;

    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override Type GetAnimationChain() => typeof(VoroZavadaAnimationChain);

    public override Type GetThemeController() => typeof(VoroZavadaController);

    public override Type GetNormalUILogicController() => typeof(VoroZavadaNormalUILogicController);

    public override Type GetPlayBarUIController() => typeof(VoroZavadaPlayBarUIController);

    /// <summary>
    /// The super game and the mini game reach this bar through its Instance to enter the average
    /// bet.
    /// </summary>
    public override Type GetBottomBarUIController() => typeof(VoroZavadaBottomBarUIController);

    public override Type GetFreeUILogicController() => typeof(VoroZavadaFreeUILogicController);

    /// <summary>
    /// MiniGameReply also builds results of this type itself, straight from columns of items, so
    /// the class must keep a constructor that takes them.
    /// </summary>
    public override Type GetSpinResult() => typeof(VoroZavadaSpinResult);

    public override Type GetSpinResultList() => typeof(VoroZavadaSpinResultList);

    /// <summary>
    /// The mini game adds this same type to its own cabinet, so a change to that class reaches
    /// those reels too.
    /// </summary>
    public override Type GetClassicRotationController() => typeof(VoroZavadaClassicRotationController);

    /// <summary>
    /// The data may be null and is handed to the constructor as it came.
    /// </summary>
    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new VoroZavadaJackpotInfo(jackpotData);

    public override Type GetClassicRotationUnit() => typeof(VoroZavadaRotationUnit);

    public override Type GetGridRotationUnit() => typeof(VoroZavadaGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(VoroZavadaRotationUnitHelper);

    public override Type GetTriggerFreeSpin() => typeof(VoroZavadaTriggerFreeSpinCount);

    public override Type GetPlayingScene() => typeof(VoroZavadaPlayingScene);

    public override Type GetJackpotUIController() => typeof(VoroZavadaJackPotUIController);

    public override Type GetJackpotPlayingController() => typeof(VoroZavadaJackPotPlayingController);

    public override Type GetFreeSpinHitPlayer() => typeof(VoroZavadaFreeSpinHitPlayer);

    public override Type GetSpecialFeaturePlayer() => typeof(VoroZavadaSpecialFeaturePlayer);

    public override Type GetLineAnimationPlayer() => typeof(VoroZavadaLineAnimationPlayer);

    public override Type GetRespinHitPlayer() => typeof(VoroZavadaRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(VoroZavadaRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(VoroZavadaRespinSettlementPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(VoroZavadaSmallWinAnimationPlayerV2);

    public override Type GetRespinEndV2() => typeof(VoroZavadaRespinEndV2);

    public override Type GetFreeStatementFreeSpin() => typeof(VoroZavadaFreeSpinwinView);

    public override Type GetRetriggerFreeSpin() => typeof(VoroZavadaExtraFreeSpinManager);

    /// <summary>
    /// The same 50 for every bet, as the argument plays no part.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override bool IsTransplantTheme() => true;
}
