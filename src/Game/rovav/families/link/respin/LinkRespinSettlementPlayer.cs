/*
 * Runs the end of a series as one coroutine in a fixed order: grand jackpots, the held symbols'
 * values, the popup with the total, then the change of game behind a transition. The values come
 * from the helper's list of bonus features and the jackpot amounts from the session's result list,
 * so both must last until the collecting is over. What is added here goes to the total win label.
 * IsSettlementFinished is set last, when the interrupted game is back.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>
/// Ends a series: the values on the reels go into the total one by one, then the game that the series interrupted comes
/// back. The server has credited the series by then.
/// </summary>
public class LinkRespinSettlementPlayer : RespinSettlementPlayerV2
{
    private const float GrandPause = .5f;
    private const float GrandCounting = 1;
    private const float ValueCounting = .2f;
    private const float LastPause = 1;

    private static LinkCollecting Collecting => LinkRovavClasses.CurrentStyle.Collecting;

    private static LinkHelper Helper => LinkHelper.Instance!;

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        yield return PlayRespinSettlementAnimation();
        TopBarUIController.Instance?.SetHomeStatus(true);
        // Only now, since the collecting loop walks through this list.
        Helper.ClearBonusList();
        // The game changes only after this ends, or the player would see the cells turn back into
        // reels.
        yield return Cover();
        ReturnToGame();
        IsSettlementFinished = true;
    }

    private IEnumerator PlayRespinSettlementAnimation()
    {
        yield return ShowGrandJackpotPanel();
        yield return Ani_ShowReSpinOneByOne();
        yield return ShowRespinEndPopup(Session.SpinResultList?.TotalWins ?? 0);
    }

    /// <summary>It is won by a full grid and lies on no symbol.</summary>
    private IEnumerator ShowGrandJackpotPanel()
    {
        foreach (var win in Session.SpinResultList?.jackpotWinList.Where(win => win.jackpotType == JackpotType.GRAND)
            ?? [])
        {
            yield return Wait.Seconds(GrandPause);
            yield return ShowJackpot(JackpotType.GRAND);
            SpinTotalWinLabel.Instance?.AddCoins(win.coins, GrandCounting, 0);
            // Lets the label finish counting before the next amount is added.
            yield return Wait.Seconds(GrandCounting);
        }
    }

    protected virtual IEnumerator Ani_ShowReSpinOneByOne()
    {
        foreach (var feature in Helper.BonusFeatureList)
        {
            var symbol = ThemeControllerV2.Instance?.rotationController?.GetItemImage(feature.position);
            long coins = feature.GetCoins();
            // A jackpot symbol is worth what the result list says for its kind, not its own coins.
            // Its popup has to close before the value sets off.
            if (feature.GetJackpot() is { } jackpot)
            {
                coins = GetJackpotCoins(jackpot);
                yield return ShowJackpot(jackpot);
            }
            var effect = symbol is null ? null : Collect(symbol);
            // Not waited for, so values can overlap. By default a value arrives after 0.4 seconds
            // and counts until 0.6, while the next symbol starts at 0.5.
            StartRoutine(DelayFeedback(effect, coins));
            yield return Wait.Seconds(Collecting.Spacing);
        }
        // By default the end popup comes 1.5 seconds after the last symbol has started, 0.9 after
        // its value has been counted.
        yield return Wait.Seconds(LastPause);
    }

    /// <summary>The symbol gives its value away.</summary>
    private static GameObject? Collect(ItemImage symbol)
    {
        var place = symbol.Image.GameObject;
        if (symbol.GetFigure() is { } figure)
        {
            // Takes the place of the waiting loop; the other animations queue behind it, each
            // played once.
            figure.SetAnimation(0, Collecting.Animations[0], false);
            foreach (string next in Collecting.Animations.Skip(1))
            {
                figure.AddAnimation(0, next, false);
            }
        }
        RovavSoundPlayer.Instance?.Play("respin_bonus_collect", place);
        var effect = Collecting.Effect is { } name ? Helper.ShowEffect(name, Helper.TopView) : null;
        if (effect is not null)
        {
            effect.WorldPosition = place.WorldPosition;
        }
        return effect;
    }

    private IEnumerator DelayFeedback(GameObject? effect, long coins)
    {
        yield return Wait.Seconds(Collecting.Way);
        // The particles get another second to die away after the value has arrived.
        effect.OrNull()?.Destroy(1);
        var label = SpinTotalWinLabel.Instance;
        RovavSoundPlayer.Instance?.Play(Collecting.ArrivalSound, label?.GameObject);
        StartRoutine(PlayCollectFeedback());
        label?.AddCoins(coins, ValueCounting, 0);
    }

    /// <summary>The coins of the first jackpot of that kind.</summary>
    public virtual long GetJackpotCoins(JackpotType type) =>
        Session.SpinResultList?.jackpotWinList.Find(win => win.jackpotType == type)?.coins ?? 0;

    protected virtual IEnumerator ShowJackpot(JackpotType type)
    {
        yield return JackpotMoment.Show(type, GetJackpotCoins(type));
        yield return Helper.ShowPopup(
            LinkRovavClasses.CurrentStyle.JackpotPopup,
            LinkRovavClasses.Current.GetCollectJackpotPopup(),
            popup => ((LinkCollectJackpotPopup)popup).Init(GetJackpotCoins(type), type));
    }

    public virtual IEnumerator ShowRespinEndPopup(long total_coins) => Helper.ShowPopup(
        LinkRovavClasses.CurrentStyle.RespinEndPopup,
        LinkRovavClasses.Current.GetRespinEndPopup(),
        popup => ((LinkRespinEndPopup)popup).Init(total_coins));

    /// <summary>Ends when the screen is covered.</summary>
    protected virtual IEnumerator Cover() => Helper.RespinTransitions();

    protected virtual void ReturnToGame() => LinkThemeController.Instance!.ReturnFromRespins();
}
