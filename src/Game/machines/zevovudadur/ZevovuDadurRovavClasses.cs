/*
 * Maps each role that a machine has on screen and in play to the class that fills it here. The
 * session, the jackpot info and the result builder are built anew on each call, whereas the
 * methods from GetPlayingScene on only name a type and create nothing. No state is kept, so the
 * calls may come in any order.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zevovudadur;

/// <summary>
/// Bigtop Tally: balloons fly from five by five single cells onto a bingo board, of which there is one for each bet.
/// Its package brings the layouts and the tables of symbols, animations and sounds.
/// </summary>
public class ZevovuDadurRovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;

    public override ThemeSession GetCurrentSession() => new ZevovuDadurThemeSession();

    /// <summary>
    /// BingoSequence casts the session's jackpot info to ZevovuDadurJackpotInfo to read its meters,
    /// so a type that doesn't derive from it would fail there. A null jackpotData is passed on as
    /// it is.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new ZevovuDadurJackpotInfo(jackpotData);

    public override IResultBuilder GetCurThemeResultBuilder() => new ZevovuDadurResultBuilder();

    /// <summary>
    /// The bet is ignored: a total bet of 500 and one of 50,000 both get 100.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 100;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override Type GetPlayingScene() => typeof(ZevovuDadurPlayingScene);
    public override Type GetThemeController() => typeof(ZevovuDadurThemeController);
    public override Type GetSpinResult() => typeof(ZevovuDadurSpinResult);
    public override Type GetNormalUILogicController() => typeof(ZevovuDadurNormalUILogicController);
    public override Type GetFreeUILogicController() => typeof(ZevovuDadurFreeUILogicController);
    public override Type GetPlayBarUIController() => typeof(ZevovuDadurPlayBarUIController);
    public override Type GetBottomBarUIController() => typeof(ZevovuDadurBottomBarUIController);
    public override Type GetJackpotUIController() => typeof(ZevovuDadurJackpotUIController);
    public override Type GetGridRotationController() => typeof(ZevovuDadurGridRotationController);
    public override Type GetGridRotationUnit() => typeof(ZevovuDadurGridRotationUnit);
    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);
    public override Type GetAnimationChain() => typeof(ZevovuDadurAnimationChain);
    public override Type GetLineAnimationPlayer() => typeof(ZevovuDadurLineAnimationPlayer);
    public override Type GetSmallWinAnimationPlayerV2() => typeof(ZevovuDadurSmallWinPlayer);
    public override Type GetTriggerFreeSpin() => typeof(ZevovuDadurCountFreeSpinPanelManager);
    public override Type GetFreeStatementFreeSpin() => typeof(ZevovuDadurStatementFreeSpin);
}
