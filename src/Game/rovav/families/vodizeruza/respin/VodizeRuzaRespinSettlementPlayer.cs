/*
 * Runs once the last respin has stopped, as one chain of coroutines begun in
 * PlayAnimationCoroutines. The banner makes way for the win bar, each held symbol adds its coins
 * to that bar and to total_coins, a panel shows the total and waits for the collect, and the
 * series' jackpots close the chain. The stages share _unpaid: a symbol that takes a jackpot
 * removes it there, and the last stage pays only what is left. The order matters, since the panel
 * needs the finished sum and the last stage needs to know what the symbols took.
 */
using System.Collections;
using VELKCom;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// Ends a series: a banner, a dragon from each bonus symbol to the sum, the total, and last the grand jackpot. The
/// coins on the symbols came with the last respin; the jackpots are paid here, each of them once.
/// </summary>
public class VodizeRuzaRespinSettlementPlayer : RespinSettlementPlayer
{
    private const float SHOE_RESPIN_TIME = 2;
    private const float SOUND_TIME = 6;
    private const float SecondsPerBonus = 2;
    private const float Beat = .5f;
    private const float CountSeconds = .3f;

    /// <summary>The jackpots of the series that no symbol has taken yet.</summary>
    private List<JackpotWin> _unpaid = [];

    private DragonWinBar? win_frame;
    /// <summary>
    /// Grows by one symbol at a time and is read by the panel. A jackpot left for CheckJackpot
    /// comes after the panel, so it isn't part of this sum.
    /// </summary>
    private long total_coins;

    private static VodizeRuzaThemeUtility currentUtility => VodizeRuzaThemeUtility.Current!;

    private static VodizeRuzaUI Screen => VodizeRuzaUI.Instance!;

    public override bool IsReady() => Session.IsLastRespin();

    /// <summary>
    /// Grows with the number of held symbols: six of them give 2 + 2 * 6 + 6 = 20 seconds. The
    /// maximum is the same, so symbols that take longer than SecondsPerBonus need a larger
    /// constant.
    /// </summary>
    public override float GetMinimumPlayingTime() =>
        SHOE_RESPIN_TIME + SecondsPerBonus * currentUtility.GetFixedList().Count + SOUND_TIME;

    public override float GetMaximumPlayingTime() => GetMinimumPlayingTime();

