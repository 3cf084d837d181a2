using System.Collections;

namespace VELKRovav.dederavere;

public class DederaVereAnimationChain : AnimationChainV2
{
    /// <summary>After every result of a series, and after its trigger: each may have brought rows and boosts.</summary>
    public override IEnumerator Ani_RespinSettlementAnimation(SpinResult spinResult) =>
        PlayStep(Session.IsInRespin() ? Classes.GetRespinSettlementPlayer() : null, spinResult);

    /// <summary>The free game begins within the hit step, so the spin that won it would pass for a retrigger.</summary>
    public override IEnumerator Ani_FreeSpinRetrigger(SpinResult spinResult)
    {
        if (spinResult != Session.HitFreeSpinResult)
        {
            yield return base.Ani_FreeSpinRetrigger(spinResult);
        }
    }
}
