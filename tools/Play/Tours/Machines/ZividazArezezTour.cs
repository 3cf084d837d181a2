/*
 * Maps each outcome to a component, an object or a state of the helper that Tour.PlayOut can find
 * while the feature plays.
 */
using Rovav.Engine;
using VELKRovav.zividazarezez;

namespace Rovav.Play;

/// <summary>Each of Chilli Dial's outcomes has to be seen on the screen.</summary>
public sealed class ZividazArezezTour : MachineTour
{
    /// <summary>
    /// "fire" holds at a count of 3 or 4 only; 2, 5 or a missing helper fail. For "jackpot" the
    /// component must be showing, not just exist.
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "fire" => ZividazArezezHelper.Instance?.jackpot_item_animation.Count is 3 or 4,
        "jackpot" => Scenes.FindComponent<ZividazArezezJackpotPlayingController>() is { isShow: true },
        "pick" => Scenes.Find("free_start_panel_4") is not null,
        "retrigger" => Scenes.FindComponent<ZividazArezezExtraFreeSpinManager>() is not null,
        "superfree" => ZividazArezezHelper.IsInSuperGame,
        _ => base.IsShowing,
    };
}
