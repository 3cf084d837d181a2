/*
 * Ends a series after its last respin. Each bonus of an open row is paid in turn, with a jackpot
 * popup first where it has one; then the popup with the total must close before the scene turns
 * back to the reels. IsSettlementFinished is set after all of this, so it also covers the change
 * of scene.
 */
using System.Collections;

namespace VELKRovav.rarariduv;

/// <summary>Collects the bonus symbols of the open rows, shows the total, and goes back to the reels.</summary>
public class RararIduvRespinSettlementPlayer : RespinSettlementPlayer
{
    private static RararIduvHelper Helper => RararIduvHelper.Instance!;

    public override bool IsReady() => spinResult is RararIduvSpinResult && Session.IsLastRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        var series = (RararIduvSpinResultList)Session.SpinResultList!;
        RovavMusicPlayer.Instance?.Stop();
        yield return CollectBonusFeature(series);
        yield return CollectPopup(series.TotalWins);
        yield return ExitChangeScene();
        IsSettlementFinished = true;
    }

    private IEnumerator CollectBonusFeature(RararIduvSpinResultList series)
    {
        var last = (RararIduvSpinResult)spinResult!;
        // Bonus symbols in rows that are still locked in the last result are passed over and
        // credit nothing.
        foreach (var bonus in series.RespinBonus.Where(bonus => last.IsOpen(bonus.position.Row)))
        {
            long coins = RararIduvPrizes.GetValue(bonus, series.jackpotWinList);
            yield return RararIduvPrizes.OpenJackpotCollectPanel(bonus, coins);
            // Runs beside the loop: a credit comes after .4 seconds and the next symbol after .5,
            // so the credits keep their order.
            StartRoutine(Collect(RotationController.Instance?.GetItemImage(bonus.position)?.Image.GameObject, coins));
            yield return Wait.Seconds(.5f);
        }
        yield return Wait.Seconds(1);
    }

    private static IEnumerator Collect(GameObject? symbol, long coins)
    {
        const float seconds = .4f;
        // Without a symbol on the grid only the show is left out; the coins are still credited.
        if (symbol is not null)
        {
            symbol.FindFigure()?.SetAnimation(0, "bonus_respin_loop_dyz", false);
            RararIduvGridRotationUnit.Dim(symbol);
            RararIduvPrizes.Take(symbol).Destroy(seconds);
        }
        yield return Wait.Seconds(seconds);
        RararIduvPrizes.Credit(coins, "respin_bonus_collect_feedback");
    }

    private static IEnumerator CollectPopup(long coins)
    {
        var panel = Helper.CopyPopup("respin_spin_end").Add<RararIduvRespinEnd>();
        panel.Init(coins);
        yield return Wait.While(() => panel != null);
    }

    private IEnumerator ExitChangeScene()
    {
        var playBar = RararIduvPlayBarUIController.Instance!;
        yield return Wait.Seconds(.65f);
        yield return Helper.RespinTransition();
        Helper.SetLogoState(true);
        // The list is emptied first, as SwitchToClassicRotation then destroys the children of
        // view_4.
        playBar.view_4!.Get<TopViewPort>()!.resultItemImage.Clear();
        ThemeController.Instance!.ReSetRotation();
        playBar.SwitchToClassicRotation(spinResult!);
        RararIduvPlayBarUIController.ClearRespinFrame();
        yield return Wait.Seconds(1);
    }
}
