/*
 * Presents the winnings of a series once the session reports its last respin.
 * PlayAnimationCoroutines runs the stages in order: grand jackpots with their popup, the completed
 * plate, a bolt per listed feature into a running sum, and the total panel, whose collect button
 * ends the wait. The features come from the theme utility's bonus list, which the cells fill as
 * symbols land; jackpot amounts come from the session's win list. The lightning frames are faded
 * out while a popup or the total panel is open.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// Ends a series: the grand jackpot, a fanfare, a bolt from each bonus symbol to the sum, and the total.
/// </summary>
public class RaraderirUzavRespinSettlementPlayer : RespinSettlementPlayer
{
    private const float Beat = .5f;
    private const float AfterJackpot = .3f;
    private const float FanfareSeconds = 6;
    private const float TotalSeconds = 1;

    /// <summary>The total waits for the player.</summary>
    public bool isShowTotalWin { get; private set; }

    private static RaraderirUzavThemeUtility Utility => RaraderirUzavThemeUtility.Current!;

    private static RaraderirUzavUI? Screen => RaraderirUzavUI.Instance;

    private static List<JackpotWin> Jackpots => Session.SpinResultList?.jackpotWinList ?? [];

    /// <summary>The larger the prize, the grander its sound.</summary>
    public static string GetCoinsRaraderirUzavSound(long coins) => "onebyone_" + (coins / Session.TotalBets) switch
    {
        < 1 or > 50 => 5,
        <= 4 => 0,
        <= 9 => 1,
        <= 15 => 2,
        <= 20 => 3,
        _ => 4,
    };

    /// <summary>Every symbol of a tier is worth the series' first win of that tier.</summary>
    public static long GetJackpotCoins(JackpotType type) => Jackpots.Find(win => win.jackpotType == type)?.coins ?? 0;

    public override bool IsReady() => Session.IsLastRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return ShowGrandJackpotPanel();
        yield return Ani_ShowReSpin();
        yield return Ani_ShowReSpinOneByOne();
        // Cleared last, because the bolts walk this list; emptied earlier, it would leave them
        // nothing to collect.
        Utility.ClearBonusList();
    }

    public virtual IEnumerator ShowJackpot(JackpotWin jackpotResult)
    {
        yield return JackpotMoment.Show(jackpotResult.jackpotType, jackpotResult.coins);
        var popup = (JackPotPlayingController)GameObject.Add(RovavClasses.GetDefault()!.GetJackpotPlayingController());
        popup.SetJackPotData(jackpotResult.coins, jackpotResult.jackpotType, spinResult);
        popup.ShowJackPotScene();
        RovavSoundPlayer.Instance?.Play("respin_end_pop");
        Screen?.SetFixedActive(false);
        // The meter is reset and the frames return after the popup has stopped showing.
        yield return Wait.While(() => popup.isShow);
        ResetMeter(jackpotResult.jackpotType);
        Screen?.SetFixedActive(true);
        yield return Wait.Seconds(AfterJackpot);
    }

    public virtual IEnumerator Ani_ShowReSpin()
    {
        RaraderirUzavHelper.Instance?.ShowFreeSpinsCompleted();
        RovavSoundPlayer.Instance?.Play("respin_start_statement");
        Screen?.HideCounter();
        yield return Wait.Seconds(FanfareSeconds);
        RaraderirUzavHelper.Instance?.CleanFreeSpinsCompleted();
    }

    public virtual IEnumerator Ani_ShowReSpinOneByOne()
    {
        var panel = RaraderirUzavHelper.Instance?.CreateRespinWinPanel();
        var sum = panel?.Find("coins_text")?.Add<AddWinCoins>();
        yield return Wait.Seconds(Beat);
        // A missing panel or label skips the bolts, but the total panel still follows, and with it
        // the flag that marks the settlement as finished.
        if (sum is not null)
        {
            foreach (var feature in Utility.BonusFeatureList)
            {
                yield return Collect(feature, sum);
            }
        }
        yield return ShowTotalWinPanel();
        panel?.Destroy();
    }

    public virtual IEnumerator ShowTotalWinPanel()
    {
        // The total is read from the session and not from the running sum, so it does not depend
        // on whether the bolts were played.
        long total = Session.SpinResultList?.TotalWins ?? 0;
        ShowTotalWin(total);
        Screen?.SetFixedActive(false);
        // If the panel could not be opened, ShowTotalWin has left the flag false and the wait ends
        // at once instead of holding up the game.
        yield return Wait.While(() => isShowTotalWin);
        SpinTotalWinLabel.Instance?.AddCoins(total, TotalSeconds, 0);
        Screen?.SetFixedActive(true);
        RovavMusicPlayer.Instance?.PlaySpecialBGM(Session.IsFreeSpin() ? "fg_bgm" : "bg_bgm");
        IsSettlementFinished = true;
    }

    public virtual void ShowTotalWin(long total_coins)
    {
        Renderer.Dissolve();
        // Declared before the call because the click callback captures the variable, which
        // receives the panel when Open returns.
        GameObject? panel = null;
        panel = CollectPanel.Open(
            Utility.GetPrefab("elect_feature_win"), "label_win", total_coins,
            effect => OnCollectButtonClick(panel!, effect));
        isShowTotalWin = panel is not null;
        RovavSoundPlayer.Instance?.Play("respin_end_pop");
        DestroyRespinObj();
    }

    public virtual void OnCollectButtonClick(GameObject total_win, PopupEffect popupEffect)
    {
        // The family's logic controllers pass this result through RememberHit, which at the last
        // respin answers with the spin that started the series, so the columns show that one
        // again.
        UILogicController.Instance?.SwitchRespinRotation(spinResult);
        popupEffect.CollectOnClick();
        CollectPanel.Close(total_win);
        isShowTotalWin = false;
    }

    private static void ResetMeter(JackpotType tier) => Session.GetJackpotInfo()?.Reset(tier, Session.TotalBets);

    /// <summary>
    /// A jackpot symbol shows its moment first and is worth what GetJackpotCoins finds, so two
    /// symbols of one tier add the same amount, and a tier without a listed win adds 0.
    /// </summary>
    private static IEnumerator Collect(BonusFeature feature, AddWinCoins sum)
    {
        long coins = feature.GetCoins();
        // Chosen by the whole multiple of the total bet: 900 coins at a bet of 200 give 4 and
        // "onebyone_0", 1000 give 5 and "onebyone_1". Less than one bet, or a multiple above 50,
        // gives "onebyone_5".
        string sound = GetCoinsRaraderirUzavSound(coins);
        var jackpot = feature.GetJackpot();
        if (jackpot is { } tier)
        {
            (coins, sound) = (GetJackpotCoins(tier), "onebyone_jackpot");
            yield return JackpotMoment.Show(tier, coins);
        }
        var to = sum.GameObject.WorldPosition;
        // Without an image at the feature's position the bolt starts at its own target, and the
        // coins are still added.
        var from = RotationController.Instance?.GetItemImage(feature.position)?.Image.GameObject.WorldPosition ?? to;
        yield return RaraderirUzavThemeUtility.PlayLightLink(
            new LightningAnimationSettlementData(
                LightningAnimationSettlementData.ParticleSettlementType.LightningEffect)
            {
                StartPos = from,
                EndPos = to,
                AfterPlayEvent = _ => RovavSoundPlayer.Instance?.Play(sound),
            },
            new LightningAnimationSettlementData(LightningAnimationSettlementData.ParticleSettlementType.BurstEffect)
            {
                EndPos = to,
            });
        sum.AddCoins(coins, Beat, 0);
        // As long as the sum takes to count up, so that the next bolt starts from a settled
        // number.
        yield return Wait.Seconds(Beat);
        if (jackpot is { } collected)
        {
            ResetMeter(collected);
        }
    }

    private IEnumerator ShowGrandJackpotPanel()
    {
        // Without a grand win the loop is empty and costs no time.
        foreach (var win in Jackpots.Where(win => win.jackpotType == JackpotType.GRAND))
        {
            yield return Wait.Seconds(Beat);
            yield return ShowJackpot(win);
        }
    }

    private void DestroyRespinObj()
    {
        foreach (var symbol in RotationController.Instance?.GetItemImageList() ?? [])
        {
            // Bonus symbols, scatters and wilds were given no mask, so finding none is normal.
            symbol.Image.GameObject.FindChild(RaraderirUzavSymbols.MaskName)?.Destroy();
        }
        RotationController.Instance?.ReSetContainer();
        GameObject.Find("item_tiao_1")?.Destroy();
    }
}
