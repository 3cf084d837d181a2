using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>
/// A bingo from its full lines to the new board. One that the player left unfinished is played again.
/// </summary>
public sealed class BingoSequence(ZevovuDadurBingoPanelController panel)
{
    private const int PopupOrder = 50;

    public bool IsRunning { get; private set; }

    private static ZevovuDadurHelper Helper => ZevovuDadurHelper.Shared;

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>For a board that has come into view with a full line.</summary>
    public void Resume()
    {
        if (!IsRunning && Helper.HasBingo())
        {
            panel.StartRoutine(HitBingo(isRecoverData: true));
        }
    }

    /// <param name="isRecoverData">No spin has filled the lines just now, so no further steps follow that would end
    /// it.</param>
    public IEnumerator HitBingo(bool isRecoverData)
    {
        var board = Helper.GetZevovuDadurData();
        IsRunning = true;
        if (isRecoverData && !Session.IsFreeSpin())
        {
            // The label still shows what the last spin has won, which is paid already.
            SpinTotalWinLabel.Instance?.Reset();
        }
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.SpecialFeature);
        RovavMusicPlayer.Instance?.SetVolumn(0);
        panel.ClearHintFrame();

        var jackpots = GetCurrentJackpotValue(board);
        if (board.TotalBet == Session.TotalBets)
        {
            // Otherwise it is a super game's board, which has no jackpots, and the plates go on showing the player's bet.
            Session.JackpotsInPlay.Hold(jackpots);
        }
        var collection = new BingoCollection(panel, board, jackpots, LightLines(board));
        yield return ShowBingoPopup();
        var (next, isSuperOver) = (board, false);
        yield return collection.CollectBonus(() => (next, isSuperOver) = Renew(board));
        yield return ClearBonusEffect();
        if (isSuperOver && isRecoverData)
        {
            panel.SwitchBingoPanelData();
        }
        else
        {
            yield return panel.RandomBonusAnimation();
            yield return Wait.Seconds(.5f);
            yield return panel.CreateBonusOneByOne(next, next.FilledIds);
        }
        while (!collection.IsPaid)
        {
            yield return null;
        }

        Session.JackpotsInPlay.Hold(null);
        IsRunning = false;
        RovavMusicPlayer.Instance?.SetVolumn(1);
        if (isRecoverData)
        {
            HandBack(collection.total_win);
        }
    }

    /// <summary>
    /// The jackpots at the board's bet, as they stand now or as they stood when this bingo was first shown.
    /// </summary>
    private static Dictionary<JackpotType, long> GetCurrentJackpotValue(ZevovuDadurData board)
    {
        var meters = BingoRecoverData.Tiers.ToDictionary(tier => tier,
            tier => ((ZevovuDadurJackpotInfo)Session.GetJackpotInfo()!).GetMeter(tier, board.TotalBet));
        if (Helper.RecoverData.Board != board.ToString())
        {
            Helper.UpdateRecoverData(new()
            {
                Board = board.ToString(),
                Increases = [.. BingoRecoverData.Tiers.Select(tier => meters[tier].IncreaseValue)],
            });
        }
        return BingoRecoverData.Tiers.Zip(Helper.RecoverData.Increases)
            .ToDictionary(tier => tier.First, tier => meters[tier.First].BaseValue + tier.Second);
    }

    private static (ZevovuDadurData Board, bool IsSuperOver) Renew(ZevovuDadurData board)
    {
        Helper.UpdateRecoverData(new BingoRecoverData());
        var next = Helper.Boards.Renew(board.TotalBet);
        bool isSuperOver = Helper.IsSuperFree() && Session.FreeSpinLeft() == 0;
        if (isSuperOver)
        {
            Helper.EndSuperFree();
            ZevovuDadurSuperFreeBarController.Instance?.UpdateProgress();
        }
        return (next, isSuperOver);
    }

    private void HandBack(long coins)
    {
        AnimationChain.GetInstance()?.ResetAnimationState();
        BottomBarUIController.Instance?.OfferSpin();
        if (Session.FreeSpinLeft() > 0)
        {
            UILogicController.Instance?.SpinWhenReady(() => Session.FreeSpinLeft() > 0);
        }
        else if (!Session.IsFreeSpin())
        {
            UserCoinsLabel.Instance?.AddCoins(coins, 1.5f, 0, false);

            // After a super game another board has come into view.
            Resume();
        }
    }

    /// <returns>The figures that play on the cells of the full lines.</returns>
    private Dictionary<int, Figure?> LightLines(ZevovuDadurData board)
    {
        var lines = board.GetHitLineNo();
        var figures = lines.SelectMany(ZevovuDadurBingoHitLineHelper.GetLine).Distinct()
            .ToDictionary(id => id,
                id => panel.bonus_list[id].Act("maxituan_bonus_zhongxian", "maxituan_bonus_jiesuan_loop"));
        ZevovuDadurAssets.PlaySound("bingo_hit_line", panel.GameObject);
        if (lines.Exists(ZevovuDadurBingoHitLineHelper.IsIncludeWheelForLine))
        {
            figures[ZevovuDadurData.Centre] = panel.bonus_list[ZevovuDadurData.Centre]
                .Act("wheel_bingo_win", "wheel_bingo_loop");
        }
        foreach (int id in board.FilledIds.Append(ZevovuDadurData.Centre).Except(figures.Keys))
        {
            panel.Darken(id);
        }
        return figures;
    }

    private IEnumerator ShowBingoPopup()
    {
        yield return Wait.Seconds(1);
        panel.bg.AddEffect("binggo_texiao");
        var clown = panel.bg.AddActor("maxituan_xiaochou_binggo_tanchuang4").InOrder(PopupOrder);
        ZevovuDadurAssets.PlaySound("bingo_hint_popup", clown);
        yield return panel.WaitForClown(2);
        clown.Destroy();
    }

    private IEnumerator ClearBonusEffect()
    {
        panel.bg.AddEffect("qingchang");
        ZevovuDadurAssets.PlaySound("clear_bonus");
        yield return Wait.Seconds(.6f);
        panel.ClearBingoPanel();
        yield return Wait.Seconds(.9f);
    }
}
