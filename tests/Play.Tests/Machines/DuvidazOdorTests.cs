/*
 * Plays one machine of Lion Parade through scripted steps: the constructor enters it at a bet of
 * 100,000, and each test forces an outcome, spins and stops at chosen moments to compare the
 * screen with the current spin result list. The steps share one session, so their order matters: a
 * click works only after the wait that precedes it. Dispose adds a last check to each test, that
 * nothing was complained of on the way.
 */
using Rovav.Engine;
using VELKRovav;
using VELKRovav.duvidazodor;

namespace Rovav.Play.Tests;

/// <summary>
/// What the tours of Lion Parade can't see: the lion's time, the counter, the envelopes, and where the strip stops.
/// </summary>
public sealed class DuvidazOdorTests : PlayTest
{
    public DuvidazOdorTests()
    {
        Run("set level 31", "set coins 900000000", "enter DuvidazOdor", "bet 100000");
    }

    public override void Dispose()
    {
        // The complaints are copied before the base is torn down and asserted after it, so a
        // failing check can't keep the base from being disposed of.
        string[] complaints = [.. Complaints];
        base.Dispose();
        Assert.Empty(complaints);
    }

    [Fact]
    public void The_reels_turn_on_while_the_lion_dances_for_free_spins()
    {
        Run("set outcome freespin", "click Button_Spin", "wait lion_dance", "run 1");
        Assert.Equal(.2f, RovavMusicPlayer.Instance!.GetAudioSource()!.Volume);
        Assert.Equal(SpinState.STATUS_SPINING, OpenMachine.Reels!.Status);

        Run("run 1.6");
        Assert.Equal((1, SpinState.STATUS_STOPING),
            (RovavMusicPlayer.Instance.GetAudioSource()!.Volume, OpenMachine.Reels.Status));
    }

    [Fact]
    public void The_pressed_envelope_holds_the_servers_respins_and_the_counter_learns_of_them_afterwards()
    {
        Run("set outcome pick", "click Button_Spin", "wait respin_start", "run 2", "click start",
            "wait envelope_right 90");
        var series = DuvidazOdorSpinResultList.Current!;
        // Read before the click, since the counter must go on showing only this number until the
        // envelope has been opened.
        int known = series.GetBaseRespinCount();
        Run("run 2", $"expect RespinRemaining/bg/left {known}", $"expect RespinRemaining/bg/all {known}",
            "click envelope_right", "run .7");

        // What follows "respin__" in a picture's name remains, such as light_4 for the pressed
        // envelope or dark_2 for another.
        string[] shown = [.. ((string[])["left", "middle", "right"]).Select(name =>
            Scenes.Find("envelope_" + name)!.Part("count").Get<Image>()!.Sprite!.Name.Split("respin__")[1])];
        Assert.Equal($"light_{series.extra_respin_time}", shown[2]);
        Assert.All(shown[..2], picture => Assert.StartsWith("dark_", picture));
        // Strictly less, so the two dark envelopes must differ as well as rise from left to right.
        Assert.True(string.CompareOrdinal(shown[0], shown[1]) < 0);
        Run("run 3", $"expect RespinRemaining/bg/all {known + series.extra_respin_time}", "rest", "run 3", "coins");
    }

    [Fact]
    public void The_strip_stops_on_the_prize_whose_jackpot_is_collected_once_and_starts_anew()
    {
        Run("set outcome wheeljackpot", "click Button_Spin", "wait respin_start", "run 2", "click start");
        // A series may bring envelopes before the wheel, so whichever comes first ends the wait.
        Assert.True(
            Session.RunUntil(
                () => Scenes.Find("wheel_panel") is not null || Scenes.Find("envelope_left") is not null, 200));
        if (Scenes.Find("envelope_left") is not null)
        {
            Run("run 2", "click envelope_left", "wait wheel_panel 90");
        }
        Run("run 2", "click start", "run 9");
        var prize = DuvidazOdorSpinResultList.Current!.wheelResult!;
        var middle = Scenes.Find("content")!.Children[0];
        Assert.Equal(0, middle.Position.Y);
        Assert.Contains(prize.jackpotType.ToString().ToLowerInvariant(), middle.Get<Image>()!.OverrideSprite!.Name);

        Run("wait collect", "gone jackpot_moment 15", "click collect", "run 1");
        long coins = DuvidazOdorSpinResultList.Current.GetJackpotCoins(prize.jackpotType);
        var meters = (JackpotMeters)ThemeSession.Instance.GetJackpotInfo()!;
        var tier = meters.Tiers.Single(each => each.Type == prize.jackpotType);
        Assert.Equal(coins, SpinTotalWinLabel.Instance!.TotalWins);
        // With a base multiple of 10, say, the meter must stand between 1,000,000 and 1,010,000
        // after the win.
        Assert.InRange(meters.GetValue(tier.Type, 100_000) - (tier.BaseMultiple * 100_000L), 0, 10_000);
        Run("rest", "run 3", "coins");
    }
}
