using System.Collections;

namespace VELKRovav.zevi;

public class ZeviAnimationChain : AnimationChainV2
{
    /// <summary>
    /// Lightning may strike after any result of a series; the player itself settles only after the last.
    /// </summary>
    public override IEnumerator Ani_RespinSettlementAnimation(SpinResult spinResult) =>
        PlayStep(Session.IsInRespin() ? Classes.GetRespinSettlementPlayer() : null, spinResult);

    public override IEnumerator Ani_FreeSpinTrigger(SpinResult spinResult)
    {
        if (!Session.IsFreeSpin() && spinResult.HasFreeSpin())
        {
            yield return base.Ani_FreeSpinTrigger(spinResult);
            ThemeControllerV2.Instance?.BeginFreeGame();
        }
    }
}
