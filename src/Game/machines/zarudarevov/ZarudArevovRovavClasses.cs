/*
 * Tells the game which classes to build this machine from, mostly as types. What isn't overridden
 * here comes from ThunderStorm, on whose classes the machine rests.
 */
namespace VELKRovav.zarudarevov;

/// <summary>
/// Dune Squall: scarabs that raise a storm, and free spins in a tomb where pyramids hide multipliers.
/// </summary>
public class ZarudArevovRovavClasses : ThunderStormRovavClasses
{
    /// <summary>
    /// The same for every bet; totalBet is ignored.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 120;

    public override bool IsTransplantTheme() => true;

    /// <summary>
    /// Each call makes a new session, so a caller has to keep the one it gets.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ZarudArevovThemeSession();

    public override Type GetPlayingScene() => typeof(ZarudArevovPlayingScene);

    /// <summary>
    /// The play bar is ThunderStorm's own, unchanged.
    /// </summary>
    public override Type GetPlayBarUIController() => typeof(ThunderStormPlayBarUIController);

    public override Type GetNormalUILogicController() => typeof(ZarudArevovNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(ZarudArevovFreeUILogicController);

    public override Type GetSpinResult() => typeof(ZarudArevovSpinResult);

    public override Type GetSpinResultList() => typeof(ZarudArevovSpinResultList);

    public override Type GetRotationUnitHelper() => typeof(ZarudArevovRotationUnitHelper);

    public override Type GetClassicRotationController() => typeof(ZarudArevovClassicRotationController);

    /// <summary>
    /// Belongs with the controller above, which casts its columns to this type and would throw on
    /// another.
    /// </summary>
    public override Type GetClassicRotationUnit() => typeof(ZarudArevovClassicRotationUnit);

    public override Type GetSpecialFeaturePlayer() => typeof(ZarudArevovSpecialFeaturePlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(ZarudArevovFreeSpinHitPlayer);
}
