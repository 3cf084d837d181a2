/*
 * Takes a wheel controller in the scene as proof of the wheel and jackpot outcomes alike, and the
 * helper's state for super free games, where a missing helper means not shown.
 */
using Rovav.Engine;
using VELKRovav.vodurudidariz;

namespace Rovav.Play;

public sealed class VodurudIdarizTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "wheel" or "freewheel" or "jackpot" or "mini" or "minor" or "major" or "grand" =>
            Scenes.FindComponent<VodurudIdarizWheelController>() is not null,
        "superfree" or "superfree8" or "superfree16" => VodurudIdarizThemeHelper.Instance?.IsSuperFree() == true,
        _ => base.IsShowing,
    };
}
