namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriSmallWinAnimationPlayer : SmallWinAnimationPlayerV22
{
    private static bool HasCascade => VazevurEzoviriHelper.Instance!.ishadFadeFeature;

    /// <summary>What rises over the reels after a cascade is the win of both its grids.</summary>
    public override void AddPlayCoinsAnimationScripts(GameObject obj) => obj.Add<AddWinCoins>().AddCoins(
        HasCascade ? VazevurEzoviriSpinResult.Current.WinsWithoutBonus : GetWinCoins(), GetAnimationTime() - .5f, 0);

    protected override long GetUncountedCoins() => VazevurEzoviriSpinResult.GetUncountedCoins(spinResult!);

    protected override void OnMinimumTime()
    {
        if (!HasCascade)
        {
            base.OnMinimumTime();
        }
    }
}
