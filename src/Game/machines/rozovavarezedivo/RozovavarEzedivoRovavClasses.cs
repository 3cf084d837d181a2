/*
 * Names the types that fill the places of RovavClassesV2 for this machine: its controllers,
 * popups, players and reel helpers. Most members only hand back a Type, while the jackpot info and
 * the theme configuration are built here and returned as objects. No state is kept, so each answer
 * is the same whenever it is asked for.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// Tinsel Stars: stars start up to five classic mini games, and every tenth free game is a super game.
/// </summary>
public class RozovavarEzedivoRovavClasses : RovavClassesV2
{
    public override Type GetAnimationChain() => typeof(RozovavarEzedivoAnimationChain);

    public override Type GetThemeController() => typeof(RozovavarEzedivosThemeController);

    public override Type GetPlayBarUIController() => typeof(ChridtmasJackpotPlaybarUIController);

    public override Type GetBottomBarUIController() => typeof(RozovavarEzedivoBottomBarUIController);

    public override Type GetSpinResult() => typeof(RozovavarEzedivoSpinResult);

    /// <summary>
    /// The data is not read: each call makes a new info, also when jackpotData is null.
    /// </summary>
    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new RozovavarEzedivoJackpotInfo();

    public override Type GetClassicRotationUnit() => typeof(RozovavarEzedivoClassRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetTriggerFreeSpin() => typeof(RozovavarEzedivoFreePopStart);

    /// <summary>
    /// RozovavarEzedivoJackpotUIController.Instance casts the common instance to this type. With
    /// another type here it would be null, and its callers' null checks would silently skip the
    /// jackpot updates.
    /// </summary>
    public override Type GetJackpotUIController() => typeof(RozovavarEzedivoJackpotUIController);

    public override Type GetFreeSpinHitPlayer() => typeof(RozovavarEzedivoFreeHitPlayer);

    public override Type GetLineAnimationPlayer() => typeof(RozovavarEzedivoLineAnimationPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(RozovavarEzedivoFreePopEnd);

    public override Type GetRetriggerFreeSpin() => typeof(RozovavarEzedivoRetrigger);

    /// <summary>
    /// Fixed at 50; totalBet does not change it.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override Type GetThemeEnterClass() => typeof(RozovavarEzedivoThemeEnter);

    public override Type GetThemeHelper() => typeof(RozovavarEzedivoHelper);

    public override ThemeConfigData GetThemeConfigData() => new RozovavarEzedivoThemeConfigData();

    public override Type GetNormalUIController() => typeof(RozovavarEzedivoNormalUIController);

    public override Type GetFreeUIController() => typeof(RozovavarEzedivoFreeUIController);
}
