/*
 * Tells when an outcome is on show, from a component, the items in the symbol stacks or the state
 * of the session.
 */
using Rovav.Engine;
using VELKRovav;
using VELKRovav.vazevurezoviri;

namespace Rovav.Play;

public sealed class VazevurEzoviriTour : MachineTour
{
    /// <summary>
    /// For "superfree" the base is asked first, so the helper, which must exist by then, is read
    /// only once that holds.
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "cascade" => Scenes.FindComponent<VazevurEzoviriFeatureManager>() is not null,
        "merge" => VazevurEzoviriPlayBarUiController.Instance?.Stacks
            .Any(stack => stack.Items.Any(item => item.FindChild("L") is not null)) == true,
        "superfree" => base.IsShowing && VazevurEzoviriHelper.Instance!.spinRecord.IsSuperFreeSpin(),
        "superrespin" or "cascaderespin" or "jackpot" => ThemeSession.Instance.IsInRespin(),
        _ => base.IsShowing,
    };
}
