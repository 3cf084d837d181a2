/*
 * Settles one respin in a fixed order: the extra respin, then the values of new coins, then the
 * play bar's coin count, and after the last respin the payout and the way back to the reels. The
 * machine's red, yellow and green lists hold the coins of earlier spins, and each new coin joins
 * them once it has collected. next_win_coins carries the win of the series from spin to spin,
 * while origin_coin is the sum on the coin now being filled.
 */
using System.Collections;
using VELKCom;
using static VELKRovav.zoreravaradaru.ZorerAvarAdaruAssets;

namespace VELKRovav.zoreravaradaru;

/// <summary>
/// After each respin, a new gold coin collects the red ones, and a green one collects all. After the last, the total is
/// shown and the base game comes back.
/// </summary>
public class ZorerAvarAdaruRespinSettlementPlayer : RespinSettlementPlayer
{
    private const float FlightSeconds = .667f;
    /// <summary>
    /// Shared by the win label and the popup, so both count for the same time.
    /// </summary>
    private const float CountSeconds = 6;
    private const float CollectDelay = 5;

    /// <summary>A longer value on a coin is written smaller.</summary>
    private const int LongestLabel = 3;

    private long origin_coin;

    private ZorerAvarAdaruSpinResult Result => (ZorerAvarAdaruSpinResult)spinResult!;

    private static ZorerAvarAdaru Machine => ZorerAvarAdaru.Instance!;

    private static ZorerAvarAdaruPlayBarUIController? PlayBar => ZorerAvarAdaruPlayBarUIController.Instance;

