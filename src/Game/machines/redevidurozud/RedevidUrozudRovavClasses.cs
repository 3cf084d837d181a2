/*
 * Answers the framework's questions about this machine. For most roles it names a Type and leaves
 * it to the caller to make the instance; the theme config and the jackpot info are built here
 * instead, anew on each call. To swap a part of the machine, change the type returned for its
 * role, keeping to the base class that the role's present type has.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>
/// Pearl Drift: bubbles rise over the reels and pay for pearls beneath them, and a mermaid blows hearts at them.
/// </summary>
public class RedevidUrozudRovavClasses : RovavClassesV2
{
    public override bool IsPortrait() => true;

    public override ThemeConfigData GetThemeConfigData() => new RedevidUrozudThemeConfigData();

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jsonData) => new RedevidUrozudJackpotInfo(jsonData);

    public override int GetMultiplier(long totalbets) => 100;

    /// <summary>
    /// Agrees with the theme config, whose row 0 is the lowest, and with the bubbles, whose rows
    /// grow upwards.
    /// </summary>
    public override bool IsBottomUp() => true;

    public override Type GetThemeEnterClass() => typeof(RedevidUrozudThemEnterClass);

    public override Type GetThemeHelper() => typeof(RedevidUrozudHelper);

    public override Type GetThemeController() => typeof(RedevidUrozudThemeController);

    public override Type GetSpinResult() => typeof(RedevidUrozudSpinResult);

    public override Type GetPlayBarUIController() => typeof(RedevidUrozudPlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(RedevidUrozudBottomBarUIController);

    public override Type GetNormalUIController() => typeof(RedevidUrozudNormalUIController);

    public override Type GetFreeUIController() => typeof(RedevidUrozudFreeUIController);

    public override Type GetJackpotUIController() => typeof(RedevidUrozudJackpotUIController);

    public override Type GetClassicRotationUnit() => typeof(RedevidUrozudClassicRotationUnit);

    /// <summary>
    /// A shared class; the other roles here get types of the machine's own.
    /// </summary>
    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetAnimationChain() => typeof(RedevidUrozudAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(RedevidUrozudLineAnimationPlayer);

    /// <summary>
    /// Leaves out the coins of the picks, as the big win player does, because the pick board adds
    /// those to the total label while it is open.
    /// </summary>
    public override Type GetSmallWinAnimationPlayerV2() => typeof(RedevidUrozudSmallWinPlayer);

    public override Type GetBigWinAnimationPlayerV2() => typeof(RedevidUrozudBigWinPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(RedevidUrozudFreeHitPlayer);
}
