/*
 * Tells the machine framework which class fills each role in this theme, by overriding the getters
 * of RovavClasses. The getters hand back a Type; only BuildJackpotInfo makes an object itself. The
 * theme's classes rely on each other's concrete types through casts and pattern tests, so an
 * override that returned another class could make steps such as the jackpot show or the collecting
 * of stars drop out without an error.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zaradevavivere;

/// <summary>
/// Classic Stars: stars start up to five classic mini games, and every tenth free game is a super game.
/// </summary>
public class ZaraDeVavivereRovavClasses : RovavClasses
{
    public override Type GetTriggerFreeSpinCount() => typeof(ZaraDeVavivereTriggerFree);

    public override Type GetAnimationChain() => typeof(ZaraDeVavivereAnimationChain);

    public override Type GetThemeController() => typeof(ZaraDeVavivereController);

    public override Type GetNormalUILogicController() => typeof(ZaraDeVavivereNormalUILogicController);

    public override Type GetPlayBarUIController() => typeof(ZaraDeVaviverePlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(ZaraDeVavivereBottomBarUIController);

    public override Type GetFreeUILogicController() => typeof(ZaraDeVavivereFreeUILogicController);

    public override Type GetSpinResult() => typeof(ZaraDeVavivereSpinResult);

    public override Type GetSpinResultList() => typeof(ZaraDeVavivereSpinResultList);

    /// <summary>
    /// jackpotData is not read; the info is built from the constants in its own constructor.
    /// ZaraDeVavivereJackpotInfo.Current casts the session's info to this class.
    /// </summary>
    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new ZaraDeVavivereJackpotInfo();

    public override Type GetClassicRotationUnit() => typeof(ZaraDeVavivereRotationUnit);

    /// <summary>
    /// This helper answers false to IsSpeedUp while the mini games are on, and otherwise leaves the
    /// answer to its base.
    /// </summary>
    public override Type GetRotationUnitHelper() => typeof(ZaraDeVavivereRotationUnitHelper);

    public override Type GetPlayingScene() => typeof(ZaraDeVaviverePlayingScene);

    public override Type GetJackpotUIController() => typeof(ZaraDeVavivereJackpotUIController);

    public override Type GetThemeJackpotPlayer() => typeof(ZaraDeVavivereJackpotPlayer);

    public override Type GetLineAnimationPlayer() => typeof(ZaraDeVavivereLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayer() => typeof(ZaraDeVavivereSmallWinAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(ZaraDeVavivereSmallWinAnimationPlayer);

    public override Type GetFreeSpinWinView() => typeof(ZaraDeVavivereFreeSpinWinView);

    public override Type GetFreeSpinBigWinSettlement() => typeof(ZaraDeVavivereFreeSpinBigWinSettlement);

    // The game doesn't use what follows; the names are given.

    public override Type GetAllLineAnimationPlayer() => typeof(ZaraDeVavivereAllLineAnimationPlayer);
}
