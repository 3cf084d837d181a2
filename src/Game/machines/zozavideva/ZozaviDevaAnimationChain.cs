using System.Collections;

namespace VELKRovav.zozavideva;

/// <summary>The player picks a feature before the panels of the free game have their turn.</summary>
public class ZozaviDevaAnimationChain : AnimationChainV2
{
    private bool _hasPicked;

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var step in base.GetSteps(spinResult))
        {
            if (step.Step == Ani_FreeSpinRetrigger)
            {
                yield return (Ani_FreeSpinTrigger, AC_OnFreeTriggerFinished);
            }
            if (step.Step != Ani_FreeSpinTrigger)
            {
                yield return step;
            }
        }
    }

    public override IEnumerator Ani_FreeSpinTrigger(SpinResult spinResult)
    {
        _hasPicked = false;
        if (!Session.IsFreeSpin() && spinResult.HasFreeSpin()
            && ThemeControllerV2.Instance is ZozaviDevaThemeController controller)
        {
            _hasPicked = true;
            yield return controller.PickFeature(spinResult);
        }
    }

    /// <summary>The free spins that have just been picked aren't more of them.</summary>
    public override IEnumerator Ani_FreeSpinRetrigger(SpinResult spinResult)
    {
        if (!_hasPicked)
        {
            yield return base.Ani_FreeSpinRetrigger(spinResult);
        }
    }
}
