/*
 * Checks how celebrations and labels count up a win, and what is left when they end or are cut
 * short. The constructor builds an older machine with a bet of 10,000, the templates of the
 * celebrations and a label for the total win. Play starts a celebration on that background; the
 * tests then move the clock and compare the panel's number, read by Amount, with the label's, read
 * by Shown. Later tests try counters on labels of their own.
 */
using System.Numerics;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;

namespace Rovav.Game.Tests.Presentation;

/// <summary>Celebrations of wins: what they count, how they end, and that nothing of them stays.</summary>
public class WinTests : GameTest
{
    private const string Prefabs = "rovav__themebase__prefabs__";

    private readonly GameObject _background;
    private readonly SpinTotalWinLabel _label;
    private readonly TestLoader _loader;

    public WinTests()
    {
        _loader = TestMachine.Open();
        ThemeSession.Instance.TotalBets = 10_000;
        _loader.Templates[Prefabs + "bigwin_pop_v2"] = WinScreen.BigWinPanel();
        _loader.Templates[Prefabs + "miniwin_v2_h"] = WinScreen.Capture(new GameObject("miniwin"));
        _loader.Templates[Prefabs + "smalwin_text_v2"] = WinScreen.Text("gold");
        _background = new GameObject("BackGround");
        WinScreen.AddOlderBars(_background);
        var display = new GameObject("win", _background) { Position = new Vector2(100, -300) };
        var label = new GameObject("Label_Win", display) { Position = new Vector2(0, -10) };
        label.Add<Text>();
        _label = label.Add<SpinTotalWinLabel>();
    }

    private string Shown => _label.GetWinCoinsDynamic();

    private static SpinResult Result(float ratio)
    {
        var result = new SpinResult((long)(ratio * 10_000));
        result.SetApiVersion(1);
        return result;
    }

    /// <summary>
    /// The player sits on the background, but its routine runs on the chain. The routine is
    /// returned so that a test can see when the chain may go on. One run of the game lets the
    /// celebration begin before the caller looks at it.
    /// </summary>
    private (T Player, Routine Playing) Play<T>(SpinResult result)
        where T : BaseWinPlayer, new()
    {
        var player = _background.Add<T>();
        player.SetSpinResult(result);
        var playing = AnimationChain.GetInstance()!.StartRoutine(player.Play());
        Run();
        return (player, playing);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(3, 1)]
    [InlineData(7, .05f)]
    [InlineData(7, .3f)]
    [InlineData(7, 1.9f)]
    [InlineData(7, 4.9f)]
    public void A_small_win_leaves_the_label_as_it_was_whenever_it_is_stopped(float ratio, float seconds)
    {
        // Taken before the celebration starts, since it may move, scale and cover the label and
        // add objects to the background.
        var before = (_label.GameObject.WorldPosition, _label.GameObject.Scale);
        int objects = _background.Descendants().Count();
        var (player, _) = Play<SmallWinAnimationPlayerV2>(Result(ratio));
        RunSeconds(seconds);
        player.Stop();
        Run(3);
        Assert.Equal(before, (_label.GameObject.WorldPosition, _label.GameObject.Scale));
        Assert.Equal((1f, 1f), (_label.Get<Text>()!.Color.A, _label.Get<Text>()!.RenderAlpha));
        Assert.Null(_label.Get<Canvas>());
        Assert.Equal(objects, _background.Descendants().Count());
        // The full amount must be there even if the win was stopped right after its start.
        Assert.Equal(ratio == 3 ? "30,000" : "70,000", Shown);
    }

    [Fact]
    public void A_big_win_is_counted_on_its_panel_and_then_by_the_label()
    {
        Play<BigWinAnimationPlayerV2>(Result(20));
        RunSeconds(8.25f);
        // About half of 200,000 after 8.25 of some 16.5 seconds, so the panel counts evenly.
        Assert.InRange(long.Parse(Amount().Replace(",", "")), 98_000, 102_000);
        RunSeconds(8.3f);
        Assert.Equal("200,000", Amount());
        // The label stays empty while the panel is open and takes over the amount only after the
        // panel has gone.
        Assert.Equal("", Shown);
        RunSeconds(1.1f);
        Assert.Null(Scenes.Find("bigwin_pop_v2"));
        RunSeconds(.6f);
        Assert.Equal("200,000", Shown);
        Assert.Null(_background.Get<BigWinAnimationPlayerV2>());
    }

