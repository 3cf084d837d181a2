/*
 * Tells the shared engine which class fills each role in this machine. Most methods hand out a
 * Type and not an object, so the compiler does not check that the class suits its role. The
 * configuration is the exception, made here as an object.
 */
namespace VELKRovav.goldfish;

/// <summary>Reef Party: pearls turn whole reels gold and wild, and every tenth free game is a super game.</summary>
public class GoldFishRovavClasses : RovavClassesV2
{
    public override Type GetThemeController() => typeof(GoldFishThemeController);

    public override Type GetThemeEnterClass() => typeof(GoldFishThemeEnter);

    public override Type GetThemeHelper() => typeof(GoldFishHelper);

    /// <summary>
    /// Each call builds a new configuration, with its symbol and figure tables.
    /// </summary>
    public override ThemeConfigData GetThemeConfigData() => new GoldFishThemeConfigData();

    public override Type GetSpinResult() => typeof(GoldFishSpinResult);

    public override Type GetPlayBarUIController() => typeof(GoldFishPlayBarUIController);

    public override Type GetNormalUIController() => typeof(GoldFishNormalUIController);

    public override Type GetFreeUIController() => typeof(GoldFishFreeUIController);

    public override Type GetClassicRotationUnit() => typeof(GoldFishClassicRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(GoldFishIRotationUnitHelper);

    public override Type GetAnimationChain() => typeof(GoldFishAnimationChain);

    public override Type GetFreeSpinHitPlayer() => typeof(GoldFishFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(GoldFishFreeStartPopup);

    public override Type GetRetriggerFreeSpin() => typeof(GoldFishRetriggerFreeSpin);

    public override Type GetFreeStatementFreeSpin() => typeof(GoldFishFreeSpinEnd);

    public override Type GetLineAnimationPlayer() => typeof(GoldFishLineAnimationPlayer);

    /// <summary>
    /// The same for every bet; totalBet is not used.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;
}
