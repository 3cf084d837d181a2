/*
 * Tells Tour.PlayOut which sign on the screen proves each outcome of this machine, and finds the
 * label of a mini game's tier by its place among the star components, so "game_3" takes the one at
 * index 2.
 */
using Rovav.Engine;
using VELKRovav.rozovavarezedivo;

namespace Rovav.Play;

public sealed class RozovavarEzedivoTour : MachineTour
{
    /// <summary>
    /// Comparing with true turns the null of a missing object or result into "not shown".
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "superfree" => Scenes.Find("superbg")?.IsVisible == true,
        "minigame" or "freeminigame" => RozovavarEzedivoMiniGameController.Instance is not null,
        "classic" => Scenes.FindComponent<RozovavarEzedivoMiniGamePop>() is not null,
        "rapid" => RozovavarEzedivoSpinResult.Last?.IsHitJackpot() == true,
        "jackpot" => Scenes.FindComponent<RozovavarEzedivoPop>() is not null,
        _ => base.IsShowing,
    };

    /// <summary>The star bar shows those of the mini games, "game_1" to "game_5".</summary>
    public override Text? FindPlate(string tier) => tier is ['g', 'a', 'm', 'e', '_', var game]
        ? Scenes.FindComponents<RozovavarEzedivosStar>().ElementAt(game - '1').Get<Text>()
        : null;
}
