namespace VELKRovav.puppygrand;

/// <summary>Celebrates the whole win, and adds only what the bonus feature hasn't put onto the total.</summary>
public class PuppyGrandBigWinPlayer : BigWinAnimationPlayerV2
{
    protected override long GetUncountedCoins() => PuppyGrandSpinResult.GetUncountedWins(spinResult!);
}
