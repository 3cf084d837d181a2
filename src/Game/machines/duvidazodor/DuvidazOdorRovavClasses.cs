/*
 * Tells the engine which class does each job in this machine. Most overrides return a Type and
 * leave the creation of the object to the caller, while the session and the jackpot info are built
 * here. The rest are fixed switches and a multiplier that choose among the engine's behaviours. A
 * replacement class has to fit the base that the engine expects for its job, which the compiler
 * can't check through a Type.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.duvidazodor;

/// <summary>
/// Lion Parade: ways, and twin fish that win as many respins as there are of them. A pick may add some, and full reels
/// roll a strip of prizes. Its package brings the layouts and the tables of symbols, animations and sounds.
/// </summary>
public class DuvidazOdorRovavClasses : RovavClasses
{
    /// <summary>
    /// Each call builds a new session. The reels and panels read the running one elsewhere, through
    /// ThemeSession.Instance or their own Session.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new DuvidazOdorJackpotInfo(jackpotData);

    public override bool IsAllLine() => true;

    /// <summary>
    /// The bet is not looked at: 80 comes back for a bet of 1 as for one of 1,000,000.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 80;

    public override bool IsBigWinPlayerV2() => true;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override Type GetPlayingScene() => typeof(DuvidazOdorPlayingScene);

    public override Type GetThemeController() => typeof(DuvidazOdorThemeController);

    /// <summary>
    /// Both rotation units cast the result to HoldSpinResult to find the values of the fish. With a
    /// type that doesn't derive from it the casts give null and the fish get no values.
    /// </summary>
    public override Type GetSpinResult() => typeof(DuvidazOdorSpinResult);

    public override Type GetSpinResultList() => typeof(DuvidazOdorSpinResultList);

    public override Type GetNormalUILogicController() => typeof(DuvidazOdorNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(DuvidazOdorFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(DuvidazOdorPlayBarUIController);

    public override Type GetJackpotUIController() => typeof(DuvidazOdorJackpotUIController);

    /// <summary>
    /// Turns whole columns, whereas the grid unit below turns single cells in a series.
    /// </summary>
    public override Type GetClassicRotationUnit() => typeof(DuvidazOdorClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(DuvidazOdorGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(DuvidazOdorRotationUnitHelper);

    public override Type GetLineAnimationPlayer() => typeof(DuvidazOdorLineAnimationPlayer);

    /// <summary>
    /// This class adds nothing to EndSoundSmallWinPlayer but the machine's name.
    /// </summary>
    public override Type GetSmallWinAnimationPlayerV2() => typeof(DuvidazOdorSmallWinPlayer);

    public override Type GetRespinHitPlayer() => typeof(DuvidazOdorRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(DuvidazOdorRespinChangePlayer);

    public override Type? GetExtraRespinPlayer() => typeof(DuvidazOdorExtraRespinPlayer);

    public override Type GetRespinSettlementPlayer() => typeof(DuvidazOdorRespinSettlementPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(DuvidazOdorFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(DuvidazOdorCountFreeSpinPanelManager);

    /// <summary>
    /// Unlike the panels for the start and the end of a free game, this one closes by itself.
    /// </summary>
    public override Type GetRetriggerFreeSpin() => typeof(DuvidazOdorExtraFreeSpinManager);

    public override Type GetFreeStatementFreeSpin() => typeof(DuvidazOdorStatementFreeSpin);
}
