using System.Collections;

namespace VELKRovav.vedererud;

/// <summary>The machine turns to its respins and its free game before it announces them.</summary>
public class VederErudAnimationChain : AnimationChainV2
{
    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var step in base.GetSteps(spinResult))
        {
            if (step.Step == Ani_ThemeJackPotWins)
            {
                yield return (Ani_BaseSeriesFeaturePlayer, null);
            }
            if (step.Step == Ani_RovavWinAnimation)
            {
                yield return (Ani_SpecialHitLineItems, null);
            }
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
        ThemeControllerV2.Instance!.BeginFreeGame();
        // The free game is there already when its panel opens.
        yield return FreeSpinPanel.Show(topView, FreeSpinPanel.Start, Classes.GetTriggerFreeSpin());
        OnFinished(spinResult);
    }
}
