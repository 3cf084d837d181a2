/*
 * Tests how jackpot meters grow, wrap, reset and stand still during a feature. JackpotMeter is one
 * meter at one bet, and JackpotMeters answers by jackpot type and bet. The session's
 * JackpotsInPlay holds the amounts a spin was played for: a test offers or holds them, then calls
 * Follow so that the session's present state takes effect, and reads the meters. Bets and session
 * are shared static state that the constructor prepares for each test.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;

namespace Rovav.Game.Tests.Families;

public class JackpotMeterTests : GameTest
{
    /// <summary>
    /// At a bet of 3,300 this meter starts at 5 x 3,300 = 16,500 and is full at 9 x 3,300 = 29,700.
    /// The 33 fits the 100 coins a second that the growth tests expect, as 3,300 / 33.
    /// </summary>
    private static readonly JackpotTier Mini = new(JackpotType.MINI, 33, 5, 9);
    private static readonly JackpotTier Major = new(JackpotType.MAJOR, 106, 100, 140) { OpensAt = 100_000 };

    public JackpotMeterTests()
    {
        TestMachine.Open();
        // The bets must be in the session before a test builds its meters.
        ThemeSession.Instance.TotalBetsList = [1_000, 100_000];
    }

    /// <summary>100 coins a second; halves go to the even number.</summary>
    [Theory]
    [InlineData(.004f, 0)]
    [InlineData(.015f, 2)]
    [InlineData(.025f, 2)]
    [InlineData(1, 100)]
    public void A_meter_grows_by_whole_coins(float seconds, long coins)
    {
        // Growth is set to 0 so that the sums below start from exactly 16,500.
        var meter = new JackpotMeter(3_300, Mini) { IncreaseValue = 0 };
        meter.SetIncreaseValue(seconds);
        Assert.Equal(16_500 + coins, meter.GetValue());
    }

    [Fact]
    public void Time_is_gathered_until_it_makes_a_coin_and_a_full_meter_starts_again()
    {
        var meter = new JackpotMeter(3_300, Mini) { IncreaseValue = 0 };
        // Each step is worth .4 coins, which would round to nothing alone. Together they make .8
        // and round to 1, so the fraction must be kept between calls.
        meter.SetIncreaseValue(.004f);
        meter.SetIncreaseValue(.004f);
        Assert.Equal(1, meter.IncreaseValue);
        // Leaves 100 coins to the ceiling, just what one second brings. The meter then shows its
        // full value once, and the next step takes it back to its base.
        meter.IncreaseValue = meter.MaxValue - meter.BaseValue - 100;
        meter.SetIncreaseValue(1);
        Assert.Equal(meter.MaxValue, meter.GetValue());
        meter.SetIncreaseValue(1);
        Assert.Equal(meter.BaseValue, meter.GetValue());
    }

    /// <summary>In single precision, as the server has it, too.</summary>
    [Theory]
    [InlineData(5, .5f, 2)]
    [InlineData(25_000, 1064.8f, 26_620_002)]
    [InlineData(5_000_000, 112.5f, 562_499_968)]
    [InlineData(123_456_789, 1150, 141_975_306_240)]
    public void A_ceiling_is_off_by_some_coins_at_high_bets(long bet, float most, long coins) =>
        Assert.Equal(coins, new JackpotMeter(bet, new JackpotTier(JackpotType.GRAND, 56, 0, most)).MaxValue);

    [Fact]
    public void A_jackpot_that_is_won_starts_again_at_every_bet_and_others_go_on()
    {
        // The server's multiples replace those of the tiers, as numbers or as text. The first
        // place is for Mini, so it starts at 6 x 1,000 = 6,000; the second gives Major 200 to 300
        // times the bet, 20,000,000 to 30,000,000 at 100,000.
        var meters = new JackpotMeters(JsonNode.Parse("""{"jp_min":[6,"200"],"jp_max":["8.5",300]}"""), Mini, Major);
        // Lets the meters grow first, so that a reset can be told from a meter that hadn't moved.
        meters.UpdateIncrease(60);
        long major = meters.GetValue(JackpotType.MAJOR, 100_000);
        meters.Reset(JackpotType.MINI, 1_000);
        Assert.Equal(6_000, meters.GetValue(JackpotType.MINI, 1_000));
        Assert.Equal(600_000, meters.GetValue(JackpotType.MINI, 100_000));
        Assert.Equal(major, meters.GetValue(JackpotType.MAJOR, 100_000));
        Assert.InRange(major, 20_000_001, 30_000_000);
    }

    /// <summary>The others stand too, at what the spin was played for, so that they give nothing away.</summary>
    [Fact]
    public void Jackpots_of_a_series_stand_at_what_is_paid_until_the_last_is_collected()
    {
        var (session, meters) = (ThemeSession.Instance, new JackpotMeters(null, Mini, Major));
        var bar = new GameObject("bar").Add<TestBar>();
        long Shown(JackpotType type) => meters.GetValue(type, 1_000);
        session.JackpotsInPlay.Offer(JsonNode.Parse("""{"mini":5001,"major":100002}"""));
        // The same jackpot is won twice, so its meter has two collections to wait for.
        session.SpinResultList = new SpinResultList([], 0, 1)
        {
            jackpotWinList = [new JackpotWin(JackpotType.MINI, 5_001), new JackpotWin(JackpotType.MINI, 5_001)],
        };
        session._IsInRespin = true;
        session.JackpotsInPlay.Follow(bar);
        // A minute of growth must not show while the series holds the meters.
        meters.UpdateIncrease(60);
        Assert.Equal((5_001, 100_002), (Shown(JackpotType.MINI), Shown(JackpotType.MAJOR)));
        // Some machines play the respins on their own, while the session only knows that they are due.
        (session._IsInRespin, session.ReSpinLeft) = (false, 1);
        session.JackpotsInPlay.Follow(bar);
        Assert.Equal(5_001, Shown(JackpotType.MINI));
        // The first collection leaves one win open, so the amount stays at 5,001. The second is
        // the last, and the meter falls to its base of 5 x 1,000 = 5,000.
        meters.Reset(JackpotType.MINI, 1_000);
        Assert.Equal(5_001, Shown(JackpotType.MINI));
        meters.Reset(JackpotType.MINI, 1_000);
        Assert.Equal(5_000, Shown(JackpotType.MINI));
        session.ReSpinLeft = 0;
        // The hold ends when Follow sees that no respin is left, and growth shows again from
        // there.
        session.JackpotsInPlay.Follow(bar);
        meters.UpdateIncrease(60);
        Assert.NotEqual(5_000, Shown(JackpotType.MINI));
    }

    [Fact]
    public void Jackpots_of_a_feature_with_a_request_of_its_own_stand_until_it_is_over()
    {
        var (session, meters) = (ThemeSession.Instance, new JackpotMeters(null, Mini, Major));
        var bar = new GameObject("bar").Add<TestBar>();
        (long, long) Shown() => (meters.GetValue(JackpotType.MINI, 1_000), meters.GetValue(JackpotType.MAJOR, 1_000));
        session.JackpotsInPlay.Hold(new Dictionary<JackpotType, long>
        {
            [JackpotType.MINI] = 5_001,
            [JackpotType.MAJOR] = 100_002,
        });
        session.JackpotsInPlay.Follow(bar);
        meters.UpdateIncrease(60);
        Assert.Equal((5_001, 100_002), Shown());
        // Nothing else is waiting for Mini, so one reset brings it to its base while Major goes on
        // standing.
        meters.Reset(JackpotType.MINI, 1_000);
        Assert.Equal((5_000, 100_002), Shown());
        // The held amounts belong to the bet that was played; at 2,000 Mini has its own base of 5
        // x 2,000.
        Assert.Equal(10_000, meters.GetValue(JackpotType.MINI, 2_000));
        session.JackpotsInPlay.Hold(null);
        session.JackpotsInPlay.Follow(bar);
        meters.UpdateIncrease(60);
        Assert.NotEqual((5_000, 100_002), Shown());
    }

    /// <summary>Bets join and leave in the middle of the list, and the player may stay on one that has left.</summary>
    [Fact]
    public void Every_bet_has_meters_of_its_own()
    {
        // An unreadable multiple leaves the tier's own, so at 50,000 Mini lies between 5 and 9
        // times the bet, 250,000 and 450,000.
        var meters = new JackpotMeters(JsonNode.Parse("""{"jp_min":["?"]}"""), Mini, Major);
        long before = meters.GetValue(JackpotType.MINI, 100_000);
        meters.OnBetListChange(50_000);
        Assert.Equal(before, meters.GetValue(JackpotType.MINI, 100_000));
        Assert.InRange(meters.GetValue(JackpotType.MINI, 50_000), 250_000, 450_000);
        // A bet of 7 isn't in the list, yet both ways of asking must give the same value for it.
        Assert.Equal(meters.GetValue(JackpotType.MINI, 7), (long)meters.GetInfo(7)!["mini"]!);
        Assert.Equal(0, meters.GetValue(JackpotType.GRAND, 1_000));
        // Major is closed one coin below its threshold and open at it, while Mini has no threshold
        // and is open at a bet of 1.
        Assert.Equal([false, true, true], new[] { 99_999, 100_000, 1 }.Select((bet, index) =>
            meters.IsOpen(index == 2 ? JackpotType.MINI : JackpotType.MAJOR, bet)));
    }

    private sealed class TestBar : JackPotUIController;
}
