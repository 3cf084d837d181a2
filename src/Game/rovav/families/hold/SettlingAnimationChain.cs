using System.Collections;

namespace VELKRovav;

/// <summary>
/// For a series that is settled after every respin. The settlement celebrates the total by itself, so the chain only
/// reports it. A machine that celebrates otherwise overrides the step of the big win.
/// </summary>
public class SettlingAnimationChain : AnimationChain
{
    /// <summary>Runs after each result; the player knows whether the settlement is due.</summary>
    public override IEnumerator Ani_RespinSettlementAnimation(SpinResult spinResult) =>
        PlayStep(Classes.GetRespinSettlementPlayer(), spinResult);

    public override IEnumerator Ani_RespinBigWin(SpinResult spinResult)
    {
        ReportSeries(spinResult);
        yield break;
    }
}
