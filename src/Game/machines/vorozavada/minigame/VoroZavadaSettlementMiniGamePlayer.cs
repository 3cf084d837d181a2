/*
 * Waits while the winning line blinks, shows the panel with the win and, once that is collected,
 * returns to the base game. IsReady needs TotalWins above zero, which MiniGameReply sets on the
 * last of its spins.
 */
using System.Collections;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>Ends the mini game with the spin that wins.</summary>
public class VoroZavadaSettlementMiniGamePlayer : RoadStep
{
    /// <summary>How long the line blinks before the panel comes.</summary>
    private const float LineSeconds = 2.8f;

    private const float LeadSeconds = .8f;

    public override bool IsReady() => VoroZavadaController.IsMiniGame && spinResult is { TotalWins: > 0 };

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(LeadSeconds + LineSeconds);
        var shown = Create("respin_settlement_minigame", PlayBarUIController.Instance?.TopView);
        PlaySound("minigameend", shown);
        var panel = shown?.Add<VoroZavadaMiniGamePanel>();
        panel?.InitMiniSpinWinView(result.TotalWins);
        // If no panel could be made the wait ends at once, and the scene still changes back.
        yield return Wait.While(() => panel != null && !panel.isEnd);
        panel.OrNull()?.GameObject.Destroy();
        VoroZavadaNormalUILogicController.Instance?.SwitchFromMiniToNormalScene();
    }
}
