/*
 * Reads the outcomes from the mini game's state and from the jackpot components, of which two must
 * also report that they are ready.
 */
using Rovav.Engine;
using VELKRovav;
using VELKRovav.zaradevavivere;

namespace Rovav.Play;

/// <summary>In the base game the mini games wait for the player's first spin.</summary>
public sealed class ZaraDeVavivereTour : MachineTour
{
    public override bool IsShowing => Outcome switch
    {
        "superfree" => ZaraDeVavivereHelper.IsInSuperGame,
        "minigame" or "freeminigame" => ZaraDeVavivereMiniGameController.IsRunning,
        "classic" => Scenes.FindComponent<ZaraDeVavivereMiniGameJackpotFeature>()?.IsReady() == true,
        "rapid" => Scenes.FindComponent<ZaraDeVavivereJackpotPlayer>()?.IsReady() == true,
        "jackpot" => Scenes.FindComponent<ZaraDeVavivereRapidWon>() is not null,
        _ => base.IsShowing,
    };

    /// <summary>
    /// Once the respin is on there is nothing left to press, so the answer is null again. The order
    /// matters: the controller must exist when it is asked, and that happens only while a mini game
    /// runs outside a respin.
    /// </summary>
    public override GameObject? Interject() =>
        ZaraDeVavivereMiniGameController.IsRunning && !ThemeSession.Instance.IsInRespin()
            && UILogicController.Instance!.IsReadyForSpin()
            ? Scenes.Find("Button_Spin")
            : null;
}
