/*
 * Times the small win by winRation and counts only coins not yet on the total.
 */
namespace VELKRovav.rarariduv;

public class RararIduvSmallWinV2 : SmallWinAnimationPlayerV2
{
    protected override string SmallestSound => "smallwin_0_1_v2";

    /// <summary>
    /// A value of .5 takes .85 seconds, 1 takes 1, and 5 takes 1.9.
    /// </summary>
    public override float GetAnimationTime() => winRation switch
    {
        < 1 => .85f,
        < 5 => 1,
        _ => 1.9f,
    };

    public override float GetMaximumPlayingTime() => GetAnimationTime() + .5f;

    public override float GetSmallWinTime() => 1;

    protected override long GetUncountedCoins() => RararIduvAnimationChain.GetUncollected(spinResult!);
}
