namespace VELKRovav.puppygrand;

/// <summary>Adds only what the bonus feature hasn't put onto the total.</summary>
public class PuppyGrandSmallWinPlayer : SmallWinAnimationPlayerV2
{
    protected override long GetUncountedCoins() => PuppyGrandSpinResult.GetUncountedWins(spinResult!);
}
