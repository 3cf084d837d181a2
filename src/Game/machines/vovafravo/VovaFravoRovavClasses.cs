/*
 * Tells the framework what this machine is made of. Some methods answer with a fixed value, some
 * build a new object at each call, and the rest name the type of a controller, a reel part or an
 * animation player. The class holds no state, so the order of calls doesn't matter to it. To
 * replace a part of the machine, change the type named here.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vovafravo;

/// <summary>
/// Mint Parade: gold diamonds lead over a map of chests and wheels and tell the free spins, and a letter game climbs a
/// tower of coins. Its package brings the layouts and the tables of symbols, animations and sounds.
/// </summary>
public class VovaFravoRovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;
    /// <summary>
    /// A new session at each call; VovaFravoHelper reads the shared one through
    /// ThemeSession.Instance.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VovaFravoJackpotInfo(jackpotData);
    public override IResultBuilder GetCurThemeResultBuilder() => new VovaFravoResultBuilder();
    /// <summary>
    /// The same for every total bet.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 100;
    public override bool IsTransplantTheme() => true;
    public override bool IsNewMode() => true;

    public override Type GetPlayingScene() => typeof(VovaFravoPlayingScene);
    public override Type GetThemeController() => typeof(VovaFravoThemeController);
    /// <summary>
    /// VovaFravoCollectFeature casts the spin's result to this type; with another one it would find
    /// no collect data and never be ready.
    /// </summary>
    public override Type GetSpinResult() => typeof(VovaFravoSpinResult);
    public override Type GetNormalUILogicController() => typeof(VovaFravoNormalUILogicController);
    public override Type GetFreeUILogicController() => typeof(VovaFravoFreeUILogicController);
    public override Type GetPlayBarUIController() => typeof(VovaFravoPlayBarUIController);
    public override Type GetBottomBarUIController() => typeof(VovaFravoBottomBarUIController);
    public override Type GetJackpotUIController() => typeof(VovaFravoJackpotUIController);

    public override Type GetClassicRotationController() => typeof(VovaFravoClassicRotationController);
    public override Type GetClassicRotationUnit() => typeof(VovaFravoClassicRotationUnit);
    /// <summary>
    /// Through this type both diamonds count as scatters.
    /// </summary>
    public override Type GetRotationUnitHelper() => typeof(VovaFravoRotationUnitHelper);

    public override Type GetAnimationChain() => typeof(VovaFravoAnimationChain);
    public override Type GetLineAnimationPlayer() => typeof(VovaFravoLineAnimationPlayer);
    public override Type GetSmallWinAnimationPlayerV2() => typeof(VovaFravoSmallWinPlayerV2);
    public override Type GetBigWinAnimationPlayerV2() => typeof(VovaFravoBigWinPlayerV2);
    public override Type GetFreeSpinHitPlayer() => typeof(VovaFravoFreeSpinHitPlayer);
    public override Type GetTriggerFreeSpin() => typeof(VovaFravoCountFreeSpinPanelManager);
    public override Type GetFreeStatementFreeSpin() => typeof(VovaFravoStatementFreeSpin);
}
