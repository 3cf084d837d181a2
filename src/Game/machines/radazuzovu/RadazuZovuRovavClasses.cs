/*
 * Tells the shared machine code which class to use for each role, by returning its type. The pick
 * runs through three of them: RadazuZovuSpinResult hides the free spins, RadazuZovuTriggerFreeSpin
 * reveals them, and RadazuZovuFreeUILogicController plays them. A role without an override keeps
 * the base's type.
 */
namespace VELKRovav.radazuzovu;

/// <summary>Savanna Sparks: scatters bring a pick, behind which wait free spins with more wilds, or a series.</summary>
public class RadazuZovuRovavClasses : RaraderirUzavRovavClasses
{
    /// <summary>
    /// The helper and the theme utility aren't named in this class, because the scene passes them
    /// on as type arguments.
    /// </summary>
    public override Type GetPlayingScene() => typeof(RadazuZovuPlayingScene);

    public override Type GetThemeController() => typeof(RadazuZovuController);

    public override Type GetNormalUILogicController() => typeof(RadazuZovuNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(RadazuZovuFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(RadazuZovuPlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(RadazuZovuBottomBarUIController);

    public override Type GetSpinResult() => typeof(RadazuZovuSpinResult);

    public override Type GetClassicRotationUnit() => typeof(RadazuZovuClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(RadazuZovuGridRotationUnit);

    public override Type GetLineAnimationPlayer() => typeof(RadazuZovuLineAnimationPlayer);

    public override Type GetTriggerFreeSpin() => typeof(RadazuZovuTriggerFreeSpin);

    public override Type GetRespinChangePlayer() => typeof(RadazuZovuRespinChangePlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(RadazuZovuStatementFreeSpin);
}