    /// <summary>
    /// The division drops the remainder. At a bet of 100, 1,599 coins count as 15 and play the
    /// first sound; 1,600 coins play the second, and so do 99, which count as 0.
    /// </summary>
    public virtual string GetVodizeRuzaSound(long coins) => coins / Session.TotalBets is >= 1 and <= 15
        ? "onebyone_0"
        : "onebyone_1";

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        if (VodizeRuzaThemeUtility.Current is not null && spinResult is VodizeRuzaSpinResult last)
        {
            // A copy, because Pay removes entries from it while CheckJackpot still walks through
            // the result's own list.
            _unpaid = [.. last.SeriesJackpots];
            yield return Ani_ShowReSpin();
            yield return Ani_ShowReSpinOneByOne(last);
            yield return ShowTotalWinPanel();
            yield return CheckJackpot(last);
        }
        else
        {
            LumexDebug.LogError("Ani_ShowReSpinOneByOne 数据错误请检查！！1");
        }
        // Reached after an unusable result too, so the music returns and the settlement is marked
        // as finished in both cases.
        RovavMusicPlayer.Instance?.PlaySpecialBGM(Session.IsFreeSpin() ? "fg_bgm" : "bg_bgm");
        IsSettlementFinished = true;
    }

    public override void Stop()
    {
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        base.Stop();
    }

    protected virtual IEnumerator Ani_ShowReSpin()
    {
        RovavSoundPlayer.Instance?.Play("respin_start_statement");
        Screen.ReMaining?.Active = false;
        var banner = ShowInPlaceOfCounter("feature");
        yield return Wait.Seconds(SOUND_TIME);
        banner?.Destroy();
        // Made only after the banner is gone, as both stand in the counter's place. It stays null
        // when the prefab is missing, and the symbols are then counted without a bar.
        win_frame = ShowInPlaceOfCounter("win_bar")?.Add<DragonWinBar>();
        yield return Wait.Seconds(1);
    }

    protected virtual IEnumerator Ani_ShowReSpinOneByOne(VodizeRuzaSpinResult result)
    {
        yield return Wait.Seconds(Beat);
        foreach (var bonus in currentUtility.GetFixedList())
        {
            yield return Ani_ShowReSpinOne(bonus, result);
        }
        PlayBarUIController.Instance?.SetBottomText("");
        yield return Wait.Seconds(Beat);
        // The reels switch only after the last symbol, because the loop above starts its effects
        // on the images of the respin's cells.
        UILogicController.Instance?.SwitchRespinRotation(result);
        win_frame?.GameObject.Destroy();
    }

    protected virtual IEnumerator Ani_ShowReSpinOne(ItemImage bonus, VodizeRuzaSpinResult result)
    {
        // Asked once and kept: for a jackpot the call also pays it, and a second call would no
        // longer find it in _unpaid. The waits below add up to .25 + .5 + .5 = 1.25 seconds for a
        // symbol.
        long coins = GetAddCoinsFromBonus(bonus, result);
        VodizeRuzaUI.PlayEffect(
            RovavResourcesLoader.GetGameObject(currentUtility.DragonSettlementEffectPath2), bonus.Image.GameObject);
        yield return Wait.Seconds(Beat / 2);
        // The frame goes as the dragon leaves, which marks the symbol as counted.
        Screen.DestroyFireByPos(bonus.Column, bonus.Row);
        win_frame.OrNull()?.PlayDragonCollectSpine(bonus.Column, bonus.Row);
        RovavSoundPlayer.Instance?.Play(GetVodizeRuzaSound(coins));
        yield return Wait.Seconds(Beat);
        win_frame.OrNull()?.AddCoins(coins, CountSeconds);
        SpinTotalWinLabel.Instance?.AddCoins(coins, CountSeconds, 0);
        total_coins += coins;
        yield return Wait.Seconds(Beat);
    }

    /// <summary>
    /// It comes from the reply, since a label is rounded. A jackpot that the list lacks is worth nothing.
    /// </summary>
    protected virtual long GetAddCoinsFromBonus(ItemImage bonus, VodizeRuzaSpinResult result)
    {
        var feature = result.FindFeature(new(bonus.Column, bonus.Row));
        if (feature?.GetJackpot() is not { } tier)
        {
            // A symbol without a jackpot gives its own coins, and a cell without a feature gives
            // 0.
            return feature?.GetCoins() ?? 0;
        }
        // Each match uses up one entry. With two MINI symbols and one MINI win, the first symbol
        // takes the win and the second gets 0.
        return _unpaid.Find(win => win.jackpotType == tier) is { } jackpot ? Pay(jackpot) : 0;
    }

    protected virtual IEnumerator ShowTotalWinPanel()
    {
        // Assigned before the call because the callback captures it; by the time of a click it
        // holds the opened panel.
        GameObject? panel = null;
        bool isCollected = false;
        panel = CollectPanel.Open(
            RovavResourcesLoader.GetGameObject(currentUtility.RespingStatementPanelPath),
            "label_win",
            total_coins,
            effect =>
            {
                OnCollectButtonClick(panel!, effect);
                isCollected = true;
            });
        RovavSoundPlayer.Instance?.Play("respin_end_pop");
        // A panel that couldn't be opened is null and ends the wait at once, so the chain goes on
        // to the jackpots.
        yield return Wait.While(() => !isCollected && panel != null);
    }

    protected virtual IEnumerator CheckJackpot(VodizeRuzaSpinResult result)
    {
        foreach (var win in result.SeriesJackpots)
        {
            // Each jackpot of the series has its meter reset, also one that a symbol has already
            // taken.
            Session.GetJackpotInfo()?.Reset(win.jackpotType, Session.TotalBets);
            if (win.jackpotType == JackpotType.GRAND)
            {
                yield return Wait.Seconds(Beat);
                yield return ShowJackpot(win);
            }
            // Skips what a symbol has taken, so a MINI that was counted with its symbol isn't paid
            // a second time.
            if (_unpaid.Contains(win))
            {
                SpinTotalWinLabel.Instance?.AddCoins(Pay(win), 1, 0);
            }
        }
    }

    protected virtual IEnumerator ShowJackpot(JackpotWin jackpotWin)
    {
        yield return JackpotMoment.Show(jackpotWin.jackpotType, jackpotWin.coins);
        // The machine's class must derive from JackPotPlayingController, or the cast throws.
        var popup = (JackPotPlayingController)GameObject.Add(RovavClasses.GetDefault()!.GetJackpotPlayingController());
        popup.SetJackPotData(jackpotWin.coins, jackpotWin.jackpotType, spinResult);
        popup.ShowJackPotScene();
        RovavSoundPlayer.Instance?.Play("major_grand");
        // Hides the frames that are still there while the popup is up; they return when it closes.
        Screen.SetFixedActive(false);
        yield return Wait.While(() => popup.isShow);
        Screen.SetFixedActive(true);
        yield return Wait.Seconds(CountSeconds);
    }

    private static void OnCollectButtonClick(GameObject panel, PopupEffect popupEffect)
    {
        popupEffect.CollectOnClick();
        CollectPanel.Close(panel);
    }

    private static GameObject? ShowInPlaceOfCounter(string name)
    {
        // Without a counter the bar goes onto the base panel, at the default position.
        var bar = RovavResourcesLoader.GetGameObject($"{currentUtility.path}__prefabs__{name}")
            ?.Instantiate(Screen.ReMaining?.Parent ?? PlayBarUIController.Instance?.basePanel);
        if (bar is not null)
        {
            bar.Position = Screen.ReMaining?.Position ?? default;
            Screen.SetTopRemainingBarPosition(bar);
        }
        return bar;
    }

    /// <summary>In a free game the session has the jackpot in its total already, which the collect pays.</summary>
    private long Pay(JackpotWin win)
    {
        // Removed before anything is credited, so later lookups in _unpaid pass this win by.
        _unpaid.Remove(win);
        // Coins are credited only on a definite false; a missing controller gives null, which
        // doesn't equal false. The amount is returned either way, so the labels count it.
        if (ThemeController.Instance?.IsFreeOrHitFree(null) == false)
        {
            UserData.user.AddCoins(win.coins);
        }
        return win.coins;
    }
}
