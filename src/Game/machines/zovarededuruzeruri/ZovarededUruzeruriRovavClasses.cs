/*
 * Names the parts this machine is built from. Most methods return a Type, which leaves the making
 * of the object to the caller, while the session and the jackpot info are built here. The
 * remaining methods give fixed answers about the machine. A class exchanged here must still fit
 * the role its method stands for, because the compiler can't check that through a Type.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// Storm Rails: headlamps hold and spin until lightning has struck each of them. Free spins show one giant symbol
/// between two ordinary reels.
/// </summary>
public class ZovarededUruzeruriRovavClasses : RovavClasses
{
    /// <summary>
    /// Each call makes a new session, so the caller has to keep the one it gets.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) =>
        new ZovarededUruzeruriJackpotInfo(jackpotData);

    /// <summary>
    /// The same for every bet: totalBet isn't looked at.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override bool IsBigWinPlayerV2() => true;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override Type GetPlayingScene() => typeof(ZovarededUruzeruriPlayingScene);

    public override Type GetThemeController() => typeof(ZovarededUruzeruriThemeController);

    /// <summary>
    /// This class can be built from a server reply or from a plain item list, and both constructors
    /// shape a free game into three reels.
    /// </summary>
    public override Type GetSpinResult() => typeof(ZovarededUruzeruriSpinResult);

    public override Type GetNormalUILogicController() => typeof(ZovarededUruzeruriNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(ZovarededUruzeruriFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(ZovarededUruzeruriPlayBarUIController);

    public override Type GetJackpotUIController() => typeof(ZovarededUruzeruriJackpotUIController);

    public override Type GetClassicRotationController() => typeof(ZovarededUruzeruriClassicRotationController);

    public override Type GetClassicRotationUnit() => typeof(ZovarededUruzeruriClassicRotationUnit);

    public override Type GetGridRotationController() => typeof(ZovarededUruzeruriGridRotationController);

    public override Type GetGridRotationUnit() => typeof(ZovarededUruzeruriGridRotationUnit);

    /// <summary>
    /// A shared helper serves here, with no class of the machine's own.
    /// </summary>
    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetAnimationChain() => typeof(ZovarededUruzeruriAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(ZovarededUruzeruriLineAnimationPlayer);

    /// <summary>
    /// Adds nothing to its base, EndSoundSmallWinPlayer, so a change in behaviour there reaches
    /// this machine too.
    /// </summary>
    public override Type GetSmallWinAnimationPlayerV2() => typeof(ZovarededUruzeruriSmallWinPlayer);

    public override Type GetRespinHitPlayer() => typeof(ZovarededUruzeruriRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(ZovarededUruzeruriRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(ZovarededUruzeruriRespinSettlementPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(ZovarededUruzeruriFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(ZovarededUruzeruriCountFreeSpinManager);

    public override Type GetFreeStatementFreeSpin() => typeof(ZovarededUruzeruriFreeStatement);
}
