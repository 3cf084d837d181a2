/*
 * Describes the machine to the game: its orientation and mode flags, the objects that hold its
 * session and results, and the types that fill its roles. The session, jackpot meters and result
 * builder are made anew on each call, while the scene, panels, reels and players are only named as
 * types for the caller to create. It keeps no state itself.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vadavideza;

/// <summary>
/// Brimming Gold: ways on five reels, free games that trade spins for rows, and a bowl that bursts into a pick for a
/// jackpot. Its package brings the layouts and the tables of symbols, animations and sounds.
/// </summary>
public class VadavIdezaRovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;

    /// <summary>
    /// Each call gives another session, so state lives only in the one that the caller keeps.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new VadavIdezaThemeSession();

    /// <summary>
    /// The data isn't read: the meters take their tiers and growth from constants in their own
    /// type.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VadavIdezaJackpotInfo();

    public override IResultBuilder GetCurThemeResultBuilder() => new VadavIdezaSpinResultBuilder();

    /// <summary>
    /// The same for any bet; the argument isn't used.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 100;

    public override bool IsAllLine() => true;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override Type GetPlayingScene() => typeof(VadavIdezaPlayingScene);

    public override Type GetSpinResult() => typeof(VadavIdezaSpinResult);

    public override Type GetNormalUILogicController() => typeof(VadavIdezaNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(VadavIdezaFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(VadavIdezaPlayBarUIController);

    public override Type GetJackpotUIController() => typeof(VadavIdezaJackpotUIController);

    public override Type GetClassicRotationController() => typeof(VadavIdezaRotationController);

    public override Type GetClassicRotationUnit() => typeof(VadavIdezaRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(VadavIdezaRotationUnitHelper);

    public override Type GetAnimationChain() => typeof(VadavIdezaAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(VadavIdezaLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(VadavIdezaSmallWinPlayer);

    public override Type GetBigWinAnimationPlayerV2() => typeof(VadavIdezaBigWinPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(VadavIdezaHitFreePlayer);

    /// <summary>
    /// The trigger role goes to the panel of five cards, so a free game starts with a choice, and
    /// its rows are known only after the server's answer.
    /// </summary>
    public override Type GetTriggerFreeSpin() => typeof(VadavIdezaChooseFree);

    public override Type GetFreeStatementFreeSpin() => typeof(VadavIdezaFreeStatement);
}
