/*
 * Pays out a finished series on screen. With a full grid the prize strip rolls first, and its
 * jackpot, if any, and its multiplier are shown. Then the wallets are taken in paying order, each
 * flying its value to the counter as many times as the multiplier says, while a running sum is
 * kept apart from the counter. The total panel shows that sum plus the strip's jackpot, and only
 * then are the jackpots reset and the player finished.
 */
using System.Collections;
using System.Globalization;
using VELKCom;

namespace VELKRovav.rireviv;

/// <summary>
/// Rolls the prize strip for a full grid, flies each wallet's value into the counter, and shows the total.
/// </summary>
public class RirEvivRespinSettlementPlayer : RaviduDudiRespinSettlementPlayer
{
    private const int FullGrid = 20;
    private const int HighestMultiplier = 3;
    private const float CountSeconds = 2;

    private RirEvivSpinResult Result => (RirEvivSpinResult)spinResult!;

    public override IEnumerator PlayAnimationCoroutines()
    {
        var wallets = RirEviv.Instance!.bonusFeaturesList.InPayingOrder();
        RirEviv.Animate(wallets.Select(FindSymbol), "wallet_loop", 1);
        long jackpot = 0;
        if (wallets.Count >= FullGrid)
        {
            yield return EnterSettlement();
            if (Result.wheel_result_type is { Length: > 0 } tier)
            {
                // A tier that is no JackpotType is passed on as null; its panel is still shown.
                jackpot = GetJackpotCoins(Result,
                    Enum.TryParse(tier, ignoreCase: true, out JackpotType type) ? type : null);
                yield return ShowJackpot(tier, jackpot);
            }
            yield return ShowMultiplier();
        }
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        yield return Wait.Seconds(1);

        // Has to come before the first flight, as it sets the counter to zero and shows its
        // amount.
        RirEvivPlayBarUIController.Instance!.GrowthAmountRemainInit();
        long collected = 0;
        foreach (var wallet in wallets)
        {
            long reward = wallet.type == RirEviv.CoinsType
                ? wallet.GetCoins()
                : GetJackpotCoins(Result, wallet.GetJackpot());
            // Keeps every wallet paid at least once: 0, as without a full grid, becomes 1, and 5
            // would become 3.
            int times = Math.Clamp(Result.wheel_result_multiplier, 1, HighestMultiplier);
            if (wallet.GetJackpot() is { } tier)
            {
                // The moment shows the whole product, whereas the flights below carry the single
                // value each.
                yield return JackpotMoment.Show(tier, reward * times);
            }
            RirEviv.Animate([FindSymbol(wallet)], "wallet_loop", 1);
            // A value of 500 with a multiplier of 3 makes three flights a second apart and adds
            // 1500 to the sum.
            for (int left = times; left > 0; left--)
            {
                collected += reward;
                // Started without waiting for its end, so flights may overlap; the sum above
                // doesn't depend on when they arrive.
                StartRoutine(Bonus_Ptc_OneByOne(FindSymbol(wallet),
                    "collect_boombonus", reward));
                yield return Wait.Seconds(1);
            }
        }
        RovavSoundPlayer.Instance?.Play("settlement");
        // The jackpot goes in separately as well, because ShowJackpot has already added it to the
        // win label.
        yield return ShowTotalWinPanel(collected + jackpot, jackpot);
        RaviduDudiJackpotUIController.Instance?.ResetJackpot(Result.SeriesJackpots);
        Finish();
    }

    private static ItemImage? FindSymbol(BonusFeature wallet) =>
        RotationController.Instance?.GetItemImage(wallet.position);

    private static IEnumerator Bonus_Ptc_OneByOne(ItemImage? wallet, string winSound, long reward)
    {
        var bar = RirEvivPlayBarUIController.Instance!;
        yield return Fly(
            wallet, bar.RespinHint?.Find("bg"), (RirEviv.Effects + "trailing_di", "respin_fly"),
            (RirEviv.Effects + "respin_collect_boom", winSound));
        // Reached only after the flight has ended, so the counter grows as the value arrives.
        bar.GrowthAmountRemain(reward);
    }

    private static IEnumerator ShowJackpot(string tier, long coins)
    {
        yield return JackpotMoment.Show(tier, coins);
        var panel = RirEviv.OpenPanel("respin_settlement_jackpot");
        var (picture, sound) = RirEviv.GetSpriteJackpotType(tier);
        panel.Find("jackpottype")?.Get<Image>()?.Sprite = picture;
        SpinTotalWinLabel.Instance?.AddCoins(coins, CountSeconds, 0);
        yield return PopUp(panel, sound, 4, coins);
    }

    /// <param name="jackpot">The part of the total that the spin's win shows already.</param>
    private static IEnumerator ShowTotalWinPanel(long total, long jackpot)
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        // With a total of 2500 of which 1000 is the jackpot, the label gains 1500 while the panel
        // counts to 2500.
        SpinTotalWinLabel.Instance?.AddCoins(total - jackpot, CountSeconds, 0);
        return PopUp(RirEviv.OpenPanel("respin_settlement"), "respin_collect_panel", 4, total);
    }

    /// <summary>Shows a panel for some seconds.</summary>
    /// <param name="coins">What its "Text" counts up to, if it has one.</param>
    private static IEnumerator PopUp(GameObject panel, string? sound, float seconds, long coins = 0)
    {
        if (sound is not null)
        {
            RovavSoundPlayer.Instance?.Play(sound, panel);
        }
        if (panel.Find("bg") is { } body)
        {
            var effect = PopupEffect.AddTo(body);
            effect.SetCoins((ulong)coins, "Text", haveDollar: false);
            effect.Popup(null);
        }
        yield return Wait.Seconds(seconds);
        panel.Destroy();
    }

    private IEnumerator EnterSettlement()
    {
        RovavMusicPlayer.Instance?.Stop();
        yield return PopUp(RirEviv.OpenPanel("wheelactivated"), "questionmarkappear", 2);
        yield return RirEvivSelectFeatureController.Open(
            WheelState.Settlement_Bonus, Result.wheel_result_multiplier.ToString(CultureInfo.InvariantCulture),
            Result.wheel_result_type);
        // The strip rolls for 13 seconds and is destroyed 3 seconds later, which leaves one second
        // of pause.
        yield return Wait.Seconds(17);
    }

    private IEnumerator ShowMultiplier()
    {
        var panel = RirEviv.OpenPanel("wheelresultpop");
        // Any other multiplier keeps the picture the panel comes with.
        if (Result.wheel_result_multiplier == HighestMultiplier)
        {
            panel.Find("rewardsinfo")?.Get<Image>()?.Sprite =
                RovavResourcesLoader.GetSprite("rovav__rireviv__base__wheel__wheelresultpop__3x");
        }
        return PopUp(panel, "questionmarkappear", 3);
    }
}
