/*
 * Extends the common order of win animations with two steps for the bingo board, placed right
 * after the special feature: balloons land first, then full lines are collected. GetSteps also
 * clears the scatter figures left by the landing, and moves the super-game bar on after a win of
 * free spins. The line player tells this chain through a flag in the helper to hold back the win.
 */
using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>Balloons fly and bingos are collected before any line is shown.</summary>
public class ZevovuDadurAnimationChain : AnimationChain
{
    private static ZevovuDadurHelper Helper => ZevovuDadurHelper.Shared;

    public IEnumerator Ani_UpdateBingoBonus(SpinResult spinResult) =>
        PlayStep(typeof(ZevovuDadurUpdateBonusFeaturePlayer), spinResult);

    public IEnumerator Ani_HitBingoBonus(SpinResult spinResult) =>
        PlayStep(typeof(ZevovuDadurHitBingoFeaturePlayer), spinResult);

    public override IEnumerator Ani_RovavWinAnimation(SpinResult spinResult)
    {
        if (Helper.free_spin_wild_hit_line)
        {
            // The flag is cleared before the wait, so it delays one win only. The wait is as long
            // as the wild needs to become its multiplier.
            Helper.free_spin_wild_hit_line = false;
            yield return WaitForLines(ZevovuDadurLineAnimationPlayer.WildSeconds);
        }
        yield return base.Ani_RovavWinAnimation(spinResult);
    }

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        RemoveScatterFigures();
        foreach (var (step, finished) in base.GetSteps(spinResult))
        {
            bool isFeatureStep = step == Ani_SpecialFeature;
            // The finishing callback moves from the special feature to the last added step.
            // Otherwise the feature would be reported as finished while balloons still fly.
            yield return (step, isFeatureStep ? null : finished);
            if (isFeatureStep)
            {
                yield return (Ani_UpdateBingoBonus, null);
                yield return (Ani_HitBingoBonus, finished);
            }
            else if (step == Ani_RovavWinAnimation && !Session.IsFreeSpin() && spinResult.FreeSpinCount > 0)
            {
                // Code after a yield runs when the next step is asked for, so the bar advances
                // only once the caller has gone past the win animation.
                ZevovuDadurSuperFreeBarController.Instance?.Advance();
            }
        }
    }

    private static void RemoveScatterFigures()
    {
        foreach (var figure in Helper.scatter_animation.Where(figure => figure != null))
        {
            // The parent is reached through the figure, so it has to be recovered before the
            // figure is destroyed.
            SpineAnimation.recover(figure.GameObject.Parent!);
            figure.GameObject.DestroyNow();
        }
        Helper.scatter_animation.Clear();
    }
}