    [Fact]
    public void A_press_closes_a_big_win_at_once_with_the_full_amount()
    {
        var (_, playing) = Play<BigWinAnimationPlayerV2>(Result(20));
        var button = Scenes.Find("btn")!.Get<Button>()!;
        // In its first frame the panel can't be pressed yet.
        Assert.False(button.IsInteractable);
        RunSeconds(3);
        button.Click();
        Assert.Equal("200,000", Amount());
        RunSeconds(.45f);
        // The routine must be done .45 seconds after the press, the panel gone by .55 and the
        // label filled by 1.05.
        Assert.True(playing.IsDone);
        RunSeconds(.1f);
        Assert.Null(Scenes.Find("bigwin_pop_v2"));
        RunSeconds(.5f);
        Assert.Equal("200,000", Shown);
    }

    [Fact]
    public void In_a_free_game_the_panel_counts_on_from_the_total_that_is_shown()
    {
        ThemeSession.Instance._IsFreeSpin = true;
        // The spin has also won a series, which is still a secret.
        ThemeSession.Instance.TotalWins = 900_000;
        // This is what the player sees, and the count must start here and end at 300,000 +
        // 200,000. A start from the session's 900,000 would give the secret away.
        _label.SetLabelCoins(300_000);
        Play<BigWinAnimationPlayerV2>(Result(20));
        Assert.InRange(long.Parse(Amount().Replace(",", "")), 300_000, 301_000);
        RunSeconds(16.6f);
        Assert.Equal("500,000", Amount());
    }

    /// <summary>
    /// The number can be read only while the panel is open; without it the lookup fails.
    /// </summary>
    private static string Amount() => Scenes.Find("coins_h")!.Get<Text>()!.Value;

    [Fact]
    public void The_label_counts_evenly_and_ends_on_the_exact_total()
    {
        _label.SetLabelCoins(1_000);
        _label.AddCoins(500, 2, 0);
        RunSeconds(1);
        // Halfway through 2 seconds, half of the 500 has been added: about 1,250.
        Assert.InRange(_label.GetLabelCoins(), 1_230, 1_270);
        // A new amount ends the running count at once on its exact total, 1,500, and goes on from
        // there.
        _label.AddCoins(1, 0, 0);
        Assert.Equal("1,500", Shown);
        Run(2);
        Assert.Equal("1,501", Shown);
        _label.Reset();
        Assert.Equal("", Shown);
    }

    [Fact]
    public void Coins_that_take_longer_than_their_step_are_counted_on_until_the_label_is_reset()
    {
        _label.Reset();
        _label.AddCoins(1_000, 1, 0);
        // Stopping the settlement must not stop the label, which half a second later is at about
        // 500 of 1,000.
        new GameObject("chain").Add<RespinSettlementPlayer>().Stop();
        RunSeconds(.5f);
        Assert.InRange(_label.GetLabelCoins(), 300, 700);
        _label.Reset();
        // Long enough for the old count to have finished, so a count that survived the reset would
        // be seen.
        RunSeconds(1);
        Assert.Equal("", Shown);
    }

    [Theory]
    [InlineData(false, 0, "0")]
    [InlineData(false, 7, "7")]
    [InlineData(false, 1234, "1,234")]
    [InlineData(true, 0, "$0")]
    [InlineData(true, 7, "$7")]
    [InlineData(true, 1234, "$1,234")]
    public void Amounts_are_written_as_players_read_them(bool hasDollar, long coins, string text)
    {
        var label = new GameObject("label");
        label.Add<Text>();
        var counter = hasDollar ? label.Add<AddWinCoinsWithDollar>() : label.Add<AddWinCoins>();
        counter.AddCoins(coins, .5f, 0);
        RunSeconds(.6f);
        // Zero is written out as well, unlike on the label of the total win, which is empty after
        // a reset.
        Assert.Equal(text, label.Get<Text>()!.Value);
        Assert.Equal(coins, counter.GetLabelCoins());
    }

