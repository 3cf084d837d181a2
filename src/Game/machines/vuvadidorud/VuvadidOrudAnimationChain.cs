using System.Collections;

namespace VELKRovav.vuvadidorud;

public class VuvadidOrudAnimationChain : AnimationChainV2
{
    /// <summary>Doors stand on whole columns only.</summary>
    public override IEnumerator Ani_SpecialFeature(SpinResult spinResult)
    {
        if (ThemeConfigPool.GetCurrentConfig()?.rotationType == RotationType.Classic)
        {
            yield return base.Ani_SpecialFeature(spinResult);
        }
    }

    public override IEnumerator Ani_FreeSpinTrigger(SpinResult spinResult)
    {
        if (Session.IsFreeSpin() || !spinResult.HasFreeSpin())
        {
            yield break;
        }
        LinePlayer?.Stop();
        yield return LinkHelper.Instance!.FreeTransitions();
        yield return base.Ani_FreeSpinTrigger(spinResult);
    }
}
