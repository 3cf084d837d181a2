using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

/// <summary>
/// Passes only if the pick or the strip of prizes has been seen, and the panel of further free spins.
/// </summary>
public sealed class DuvidazOdorTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "pick" => Scenes.Find("select_add_respin") is not null,
        "wheel" => Scenes.Find("wheel_panel") is not null,
        "wheeljackpot" => Scenes.Find("jackpot_collect_panel") is not null,
        "freerespin" => ThemeSession.Instance.IsFreeSpin() && ThemeSession.Instance.IsInRespin(),
        "retrigger" => Scenes.Find("extra_trigger_free") is not null,
        _ => base.IsShowing,
    };
}
