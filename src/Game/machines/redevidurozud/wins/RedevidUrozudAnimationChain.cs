/*
 * Fits the pick feature and the change to the free game into the base class's chain of steps.
 * GetSteps passes the base steps on and adds its own after certain ones, so the order depends on
 * where the base class puts those. Ani_FreeTransition begins the free game and shows its start
 * popup itself, which is why Ani_FreeSpinTrigger is left empty.
 */
using System.Collections;

namespace VELKRovav.redevidurozud;

/// <summary>Plays the picks after the lines, and shows the free game before the popup that announces it.</summary>
public class RedevidUrozudAnimationChain : AnimationChainV2
{
    private static RedevidUrozudHelper Helper => RedevidUrozudHelper.Instance!;

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        // Kept from before the first step, because Ani_FreeTransition can begin a free game while
        // the chain runs. Asking again later could take newly won spins for a retrigger. A skipped
        // retrigger keeps its Finished part.
        bool wasInFreeGame = Session.IsFreeSpin();
        foreach (var step in base.GetSteps(spinResult))
        {
            // The free spins that have just been won aren't more free spins.
            yield return step.Step == Ani_FreeSpinRetrigger && !wasInFreeGame ? (Skip, step.Finished) : step;
            if (step.Step == Ani_RovavWinAnimation)
            {
                // Set once the caller asks for the step after the win animation, so CanBreak is
                // already false when the picks come up.
                CanBreak = false;
                yield return (Ani_PickFeaturePlayer, null);
            }
            else if (step.Step == Ani_RespinBigWin)
            {
                // Not a step of its own: it runs when the caller asks for what follows
                // Ani_RespinBigWin, and nothing waits for it.
                PlayFreeCountCollect(spinResult);
            }
            else if (step.Step == Ani_FreeSpinNontification)
            {
                yield return (Ani_FreeTransition, null);
            }
        }
    }

    /// <summary>Each jackpot has its moment before the win is counted; the greatest comes last.</summary>
    public override IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult)
    {
        yield return base.Ani_ThemeJackPotWins(spinResult);
        foreach (var win in spinResult.GetOwnJackpots().OrderBy(win => win.coins))
        {
            SetAnimationState(AnimationState.ThemeJackpot);
            yield return JackpotMoment.Show(win.jackpotType, win.coins);
        }
    }

    public override IEnumerator Ani_FreeSpinStatement(SpinResult spinResult)
    {
        // The statement belongs to the very end: a free game with no free spins and no respins
        // left.
        if (!Session.IsFreeSpin() || Session.FreeSpinLeft() > 0 || Session.HasReSpinLeft())
        {
            yield break;
        }
        LinePlayer?.Stop();
        // Asks the screen, not the spin record, since the super game's last result may have
        // cleared the record by now.
        yield return UIController.Instance is RedevidUrozudFreeUIController { IsSuper: true }
            ? FreeSpinPanel.Show(topView, "super_free_end", typeof(RedevidUrozudSuperFreeSettlement))
            : FreeSpinPanel.Show(topView, FreeSpinPanel.End, typeof(RedevidUrozudFreeSpinSettlement));
    }

    /// <summary>The free game has begun by now.</summary>
    public override IEnumerator Ani_FreeSpinTrigger(SpinResult spinResult) => Skip(spinResult);

    private static IEnumerator Skip(SpinResult spinResult)
    {
        yield break;
    }

    private IEnumerator Ani_PickFeaturePlayer(SpinResult spinResult)
    {
        LinePlayer?.Stop();
        yield return PlayStep(typeof(RedevidUrozudPickFeaturePlayer), spinResult);
    }

    private static void PlayFreeCountCollect(SpinResult spinResult)
    {
        // Lights a shell only for free spins won in the base game at a bet that reaches the
        // unlock. It has to come before Ani_FreeTransition, after which the session may already
        // count as a free game.
        if (!Session.IsFreeSpin() && spinResult.FreeSpinCount >= 1
            && Session.TotalBets >= RedevidUrozudHelper.super_free_unlock)
        {
            RedevidUrozudSuperFreeBarController.Instance?.UpdateProgress(1);
        }
    }

    private IEnumerator Ani_FreeTransition(SpinResult spinResult)
    {
        if (Session.IsFreeSpin() || !spinResult.HasFreeSpin())
        {
            yield break;
        }
        LinePlayer?.Stop();
        yield return Helper.TransitionIn();
        Helper.DestroyFreeTimesBar();
        // Comes after the transition and before the popup, so the popup opens over the free game's
        // screen.
        ThemeControllerV2.Instance!.BeginFreeGame();
        yield return Helper.IsSuperFree()
            ? FreeSpinPanel.Show(topView, "super_free_start", typeof(RedevidUrozudSuperFreeStart))
            : FreeSpinPanel.Show(topView, FreeSpinPanel.Start, typeof(RedevidUrozudFreeSpinStart));
        // Reached only when a free game was begun here; the early exit above doesn't call it.
        OnFinished(spinResult);
    }
}