    [Fact]
    public void An_amount_counts_from_the_number_it_was_told_at()
    {
        var label = new GameObject("label");
        var text = label.Add<Text>();
        var counter = label.Add<AddWinCoins>();
        counter.SetLabelCoins(1_000);
        counter.AddCoins(100, 1, .5f);
        RunSeconds(.2f);
        // Another text is written during the half second of delay. The count must ignore it: at 1
        // second it is half done, at about 1,050 and not above 9,000, and it ends on 1,100.
        text.Value = "9,000";
        RunSeconds(.8f);
        Assert.InRange(counter.GetLabelCoins(), 1_010, 1_090);
        RunSeconds(1);
        Assert.Equal("1,100", text.Value);
    }

    [Fact]
    public void Long_amounts_shrink_down_to_half()
    {
        var label = new GameObject("label") { Scale = new Vector2(2) };
        label.Add<Text>();
        var counter = label.Add<AddWinCoins>();
        counter.SetLimitDigit(5, .1f);
        counter.SetLabelCoins(1_234_567);
        // With its commas 1,234,567 has nine characters, four above the limit of 5. At .1 each
        // that leaves .6 of the scale of 2, or 1.2. The longer number would shrink to nothing, but
        // half the scale is the least.
        Assert.Equal(1.2f, label.Scale.X, .001f);
        counter.SetLabelCoins(123_456_789_012_345);
        Assert.Equal(1, label.Scale.X);
    }

    [Fact]
    public void A_long_amount_that_fits_itself_keeps_its_room_on_the_screen()
    {
        var label = new GameObject("label") { Size = new Vector2(300, 60), Scale = new Vector2(.5f) };
        var text = label.Add<Text>();
        (text.BestFit, text.FontSize) = (true, 40);
        // The label covers 150 by 30 on the screen with a font of 20. At a scale of .4 its width
        // must therefore grow to 375 and its font to 50. The scales follow one another on the same
        // label, so an error would add up.
        foreach (float scale in (float[])[.4f, .25f, .5f])
        {
            LabelScale.SetForAmount(text, scale);
            Assert.Equal(scale, label.Scale.X);
            Assert.Equal(150, label.Size.X * scale, .01f);
            Assert.Equal(20, text.FontSize * scale, .01f);
        }
        // With two different scales the font follows the vertical one: 20 / .8 = 25.
        LabelScale.SetForAmount(text, new Vector2(.4f, .8f));
        Assert.Equal(new Vector2(150, 30), label.Size * label.Scale);
        Assert.Equal(20, text.FontSize * .8f, .01f);
    }

    [Fact]
    public void A_prize_that_is_paid_already_stays_with_the_win_but_not_in_its_total()
    {
        _label.ShowPaid(900);
        Assert.Equal("900", Shown);
        _label.AddCoins(100, .5f, 0);
        RunSeconds(1);
        // The label shows 900 + 100, but only the 100 counted now belong to the total.
        Assert.Equal(("1,000", 100L), (Shown, _label.TotalWins));
        _label.Reset();
        Assert.Equal("", Shown);
    }

    /// <summary>
    /// Below a thousand nothing is shortened. Up to two decimals are kept and zeros at the end
    /// dropped, so there is 12.35B but 2M.
    /// </summary>
    [Theory]
    [InlineData(950, "950")]
    [InlineData(1_500, "1.5K")]
    [InlineData(2_000_000, "2M")]
    [InlineData(12_350_000_000, "12.35B")]
    public void A_levels_reward_is_short(long coins, string text) =>
    Assert.Equal(text, SmallLevelUpPanel.GetFormatString(coins));
}
