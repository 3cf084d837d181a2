using System.Collections;

namespace VELKRovav;

/// <summary>
/// The steps of a hold-and-spin machine. Under cover of a transition it turns to the respins and to the free game, and
/// then announces them.
/// </summary>
public class LinkAnimationChain : AnimationChainV2
{
    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var step in base.GetSteps(spinResult))
        {
            if (step.Step == Ani_RespinChangeAnimation)
            {
                yield return (Ani_SwitchRespin, null);
            }
            yield return step.Step == Ani_FreeSpinTrigger ? (Ani_SwitchFreeSpin, step.Finished) : step;
        }
    }

    public IEnumerator Ani_SwitchRespin(SpinResult spinResult)
    {
        if (Session.IsHitRespin() && !Session.IsInRespin())
        {
            LinePlayer?.Stop();
            yield return LinkRespinChangePlayer.SwitchToRespins();
        }
    }

    public IEnumerator Ani_SwitchFreeSpin(SpinResult spinResult)
    {
        if (Session.IsFreeSpin() || !spinResult.HasFreeSpin())
        {
            yield break;
        }
        LinePlayer?.Stop();
        yield return LinkHelper.Instance!.FreeTransitions();
        TurnToFreeGame();
        yield return ShowPanel(FreeSpinPanel.Start, Classes.GetTriggerFreeSpin());
        OnFinished(spinResult);
    }

    /// <summary>The free game is there already when its panel opens, unless the panel itself turns to it.</summary>
    protected virtual void TurnToFreeGame() => ThemeControllerV2.Instance!.BeginFreeGame();
}
