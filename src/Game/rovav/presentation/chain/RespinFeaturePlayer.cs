/*
 * Maps the state of a respin series to phases: hit and enter when a spin starts one, in-process
 * during it, end and exit on its last respin. The inherited Play runs the players named here one
 * after another, and after the phases asks GetSomethingType for a closing celebration.
 */
namespace VELKRovav;

/// <summary>A respin series as a feature.</summary>
public class RespinFeaturePlayer : FeaturePlayer
{
    private static ThemeSession Session => ThemeSession.Instance;

    private static RovavClasses Classes => RovavClasses.GetDefault()!;

    public override FeatureType GetFeatureType() => FeatureType.Respin;

    public override bool IsNeedWait() => true;

    public override bool IsReadyHit() => Session.IsHitRespin();

    public override Type? GetFeatureHitType() => Classes.GetRespinHitPlayer();

    public override bool IsReadyEnter() => Session.IsHitRespin();

    public override Type? GetFeatureEnterType() => Classes.GetRespinChangePlayer();

    /// <summary>
    /// The last respin is left out, as it belongs to the end and exit phases.
    /// </summary>
    public override bool IsReadyInProcess() => Session.IsInRespin() && !Session.IsLastRespin();

    public override Type? GetFeatureInProcessType() => Classes.GetRespinInProcessPlayer();

    public override bool IsReadyEnd() => Session.IsLastRespin();

    public override Type? GetFeatureEndType() => Classes.GetRespinSettlementPlayer();

    public override bool IsReadyExit() => Session.IsLastRespin();

    public override Type? GetFeatureExitType() => Classes.GetRespinExitPlayer();

    /// <summary>A series that was worth it is celebrated as one win.</summary>
    public override Type? GetSomethingType(SpinResult? spinResult)
    {
        if (spinResult is null || !Session.IsLastRespin())
        {
            return null;
        }
        // Must come before WinRatio is read, so that the comparison uses what this call leaves in
        // the result.
        AnimationChain.TakeSeriesTotal(spinResult);
        return spinResult.WinRatio >= AnimationChain.BigWinRatio ? Classes.GetBigWinAnimationPlayerV2() : null;
    }
}
