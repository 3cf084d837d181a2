/*
 * Answers which concrete type fills each role in the machine. The answers are Type objects and not
 * instances, so creating them is left to the caller, and a role without an override keeps the
 * shared base's answer.
 */
namespace VELKRovav.rudovadira;

/// <summary>Canopy Volts: plain free spins, and orbs that hold and spin in both games.</summary>
public class RudovAdiraRovavClasses : RaraderirUzavRovavClasses
{
    public override Type GetPlayingScene() => typeof(RudovAdiraPlayingScene);

    public override Type GetThemeController() => typeof(RudovAdiraController);

    /// <summary>
    /// The one role here that goes to a shared class and not to a type with the machine's name.
    /// </summary>
    public override Type GetAnimationChain() => typeof(RaraderirUzavAnimationChain);

    public override Type GetNormalUILogicController() => typeof(RudovAdiraNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(RudovAdiraFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(RudovAdiraPlayBarUIController);

    public override Type GetSpinResult() => typeof(RudovAdiraSpinResult);

    public override Type GetClassicRotationUnit() => typeof(RudovAdiraClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(RudovAdiraGridRotationUnit);

    /// <summary>
    /// Has behaviour of its own: it waits a second for the wilds before it loops the lines.
    /// </summary>
    public override Type GetLineAnimationPlayer() => typeof(RudovAdiraLineAnimationPlayer);

    public override Type GetTriggerFreeSpin() => typeof(RudovAdiraTriggerFreeSpin);

    public override Type GetFreeStatementFreeSpin() => typeof(RudovAdiraStateFreeSpin);
}
