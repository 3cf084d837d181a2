/*
 * Runs the intro of a series as one coroutine: the wallets pulse, a mystery prize is rolled on the
 * strip, shown on a banner and put in place of the mystery symbols, and then a start panel waits
 * for a click. A spin without a mystery prize goes straight from the pulse to the panel. The steps
 * share only the spin's result and the reels' images, found by each feature's position. The reels
 * and the bar are switched over last, once the player has begun.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>
/// Shows the wallets that won a series, reveals the mystery prize, and waits for the player to begin.
/// </summary>
public class RirEvivRespinChangePlayer : RaviduDudiRespinChangePlayer
{
    private RirEvivSpinResult Result => (RirEvivSpinResult)spinResult!;

    /// <summary>
    /// The query is lazy, so each use looks the images up anew; positions without an image drop
    /// out.
    /// </summary>
    private IEnumerable<ItemImage> Wallets =>
        Result.Bonus_Feature.Select(feature => RotationController.Instance?.GetItemImage(feature.position))
            .OfType<ItemImage>();

    public override string GetSoundName() => "";

    /// <summary>The reels change only at the end.</summary>
    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return HitBonus();
        PlaySystemThemeSiderBar.Current?.Hide();
        if (Result.mysteryBonus is { } mystery)
        {
            yield return EnterMakeBonus(mystery);
            // EnterMakeBonus returns as the strip starts to roll. The roll takes 13 seconds and
            // the strip is destroyed 3 seconds later, hence 16.
            yield return Wait.Seconds(16);
            yield return ShowBanner(mystery);
            yield return MakingMakeBonus();
        }
        yield return ExitMakeBonus();
    }

    /// <summary>
    /// The strip takes text and parses it again. With a multiple of 5 and a total bet of 200 it
    /// gets "1000"; a jackpot passes its multiple as it is.
    /// </summary>
    private static IEnumerator EnterMakeBonus(MysteryBonus mystery) => RirEvivSelectFeatureController.Open(
        WheelState.Mysterious_Bonus,
        mystery.IsCoins ? mystery.Coins.ToString(CultureInfo.InvariantCulture) : mystery.mutil, mystery.type);

    private static IEnumerator ShowBanner(MysteryBonus mystery)
    {
        var banner = RirEviv.OpenPanel("allreplaceby");
        var board = banner.Part("info_replaceby_bg");
        var prize = banner.Part(mystery.IsCoins ? "text_replaceby" : "jackpot_replaceby");
        RovavSoundPlayer.Instance?.Play("questionmarkappear", banner);
        board.ScaleTo(1, 1.2f, Ease.OutQuad);
        board.MoveTo(Vector2.Zero, .7f, Ease.OutBack);
        // A little shorter than the board's .7 second move, so the prize appears just before the
        // board has settled.
        yield return Wait.Seconds(.65f);
        prize.Get<Text>()?.Value = RaviduDudi.GetBet(mystery.Coins);
        if (prize.Get<Image>() is { } image)
        {
            image.Sprite = RirEviv.GetSpriteJackpotType(mystery.type).Picture;
            image.Enabled = image.Sprite is not null;
        }
        prize.Active = true;
        yield return Wait.Seconds(2);
        prize.Active = false;
        yield return Wait.Seconds(.2f);
        board.MoveTo(new Vector2(0, 1000), .7f);
        board.ScaleTo(0, 1, Ease.OutBack);
        yield return Wait.Seconds(.7f);
        banner.Destroy();
    }

    private IEnumerator HitBonus()
    {
        RirEviv.Animate(Wallets, "wallet_loop", 2);
        yield return Wait.Seconds(3);
    }

    private IEnumerator MakingMakeBonus()
    {
        // Fixed as a list, because the loop further down compares with these very images.
        var mysteries = Wallets.Where(wallet => wallet.Item.symbol.ItemID == RaviduDudi.MysteryId).ToList();
        RirEviv.Animate(mysteries, "wallet_disappear", 1);
        yield return Wait.Seconds(2);
        foreach (var wallet in mysteries)
        {
            ParticleManager.AddParticle(RirEviv.Effects + "question_mark_disappeared", wallet.Image.GameObject);
        }
        RovavSoundPlayer.Instance?.Play("smoke");
        yield return Wait.Seconds(1);
        foreach (var feature in Result.Bonus_Feature)
        {
            if (RotationController.Instance?.GetItemImage(feature.position) is { } wallet && mysteries.Contains(wallet))
            {
                RirEviv.Instance!.CreateBuonus_Up(wallet, feature, questionmark: false);
            }
        }
        yield return Wait.Seconds(2);
        RirEviv.Animate(Wallets, "wallet_loop", int.MaxValue);
        yield return Wait.Seconds(4);
    }

    private IEnumerator ExitMakeBonus()
    {
        RovavMusicPlayer.Instance?.Stop();
        var panel = OpenBanner();
        RovavMusicPlayer.Instance?.Play("respin_start_panel", panel);
        panel?.Get<AudioSource>()?.Loops = false;
        if (panel?.Find("mighty_image")?.Get<Button>() is { } start)
        {
            bool changrespin = false;
            start.Clicked += () => changrespin = true;
            start.GameObject.ScaleTo(1, .5f, Ease.OutBack);
            // The handler only sets the flag, and the coroutine goes on from here. Without a panel
            // or a button this wait is skipped and the series begins by itself.
            yield return Wait.Until(() => changrespin);
            start.IsInteractable = false;
            start.GameObject.ScaleTo(0, .5f, Ease.InOutBack);
            yield return Wait.Seconds(.5f);
        }
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        UILogicController.Instance?.SwitchRespinRotation(spinResult);
        var bar = RirEvivPlayBarUIController.Instance!;
        bar.InitRespinHint();
        bar.ShowRespinFrame();
        panel?.Destroy();
    }
}
