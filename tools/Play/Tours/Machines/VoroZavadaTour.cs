/*
 * Proves the outcomes by components, a named object or the session's state, and hands out the spin
 * button while the mini game is ready for a spin, but null at other times.
 */
using Rovav.Engine;
using VELKRovav;
using VELKRovav.vorozavada;

namespace Rovav.Play;

public sealed class VoroZavadaTour : MachineTour
{
    /// <summary>
    /// "freerespin" needs both states at once: free spins without a respin, or a respin outside
    /// them, don't count.
    /// </summary>
    public override bool IsShowing => Outcome switch
    {
        "collect" => Scenes.FindComponent<VoroZavadaBonusPlayer>() is not null,
        "minigame" or "respinminigame" => Scenes.FindComponent<VoroZavadaMiniGamePanel>() is not null,
        "superfree" or "respinsuperfree" => Scenes.FindComponent<LongDoor>() is not null,
        "freerespin" => ThemeSession.Instance.IsFreeSpin() && ThemeSession.Instance.IsInRespin(),
        "grand" => Scenes.Find("respin_settlement_jackpot") is not null,
        _ => base.IsShowing,
    };

    /// <summary>The player starts each spin of the mini game himself.</summary>
    public override GameObject? Interject() =>
        VoroZavadaController.IsMiniGame && UILogicController.Instance?.IsReadyForSpin() == true ? Scenes.Find(
            "Button_Spin") : null;
}
