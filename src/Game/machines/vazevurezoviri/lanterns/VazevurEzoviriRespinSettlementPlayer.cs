/*
 * Settles each respin of the lantern bonus and closes the bonus at the end. Play first runs
 * ReMoveLantern, which looks up the wins of the current respin in the session's series, plays them
 * through one LanternPick per item taken, adds the coins to the total and removes the items from
 * the stacks. PlayAnimationCoroutines shows the closing popup, changes the scene and clears the
 * respin data. The stacks belong to the play bar and keep their state from one respin to the next.
 */
using System.Collections;

namespace VELKRovav.vazevurezoviri;

/// <summary>Shows what each respin takes from the stacks. After the last one it ends the bonus.</summary>
public class VazevurEzoviriRespinSettlementPlayer : RespinSettlementPlayerV2
{
    private const float FlightSeconds = .5f;

    private static VazevurEzoviriHelper Helper => VazevurEzoviriHelper.Instance!;

    private static IReadOnlyList<LanternStack> Stacks => VazevurEzoviriPlayBarUiController.Instance!.Stacks;

    public override IEnumerator Play()
    {
        yield return ReMoveLantern();
        yield return base.Play();
    }

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        // The popup reads its total from the session's series, so the respin data may be cleared
        // only after this.
        yield return FreeSpinPanel.Show(
            Helper.TopView, "magic_lantern_feature_end", typeof(VazevurEzoviriRespinEndPopUp));
        TopBarUIController.Instance?.SetHomeStatus(true);
        // The series has carried no coins so far, since the spin that won it was paid for all of it.
        var series = (VazevurEzoviriSpinResultList)Session.SpinResultList!;
        series.TotalWins = series.Bonus_Totalwins;
        ThemeControllerV2.Instance!.ChangeScene(
            new ThemeState { themeScene = Session.IsFreeSpin() ? GameType.Free : GameType.Normal });
        Session.ClearReSpinData();
        IsSettlementFinished = true;
    }

    private IEnumerator ReMoveLantern()
    {
        var series = (VazevurEzoviriSpinResultList)Session.SpinResultList!;
        // Counts the respins from 0. With all of them left the result is -1, after the first it is
        // 0, and with none left it is Respins - 1.
        int index = VazevurEzoviriSpinResultList.Respins - 1 - Session.ReSpinLeft;
        if (index < 0)
        {
            // This is the spin that has won the bonus.
            yield break;
        }
        // Compares the stacks with what the server listed after the previous respin, before this
        // one changes them. The outcome is only logged.
        if (index > 0)
        {
            bool isAsExpected =
                Stacks.Zip(series.jackpots[index - 1]).All(pair => pair.First.CheckLantern(pair.Second));
            LumexDebug.Log(isAsExpected ? "-------------数据匹配---------------" : "-------------数据不匹配---------------");
        }
        // Without coins the stacks stay as they are, and Play goes on with the base.
        if (series.GetItemCoins(index) <= 0)
        {
            yield break;
        }

        // Dropping columns that have no stack keeps the lookups below in range. A win whose Index
        // points at no item gets no pick, but it stays in wins, so its reward is still shown and
        // counted.
        LanternWin[] wins = [.. series.item_wins[index].Where(win => win.Column < Stacks.Count)];
        List<LanternPick> picks =
        [
            .. from win in wins
               where win.Index >= 0 && win.Index < Stacks[win.Column].Items.Count
               select new LanternPick(win, Stacks[win.Column], CellOf(win)),
        ];
        picks.ForEach(pick => pick.Ignite());
        yield return Wait.Seconds(1.1f);
        yield return RemoveThreeLantern(picks);

        Array.ForEach(wins, ShowOnCell);
        yield return Wait.Seconds(.3f);
        foreach (var win in wins.Where(win => win.IsJackpot))
        {
            yield return JackpotMoment.Show(win.Code, win.Coins);
        }
        yield return FlyHuoQiu(wins);
        yield return Wait.Seconds(.2f);
        SpinTotalWinLabel.Instance?.AddCoins(series.GetItemCoins(index), .5f, 0);
        yield return Wait.Seconds(.5f);

        // Removal comes last because a pick looks its item up by index each time, and Remove
        // shifts the items above. The first wait is as long as the fade, and the second lets the
        // stacks finish dropping.
        picks.ForEach(pick => pick.FadeOut());
        yield return Wait.Seconds(.2f);
        picks.ForEach(pick => pick.Remove());
        yield return Wait.Seconds(LanternStack.DropSeconds);
    }

    private IEnumerator RemoveThreeLantern(List<LanternPick> picks)
    {
        picks.ForEach(pick => StartRoutine(pick.Choose()));
        // The picks run side by side, so the wait is for the longest. A pick by chance of item 1
        // in a stack of 5 has 2 * 5 - 1 = 9 steps, or .9 seconds. The appended 1 keeps Max from
        // throwing when there are no picks.
        yield return Wait.Seconds(LanternPick.StepSeconds * picks.Select(pick => pick.Steps).Append(1).Max());
        if (picks.Count == 0)
        {
            yield break;
        }
        // FindAll calls Burst on every pick, where Any would stop at the first that returns true.
        if (picks.FindAll(pick => pick.Burst()).Count > 0)
        {
            yield return Wait.Seconds(.8f);
        }
        // The fireballs start after .7 seconds and fly for .5, so they have landed when this wait
        // ends.
        picks.ForEach(pick => StartRoutine(pick.ShowHuoQiu()));
        yield return Wait.Seconds(1.8f);
    }

    private static void ShowOnCell(LanternWin win)
    {
        var cell = CellOf(win).Image.GameObject;
        cell.FindChild("fuhao")?.Destroy();
        var frame = SpineAnimation.CreateSpineItem("heikuang_appear", cell, loop: false);
        // Queued behind the appearing animation, so the loop starts when that has finished.
        frame?.AddAnimation(0, "heikuang_loop", true);
        frame?.GameObject.SetAsLastSibling();
        var reward = win.IsJackpot
            ? LanternRewards.DrawJackPotImg(cell, win.Code, 1)
            : LanternRewards.DrawCoinsText(cell, win.Coins, .7f);
        Painter.FadeIn(reward, 1, .4f, includeInactive: true);
    }

    /// <summary>
    /// The fireballs leave together, so one wait of FlightSeconds covers them all, and the flash on
    /// the total comes as they land.
    /// </summary>
    private static IEnumerator FlyHuoQiu(LanternWin[] wins)
    {
        var total = BottomBarUIControllerV2.Instance!.label_total_win.GameObject;
        foreach (var win in wins)
        {
            var fire = Helper.ShowEffect("huoqiu", CellOf(win).Image.GameObject, 1);
            CollectFlash.LayBehind(total, fire);
            fire.MoveWorldTo(total.WorldPosition, FlightSeconds);
            Helper.Play("texiao_middle_bottom");
        }
        yield return Wait.Seconds(FlightSeconds);
        CollectFlash.LayBehind(total, Helper.ShowEffect("totalwin_jiesuan", total, .8f));
        Helper.Play("coin_middle_bottom");
    }

    private static ItemImage CellOf(LanternWin win) =>
        ThemeControllerV2.Instance!.rotationController!.GetItemImage(win.Column, 0)!;
}
