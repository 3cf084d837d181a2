/*
 * Judges its own five outcomes by the session's spin result and not by objects in the scene;
 * Tour.PlayOut keeps asking while the machine plays, and one true answer is enough.
 */
using VELKRovav;
using VELKRovav.rudedazovezovure;

namespace Rovav.Play;

/// <summary>A jar's outcome is shown when the respin with its feature is on the reels.</summary>
public sealed class RudedazOvezovureTour : MachineTour
{
    /// <summary>
    /// The cast gives null for a result of another type, and no property pattern matches null, so
    /// such a result counts as not shown.
    /// </summary>
    public override bool IsShowing => (Outcome, ThemeSession.Instance.SpinResult as RudedazOvezovureSpinResult) switch
    {
        ("collect", var result) => result is { HasBonus: true },
        ("wilds", var result) => result is { spin_type: SpinType.SPIN_TYPE_RANDOM_WILDS, random_wilds.Count: > 0 },
        ("expand", var result) => result is { spin_type: SpinType.SPIN_TYPE_EXPAND_REELS, IsSixCol: true },
        ("multiplier", var result) => result is { spin_type: SpinType.SPIN_TYPE_MULTIPLIER_WILDS },
        ("respin", var result) => result is { spin_type: SpinType.SPIN_TYPE_ALL },
        _ => base.IsShowing,
    };
}