    /// <summary>
    /// A respin that brings neither coin nor extra respin is skipped, unless it is the last, which
    /// still has to pay.
    /// </summary>
    public override bool IsReady() => Session.IsInRespin()
        && (Result.Bonus_Feature.Count > 0 || Result.one_more is not null || Session.IsLastRespin());

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return IncreaseRespinCount();
        yield return AddBonusFeature();
        PlayBar?.AddRspinBonusCount();
        if (Session.IsLastRespin())
        {
            yield return SettlementBonusFeature();
        }
        RovavMusicPlayer.Instance?.SetVolumn(1);
        // Set at the very end, after the flights and the payout have run.
        IsSettlementFinished = true;
    }

    private IEnumerator IncreaseRespinCount()
    {
        // Without an extra respin, or without the symbol or overlay to show it on, the routine
        // ends and the counter stays as it is.
        if (Result.one_more is not { } cell || FindSymbol(cell) is not { } symbol
            || ZorerAvarAdaru.FindOverlay(symbol.Image.GameObject) is not { } overlay)
        {
            yield break;
        }
        var light = SpineAnimation.CreateSpineItem("add_spin", overlay, loop: false);
        // On a coin the overlay goes away within 2 seconds. The waits below last 2.5, so the coin
        // is clear before values fly to it.
        if (ZorerAvarAdaruGridRotationUnit.IsBonus(symbol.Item.symbol.ItemID))
        {
            Painter.FadeOut(overlay, 2);
            overlay.Destroy(2);
        }
        PlaySound("respin_change", light?.GameObject);
        PlayBar?.IncreaseRespinCount();
        yield return Wait.Seconds(1.3f);
        PlayBar?.AddRespinTimes(1);
        yield return Wait.Seconds(1.2f);
    }

    private IEnumerator AddBonusFeature()
    {
        // Gold coins go first, since a green one of the same spin collects them too and finds them
        // in the lists.
        foreach (var coin in Result.Bonus_Feature.FindAll(feature => feature.type == ZorerAvarAdaruSpinResult.Gold))
        {
            yield return AddBonusCoins(coin, "yellow", Machine.red_list, "red", 0);
            // Added after its flights: the coin must not collect itself, and a list changed while
            // AddBonusCoins walks through it would throw.
            Machine.AddBonusList(coin);
            Machine.next_win_coins += origin_coin;
        }
        foreach (var coin in Result.Bonus_Feature.FindAll(feature => feature.type == ZorerAvarAdaruSpinResult.Green))
        {
            // The three calls fill one sum, because the label is empty at the first value and no
            // longer at the next ones.
            yield return AddBonusCoins(coin, "green", Machine.red_list, "red", 0);
            yield return Wait.Seconds(.5f);
            yield return AddBonusCoins(coin, "green", Machine.yellow_list, "yellow", .5f);
            yield return Wait.Seconds(.5f);
            yield return AddBonusCoins(coin, "green", Machine.green_list, "green", 1);
            Machine.AddBonusList(coin);
            // The green coin is worth as much as all the others together, so the total is set and
            // not added to. With 600 on the grid it is worth 600 itself, which makes 1200.
            Machine.next_win_coins = 2 * origin_coin;
        }
    }

    /// <summary>The values of some coins fly to a new one, which adds them up.</summary>
    /// <param name="color">Of the new coin.</param>
    /// <param name="givingColor">Of the others.</param>
    /// <param name="pause">Seconds after each.</param>
    private IEnumerator AddBonusCoins(BonusFeature coin, string color, List<BonusFeature> givers,
        string givingColor, float pause)
    {
        // Without an image for the new coin nothing flies and the sum is left untouched.
        if (FindSymbol(coin.position)?.Image.GameObject is not { } target)
        {
            yield break;
        }
        foreach (var (index, giver) in givers.Index())
        {
            if (FindSymbol(giver.position)?.Image.GameObject is { } source)
            {
                PlayOn(source, givingColor + "_collect_1", .5f);
                if (SpineAnimation.CreateSpineItem($"{givingColor}_{color}", source,
                    loop: false)?.GameObject is { } light)
                {
                    // Given to view_4 before it moves, keeping its place, so the light starts at
                    // the giver without being its child.
                    light.SetParent(PlayBar?.view_4, keepWorldPlace: true);
                    light.MoveWorldTo(target.WorldPosition, FlightSeconds, Ease.Linear);
                    light.Destroy(FlightSeconds);
                }
                PlaySound($"{givingColor}_fly_{index + 1}", source);
            }
            // Stands outside the test for the image, so a giver that is not found still takes its
            // time and its value still counts.
            yield return Wait.Seconds(FlightSeconds);

            PlayOn(target, color + "_juji", 1);
            AddCoinToBonus(ZorerAvarAdaru.FindLabel(target), giver.GetCoins());
            if (pause > 0)
            {
                yield return Wait.Seconds(pause);
            }
        }
    }

    /// <summary>The label of a coin that has just landed is empty.</summary>
    private void AddCoinToBonus(Text? label, long coins)
    {
        // Marks the first value for a new coin, where the sum starts again from 0.
        if (label is null || label.Value == "")
        {
            origin_coin = 0;
        }
        origin_coin += coins;
        if (label is not null)
        {
            label.Value = Format(origin_coin);
            // Each character beyond 3 takes a tenth off the scale: 5 characters give an excess of
            // 2 and a scale of .8, and 3 or fewer keep 1.
            int excess = label.Value.Length - LongestLabel;
            LabelScale.SetForAmount(label, 1 - .1f * Math.Max(0, excess));
        }
    }

    private IEnumerator SettlementBonusFeature()
    {
        // The coins of this last spin are included, as AddBonusFeature has already put them into
        // the lists.
        BonusFeature[] coins = [.. Machine.red_list, .. Machine.yellow_list, .. Machine.green_list];
        SymbolAnimationBuilder.PlayAll(coins.Select(coin => FindSymbol(coin.position)).OfType<ItemImage>(), []);
        yield return Wait.Seconds(3);

        RovavMusicPlayer.Instance?.Stop();
        if (Result.bonus_jackpot is { } win)
        {
            yield return JackpotMoment.Show(win.jackpotType, win.coins);
            SpinTotalWinLabel.Instance?.AddCoins(win.coins, 3, .67f);
            yield return WildJackpotWindow.Show(Path_Jackpot_Win, win);
        }
        // The jackpot is part of the total in the popup, or 0 if none was won.
        yield return ShowTotal(Machine.next_win_coins + (Result.bonus_jackpot?.coins ?? 0));

        GoldFlood.Play();
        yield return Wait.Seconds(GoldFlood.CoveredAfter);
        // The series is left and the reels are put back while the gold covers the screen.
        // hitRespin_result is the spin that started the series, so the reels show its symbols
        // again.
        Machine.OnExitReSpin();
        Machine.OnEnterNormal();
        UILogicController.Instance?.SwitchRespinRotation(Machine.hitRespin_result);
        yield return Wait.Seconds(.5f);
        TopBarUIController.Instance?.SetButtonStatus(true);
    }

    private static IEnumerator ShowTotal(long total)
    {
        // Leaves out the jackpot, which SettlementBonusFeature has already added to this label.
        // With 5000 from coins and a jackpot of 2000 the popup shows 7000, but only 5000 is added
        // here.
        SpinTotalWinLabel.Instance?.AddCoins(Machine.next_win_coins, CountSeconds, 0);
        PlaySound("bigwin", PlayBar?.GameObject);
        if (Create(Path_Respin_Win, PlayBar?.GameObject) is not { } popup)
        {
            // The win label is already counting at this point, so a missing popup costs the
            // display and the wait for a click, not the count.
            yield break;
        }
        var bg = popup.Part("bg");
        var effect = PopupEffect.AddTo(bg);
        effect.SetCoins((ulong)total, "win_lable", CountSeconds, false);
        effect.CustomObj(new Dictionary<string, float> { ["collect"] = CollectDelay });
        effect.Popup(null);

        bool isCollected = false;
        var collect = popup.Part<Button>("collect");
        collect.Clicked += () =>
        {
            (isCollected, collect.IsInteractable) = (true, false);
            effect.CollectOnClick();
            // Ends the label's count together with the popup's, as the click may come before the 6
            // seconds are over.
            SpinTotalWinLabel.Instance?.StopAddCoins();
        };
        // No time limit here: the sequence stands until the player collects.
        yield return Wait.Until(() => isCollected);
        Painter.FadeOut(popup, .5f, includeInactive: true);
        popup.Destroy(1);
        yield return Wait.Seconds(.2f);
    }

    private static ItemImage? FindSymbol(Position cell) => RotationController.Instance?.GetItemImage(cell);
}
