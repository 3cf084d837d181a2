/*
 * Tells the shared game code which class to use for each role of this machine. Most overrides
 * return a Type that others turn into a component: the jackpot player adds the one from
 * GetJackpotPlayingController to a new object, and the pick panel adds the one from
 * GetTriggerFreeSpin to its start panel. The session, the jackpots and the result builder are
 * handed out as new objects instead.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zividazarezez;

/// <summary>
/// Chilli Dial: burning chillies win five jackpots, a pick of chillies decides the free game, and every tenth one is a
/// super game. Its package brings the layouts and the tables of symbols, animations and sounds.
/// </summary>
public class ZividazArezezRovavClasses : RovavClasses
{
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    /// <summary>
    /// The JSON argument is not read; the jackpots start from the static
    /// ZividazArezezJackpotInfo.Tiers.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new ZividazArezezJackpotInfo();

    public override IResultBuilder GetCurThemeResultBuilder() => new ZividazArezezSpinResultBuilder();

    public override int GetMultiplier(long totalBet) => 50;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override Type GetPlayingScene() => typeof(ZividazArezezPlayingScene);

    public override Type GetThemeController() => typeof(ZividazArezezThemeController);

    /// <summary>
    /// ZividazArezezThemeController.TakeOver casts the spin's result to this type, so a replacement
    /// has to derive from it.
    /// </summary>
    public override Type GetSpinResult() => typeof(ZividazArezezSpinResult);

    public override Type GetNormalUILogicController() => typeof(ZividazArezezNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(ZividazArezezFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(ZividazArezezPlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(ZividazArezezBottomBarUIController);

    public override Type GetJackpotUIController() => typeof(ZividazArezezJackpotUIController);

    /// <summary>
    /// ZividazArezezJackpotPlayer casts the added component to exactly this class before it calls
    /// ShowJackPotScene.
    /// </summary>
    public override Type GetJackpotPlayingController() => typeof(ZividazArezezJackpotPlayingController);

    public override Type GetClassicRotationUnit() => typeof(ZividazArezezRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(ZividazArezezRotationHelper);

    public override Type GetAnimationChain() => typeof(ZividazArezezAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(ZividazArezezLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(ZividazArezezSmallWinPlayerV2);

    public override Type GetFreeSpinHitPlayer() => typeof(ZividazArezezFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(ZividazArezezFreeSpinCountPanel);

    public override Type GetRetriggerFreeSpin() => typeof(ZividazArezezExtraFreeSpinManager);

    public override Type GetFreeStatementFreeSpin() => typeof(ZividazArezezStatementFreeSpin);
}
