/*
 * Names the classes that make up this machine. Most overrides only return a Type, while the
 * session, the jackpot info and the result builder are created here, anew on each call. The named
 * classes lean on one another through casts and the shared RorevUdodidHelper, so one can't be
 * swapped without checking the others.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rorevudodid;

/// <summary>
/// Piggy Rush: pigs fill a bar that leads along a map to wheels and super games, beside a jackpot reel.
/// </summary>
public class RorevUdodidRovavClasses : RovavClasses
{
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override Type GetAnimationChain() => typeof(RorevUdodidAnimationChain);

    public override Type GetThemeController() => typeof(RorevUdodidThemeController);

    /// <summary>
    /// This controller and the free one are a pair: each sets the session's free spin flag when
    /// enabled and then rebuilds the reels.
    /// </summary>
    public override Type GetNormalUILogicController() => typeof(RorevUdodidNormalUILogicController);

    public override Type GetPlayBarUIController() => typeof(RorevUdodidPlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(RorevUdodidBottomBarUIController);

    public override Type GetFreeUILogicController() => typeof(RorevUdodidFreeUILogicUIController);

    /// <summary>
    /// RorevUdodidThemeController casts the results of base spins to this type, so another type
    /// would make it throw.
    /// </summary>
    public override Type GetSpinResult() => typeof(RorevUdodidSpinResult);

    public override Type GetClassicRotationController() => typeof(RorevUdodidRotationController);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new RorevUdodidJackpotInfo(jackpotData);

    public override Type GetClassicRotationUnit() => typeof(RorevUdodidClassicRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RorevUdodidRotationUnitHelper);

    /// <summary>
    /// RorevUdodidPlayBarUIController adds this panel by its class too, as it does the statement
    /// and the retrigger panel, so a replacement must be made in both places.
    /// </summary>
    public override Type GetTriggerFreeSpin() => typeof(RorevUdodidCountFreespinPanel);

    /// <summary>
    /// The scene adds RorevUdodidHelper when it is created, and both logic controllers use that
    /// helper without a null check.
    /// </summary>
    public override Type GetPlayingScene() => typeof(RorevUdodidPlayingScene);

    public override Type GetJackpotUIController() => typeof(RorevUdodidJackpotUIController);

    public override Type GetLineAnimationPlayer() => typeof(RorevUdodidLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(RorevUdodidSmallWinPlayerV2);

    public override Type GetBigWinAnimationPlayerV2() => typeof(RorevUdodidBigWinPlayerV2);

    public override Type GetFreeSpinBigWinSettlement() => typeof(RorevUdodidFreeSpinBigWinSettlement);

    public override Type GetFreeStatementFreeSpin() => typeof(RorevUdodidStatementFreeSpin);

    public override Type GetRetriggerFreeSpin() => typeof(RorevUdodidExtraFreeSpinManager);

    /// <summary>
    /// The same for every bet; totalBet isn't read.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 100;

    public override bool IsTransplantTheme() => true;

    public override IResultBuilder GetCurThemeResultBuilder() => new RorevUdodidSpinResultBuilder();
}
