/*
 * Names the types that make up this machine, by overriding the choices of RovavClasses. Most
 * methods hand back only a Type; the session and the jackpot info are built here. The chosen types
 * lean on one another, because some cast the spin result, the jackpot info or the play bar to the
 * classes named here. Whoever replaces one has to look for those casts too.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov2;

/// <summary>
/// Ember Steps: burning pearls turn the reels into a grid of eight rows, the upper four of which are walled up and
/// break open as pearls gather. Its package brings the layouts and the tables of symbols, animations and sounds.
/// </summary>
public class ZarudArevov2RovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;

    /// <summary>
    /// Builds a new session on each call, so a caller has to keep the one it got if it wants to
    /// keep its state.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    /// <summary>
    /// The argument is not read: the constructor takes its growth from ThemeSession.Instance, which
    /// must therefore exist first. The jackpot bar casts the session's jackpot info directly to
    /// this class.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new ZarudArevov2JackpotInfo();

    public override bool IsBigWinPlayerV2() => true;

    public override Type GetPlayingScene() => typeof(ZarudArevov2PlayingScene);

    public override Type GetThemeController() => typeof(ZarudArevov2ThemeController);

    public override Type GetNormalUILogicController() => typeof(ZarudArevov2NormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(ZarudArevov2FreeUILogicController);

    /// <summary>
    /// The player of the free-spin pearls finds the win bar through this class; without it no ember
    /// flies.
    /// </summary>
    public override Type GetPlayBarUIController() => typeof(ZarudArevov2PlayBarUIController);

    /// <summary>
    /// The special feature player casts the result to this type and is not ready with any other.
    /// </summary>
    public override Type GetSpinResult() => typeof(ZarudArevov2SpinResult);

    public override Type GetSpinResultList() => typeof(ZarudArevov2SpinResultList);

    public override Type GetClassicRotationController() => typeof(ZarudArevov2ClassicRotationController);

    public override Type GetClassicRotationUnit() => typeof(ZarudArevov2ClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(ZarudArevov2GridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(ZarudArevov2RotationUnitHelper02);

    public override Type GetJackpotUIController() => typeof(ZarudArevov2JackPotUIController);

    public override Type GetJackpotPlayingController() => typeof(ZarudArevov2JackPotPlayingController);

    public override Type GetAnimationChain() => typeof(ZarudArevov2AnimationChain);

    public override Type GetSpecialFeaturePlayer() => typeof(ZarudArevov2SpecialFeaturePlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(ZarudArevov2SmallWinAnimationPlayerV2);

    public override Type GetBigWinAnimationPlayerV2() => typeof(ZarudArevov2BigWinAnimationPlayerV2);

    public override Type GetRespinHitPlayer() => typeof(ZarudArevov2RespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(ZarudArevov2RespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(ZarudArevov2RespinSettlementPlayer);

    public override Type GetTriggerFreeSpin() => typeof(ZarudArevov2TriggerFreeSpin);

    public override Type GetTriggerFreeSpinCount() => typeof(ZarudArevov2TriggerFreeSpinCount);

    public override Type GetFreeSpinWinView() => typeof(ZarudArevov2FreeSpinWinView);
}
