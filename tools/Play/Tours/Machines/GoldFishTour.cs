using Rovav.Engine;
using VELKRovav.goldfish;

namespace Rovav.Play;

/// <summary>Each of Reef Party's outcomes has to be seen on the screen.</summary>
public sealed class GoldFishTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "collect" => Scenes.FindComponents<GoldFishBonusState>().Any(slot => slot.nowspinename == "ysyi_loop"),
        "gold" => Scenes.Find("numberParent")?.Children.Any(digit => digit.IsVisible) == true,
        "retrigger" => Scenes.FindComponent<GoldFishRetriggerFreeSpin>() is not null,
        "superfree" => Scenes.Find("super_sign")?.IsVisible == true,
        _ => base.IsShowing,
    };

    /// <summary>The reels that a single pearl fills may be gold by then.</summary>
    public override bool ComesTwice => Outcome != "gold";

    /// <summary>A reel whose last gold spin is over keeps its looks until the next spin starts.</summary>
    public override bool Keeps(GameObject leftover) =>
        leftover.Name is "jindispine" or "wildxiao" || leftover.Parent?.Name == "numberParent";
}
