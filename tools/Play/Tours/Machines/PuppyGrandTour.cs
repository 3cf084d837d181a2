using Rovav.Engine;

namespace Rovav.Play;

/// <summary>
/// Ribbon Pup's board is no series of the session, so its outcomes are known by what is on the screen.
/// </summary>
public sealed class PuppyGrandTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "raise" => Scenes.Find("bonus_increase") is not null,
        "respin" or "smallrespin" or "freerespin" or "jackpot" or "minor" or "major" =>
            Scenes.Find("respin_collect") is not null,
        "grand" => Scenes.Find("jackpot_grand") is not null,
        "retrigger" => Scenes.Find("extra_freespin") is not null,
        _ => base.IsShowing,
    };
}
