/*
 * Settles a finished series step by step in one coroutine. After a fanfare and a strike on all
 * headlamps at once, the grand jackpot is shown, and then the helper's list of features is walked
 * through to count each value into a bar. The wins come from the session's result list, and the
 * total label receives them in two parts: the grand jackpot after its popup, the rest at the end.
 * Only then do the columns return.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// Ends a series: the grand jackpot in a popup, then lightning strikes one headlamp after another and counts its value
/// into a bar above the reels.
/// </summary>
public class ZovarededUruzeruriRespinSettlementPlayer : RespinSettlementPlayer
{
    private const float Beat = .5f;
    private const float FanfareSeconds = 4.4f;
    private const float BoltSeconds = .533f;
    private const float PopupDelay = .3f;
    private const int ColumnsOfServer = 5;

    /// <summary>
    /// Empty when the session holds no series, so that lookups find no win and amounts come out as
    /// 0.
    /// </summary>
    private static List<JackpotWin> Jackpots => Session.SpinResultList?.jackpotWinList ?? [];

    private static ZovarededUruzeruriHelper Helper => ZovarededUruzeruriHelper.Instance!;

    public override bool IsReady() => Session.IsLastRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        RovavMusicPlayer.Instance?.Stop();
        ZovarededUruzeruriHelper.Play("respin_end_popup");
        List<ISymbolAnimation> lamps = [];
        // The list is filled here so that the same animations can be stopped once the fanfare is
        // over.
        SymbolAnimationBuilder.PlayAll(ZovarededUruzeruriHelper.GetAllBonus(), lamps, FanfareSeconds);
        yield return Wait.Seconds(FanfareSeconds);
        lamps.ForEach(lamp => lamp.Stop());
        yield return Ani_ShowReSpin();
        yield return ShowGrandJackpotPanel();
        yield return Ani_ShowReSpinOneByOne();
        TopBarUIController.Instance?.SetHomeStatus(true);
        // Both lightning passes read the helper's features, so they may be cleared only now.
        Helper.ClearBonusList();
        yield return ZovarededUruzeruriHelper.PlayRespinSwitchScene();
        // The columns come back with the spin that started the series, which the theme controller
        // stored; if there is none, this player's own result is shown.
        UILogicController.Instance?.SwitchRespinRotation(Helper.respinHitResult ?? spinResult);
        if (Session.IsFreeSpin())
        {
            yield return Wait.Seconds(Beat);
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        // Set last, so that the settlement does not count as finished while the scene is still
        // switching.
        IsSettlementFinished = true;
    }

    /// <summary>Every headlamp of a tier is worth the series' first win of that tier.</summary>
    public virtual long GetJackpotCoins(JackpotType type) => Jackpots.Find(win => win.jackpotType == type)?.coins ?? 0;

    /// <summary>Lightning strikes all of them at once.</summary>
    private IEnumerator Ani_ShowReSpin()
    {
        foreach (var feature in Helper.BonusFeatureList)
        {
            // A feature whose position has no image on the grid is passed over.
            if (RotationController.Instance?.GetItemImage(feature.position) is { } symbol)
            {
                string size = IsGiantReel(symbol.Column) ? "big" : "small";
                Strike("lightning_collect_all_" + size, symbol.Image.GameObject.WorldPosition, 1);
            }
        }
        ZovarededUruzeruriHelper.Play("statement_before_all_bonus_animation");
        yield return Wait.Seconds(2);
    }

    /// <summary>It is won by a full grid and lies on no headlamp.</summary>
    private IEnumerator ShowGrandJackpotPanel()
    {
        foreach (var win in Jackpots.Where(win => win.jackpotType == JackpotType.GRAND))
        {
            yield return Wait.Seconds(Beat);
            yield return ShowJackpot(win);
            // This part of the total is added now, and AddCoinsToTotalWinText leaves it out later.
            SpinTotalWinLabel.Instance?.AddCoins(win.coins, 1, 0);
            yield return Wait.Seconds(1);
        }
    }

    private static IEnumerator ShowJackpot(JackpotWin win)
    {
        yield return JackpotMoment.Show(win.jackpotType, win.coins);
        var popup = ZovarededUruzeruriHelper.OpenPopup("grand_collect", "grand_bg", "collect_grand");
        ZovarededUruzeruriHelper.Play("grand_collect_popup");
        var counter = popup?.Find("label_win")?.Add<AddWinCoins>();
        yield return Wait.Seconds(PopupDelay);
        counter?.AddCoins(win.coins, 3, 0);
        // With a button the popup stays until it is pressed; without one it goes by itself after
        // PopupDelay.
        if (popup?.Find("collect")?.Get<Button>() is { } button)
        {
            bool isFinish = false;
            button.Clicked += () =>
            {
                isFinish = true;
                // Keeps a second press from resetting the jackpot and playing the click again.
                button.IsInteractable = false;
                counter?.StopAddCoins();
                ZovarededUruzeruriHelper.Act(popup, "collect_grand_click");
                ZovarededUruzeruriHelper.Play("collect_grand_click");
                Reset(win.jackpotType);
            };
            yield return Wait.Until(() => isFinish);
        }
        popup?.Destroy(PopupDelay);
    }

    private IEnumerator Ani_ShowReSpinOneByOne()
    {
        // The bar may be missing. The lightning and the waits then run all the same, only without
        // a running sum.
        var bar = Helper.CreateRespinWinPanel();
        var sum = bar?.Find("coins_text")?.Add<AddWinCoins>();
        if (bar is not null)
        {
            Painter.FadeIn(bar, 1, Beat);
        }
        yield return Wait.Seconds(Beat);
        // The respin counter goes only after the new bar has had a Beat to fade in.
        Helper.DestroyRespinRemainingBar();
        foreach (var feature in Helper.BonusFeatureList)
        {
            long coins = feature.GetCoins();
            string sound = "collect_normal_bonus";
            var jackpot = feature.GetJackpot();
            // An ordinary headlamp counts its own coins. One with a jackpot counts the win of its
            // tier instead, and that jackpot is shown before the bolt strikes.
            if (jackpot is { } tier)
            {
                (coins, sound) = (GetJackpotCoins(tier), "collect_jackpot_bonus");
                yield return JackpotMoment.Show(tier, coins);
            }
            ZovarededUruzeruriHelper.Play(sound);
            yield return PlayCollectLightning(feature.position);
            // The bolt's routine has waited until the strike is over, so the sum grows only after
            // the headlamp was hit.
            sum?.AddCoins(coins, Beat, 0);
            yield return Wait.Seconds(Beat);
            if (jackpot is { } collected)
            {
                // The tier is reset only after its coins have gone into the bar.
                Reset(collected);
            }
        }
        PlayBarUIController.Instance?.SetBottomText("");
        yield return Wait.Seconds(1);
        AddCoinsToTotalWinText();
        bar?.Destroy();
    }

    /// <summary>The grand jackpot is in the total already.</summary>
    private static void AddCoinsToTotalWinText()
    {
        // If a series wins 5,000 with a grand jackpot of 3,000 among them, 3,000 are on the label
        // already and 2,000 are added here.
        long grand = Jackpots.FindLast(win => win.jackpotType == JackpotType.GRAND)?.coins ?? 0;
        SpinTotalWinLabel.Instance?.AddCoins((Session.SpinResultList?.TotalWins ?? 0) - grand, 1, 0);
    }

    /// <summary>
    /// From the bar to a cell. There is a bolt for each of the base game's fifteen, and one for the giant symbol.
    /// </summary>
    private static IEnumerator PlayCollectLightning(Position cell)
    {
        // The free game's reels 0, 1 and 2 stand on columns 0, 2 and 4 of the base game. Reel 2,
        // row 1 thus gives column 4 and bolt 4 + 1 * 5 + 1 = 10. The numbers run row by row from 1
        // to 15.
        int column = Session.IsFreeSpin() ? 2 * cell.Column : cell.Column;
        string bolt = IsGiantReel(cell.Column) ? "big" : $"{column + cell.Row * ColumnsOfServer + 1}";
        // Each bolt starts from the same place, so the animation's name alone decides which cell
        // it strikes.
        Strike("lightning_" + bolt, PlayBarUIController.Instance!.basePanel!.WorldPosition, BoltSeconds);
        yield return Wait.Seconds(BoltSeconds);
    }

    private static void Strike(string animation, Vector2 place, float seconds)
    {
        // Takes the scale of the base panel, so that the lightning fits the reels although it
        // hangs in the top view.
        var carrier = new GameObject(animation, PlayBarUIController.Instance!.TopView)
        {
            Scale = PlayBarUIController.Instance.basePanel!.Scale,
        };
        carrier.WorldPosition = place;
        SpineAnimation.CreateSpineItem(animation, carrier, loop: false);
        // Nothing else keeps hold of the carrier, so it is given its end here.
        carrier.Destroy(seconds);
    }

    /// <summary>
    /// Does nothing while the session has no jackpot info.
    /// </summary>
    private static void Reset(JackpotType tier) => Session.GetJackpotInfo()?.Reset(tier, Session.TotalBets);
}
