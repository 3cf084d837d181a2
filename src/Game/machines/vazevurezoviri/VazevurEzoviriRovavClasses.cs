/*
 * Tells the engine which classes and basic settings make up this machine, one answer per method.
 * Most answers are bare types, which are only named here and not created. The compiler can't check
 * that such a type fits its role, so a wrong one shows up only at run time. Several of the classes
 * also rely on each other directly, so replacing one here may break another.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>
/// Lantern Stairs: gold wilds shatter the low symbols, a bonus takes prizes from three stacks of lanterns, and every
/// fifth free game is played at the average bet. Rows count from the bottom.
/// </summary>
public class VazevurEzoviriRovavClasses : RovavClassesV2
{
    public override bool IsPortrait() => true;

    public override bool IsBottomUp() => true;

    /// <summary>
    /// The bet plays no part: 50 holds for every total bet.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override ThemeConfigData GetThemeConfigData() => new VazevurEzoviriThemeConfigData();

    /// <summary>
    /// Builds a new object on each call and passes the data on even when it is null.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VazevurEzoviriJackPotInfo(jackpotData);

    public override Type GetThemeEnterClass() => typeof(VazevurEzoviriThemeEnter);

    public override Type GetThemeController() => typeof(VazevurEzoviriThemeController);

    /// <summary>
    /// The animation chain reads its cascade flag and spin record through
    /// VazevurEzoviriHelper.Instance, which is null if the helper has another type.
    /// </summary>
    public override Type GetThemeHelper() => typeof(VazevurEzoviriHelper);

    /// <summary>
    /// The animation chain casts each spin to this type, so a replacement must derive from it.
    /// </summary>
    public override Type GetSpinResult() => typeof(VazevurEzoviriSpinResult);

    public override Type GetSpinResultList() => typeof(VazevurEzoviriSpinResultList);

    /// <summary>
    /// The cascade is added to this controller's move_view, which the chain reaches through the
    /// controller's Instance.
    /// </summary>
    public override Type GetPlayBarUIController() => typeof(VazevurEzoviriPlayBarUiController);

    public override Type GetNormalUIController() => typeof(VazevurEzoviriNormalUiController);

    public override Type GetFreeUIController() => typeof(VazevurEzoviriFreeUiController);

    public override Type GetRespinUIController() => typeof(VazevurEzoviriReSpinUiController);

    public override Type GetJackpotUIController() => typeof(VazevurEzoviriJackPotUIController);

    public override Type GetClassicRotationUnit() => typeof(VazevurEzoviriClassRotationUnit);

    public override Type GetGridRotationUnit() => typeof(VazevurEzoviriGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetAnimationChain() => typeof(VazevurEzoviriAnimationChain);

    /// <summary>
    /// The lines before a cascade don't come from here: the chain adds
    /// VazevurEzoviriLineAnimationPlayer2 by name.
    /// </summary>
    public override Type GetLineAnimationPlayer() => typeof(VazevurEzoviriLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(VazevurEzoviriSmallWinAnimationPlayer);

    public override Type GetBigWinAnimationPlayerV2() => typeof(VazevurEzoviriBigWinAnimationPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(VazevurEzoviriFreeHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(VazevurEzoviriTriggerFreeSpin);

    public override Type GetRetriggerFreeSpin() => typeof(VazevurEzoviriRetriggerFreeSpin);

    public override Type GetFreeStatementFreeSpin() => typeof(VazevurEzoviriFreeSpinEndPop);

    public override Type GetRespinHitPlayer() => typeof(VazevurEzoviriRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(VazevurEzoviriRespinChangePlayerV2);

    /// <summary>
    /// The chain asks for this player only while the session is in a respin.
    /// </summary>
    public override Type GetRespinSettlementPlayer() => typeof(VazevurEzoviriRespinSettlementPlayer);
}
