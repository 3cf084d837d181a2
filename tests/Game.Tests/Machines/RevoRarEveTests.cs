/*
 * Follows the two jackpot ladders, fire and ice, from a bet through storage to the amounts sent,
 * then the wheels that turn a reply into segments, and the sounds of scatters. Growth depends on
 * the bet in ThemeSession at the time of AddJackpotValue, while the amounts shown or sent use the
 * bet asked for. That is why the tests set TotalBets before each step. Growth is kept in Settings
 * per ladder and place.
 */
using System.Text.Json.Nodes;
using Rovav.Game.Tests.Slots;
using Rovav.Engine;
using VELKRovav;
using VELKRovav.revorareve;
using Settings = Rovav.Engine.Settings;

namespace Rovav.Game.Tests.Machines;

/// <summary>Flame &amp; Frost: the ladders' sums, the wheels' segments and the scatters' sounds.</summary>
public class RevoRarEveTests : GameTest
{
    public RevoRarEveTests() => TestMachine.Open();

    /// <summary>
    /// The amounts are 1, 5, 10, 25, 50, 100 and 5000 times the bet, and the last five can grow. At
    /// 150,000 only the first two of those are open: 10 * 150,000 + 4,000 = 1,504,000. Large
    /// products carry single-precision rounding before the growth is added: 10 * 9,999,999 becomes
    /// 99,999,992, and with 4,000 it is 100,003,992.
    /// </summary>
    [Theory]
    [InlineData(49_999, "[49999,249995,499990,1249975,2499950,4999900,249995008]")]
    [InlineData(150_000, "[150000,750000,1504000,3753000,7500000,15000000,750000000]")]
    [InlineData(9_999_999, "[9999999,49999995,100003992,250002968,500001936,1000000872,49999994880]")]
    [InlineData(10_000_000, "[10000000,50000000,100004000,250003000,500002000,1000001000,50000003976]")]
    public void Growth_stays_when_the_bet_changes_and_is_sent_only_for_open_jackpots(long bet, string sent)
    {
        var ladders = new RevoRarEveJackpotInfo();
        ThemeSession.Instance.TotalBets = 1_000_000;
        // Grows the ladders at a bet of 1,000,000; the later change of bet must leave these sums
        // as they are.
        ladders.AddJackpotValue();
        ThemeSession.Instance.TotalBets = bet;

        Assert.Equal($$"""{"jackpot_fire":{{sent}},"jackpot_ice":{{sent}}}""", ladders.GetInfo(bet)!.ToJsonString());
    }

    /// <summary>
    /// A bet of 500 adds 2 to this place, so 700 becomes 702. Text, a negative number and the
    /// largest long, which could not grow without overflow, count as 0 and end at 2.
    /// </summary>
    [Theory]
    [InlineData("700", "702")]
    [InlineData("many", "2")]
    [InlineData("-5", "2")]
    [InlineData("9223372036854775807", "2")]
    public void A_win_is_stored_at_once_and_a_damaged_growth_is_dropped(string stored, string after)
    {
        Settings.SetString("RevoRarEve_Fire_9", stored);
        Settings.SetString("RevoRarEve_Ice_9", stored);
        ThemeSession.Instance.TotalBets = 500;
        var ladders = new RevoRarEveJackpotInfo();

        ladders.AddJackpotValue();
        // Place 4 is stored under the number 9. Only the fire ladder is cleared, and the ice
        // ladder shows what the bet alone has added.
        ladders.ClearJackpotAdd(isFire: true, 4);

        Assert.Equal(("0", after), (Settings.GetString("RevoRarEve_Fire_9"), Settings.GetString("RevoRarEve_Ice_9")));
    }

    /// <summary>Each change of game makes a new bar, while the entry's reply stays the old one.</summary>
    [Fact]
    public void A_new_bar_keeps_what_the_ladders_have_grown_since_the_entry()
    {
        TestMachine.Open("RevoRarEve", tallSymbol: -1);
        var session = ThemeSession.Instance;
        session.EnterThemeData = JsonNode.Parse("""{"jackpot_growth":{"fire":[7],"ice":[]}}""");
        session.TotalBets = 1_000;
        var ladders = (RevoRarEveJackpotInfo)session.GetJackpotInfo()!;
        ladders.AddJackpotValue();
        new GameObject("bar").Add<RevoRarEveJackpotUIController>();
        // 10 * 1,000 from the bet, 7 from the entry and 4 grown since. Had the new bar read the
        // entry again, the 4 would be lost.
        Assert.Equal(10_011, ladders.GetValue(isFire: true, 0));
    }

    /// <summary>
    /// The same count can land elsewhere on the other wheel or with the other type. The multiplier
    /// in the reply matters only for type 2; type 1 reports -1 for it. A count of 7 here lands on
    /// segment 0.
    /// </summary>
    [Theory]
    [InlineData("fire", 1, 9, 2, -1)]
    [InlineData("ice", 1, 8, 7, -1)]
    [InlineData("fire", 2, 8, 10, 3)]
    [InlineData("ice", 2, 6, 14, 3)]
    [InlineData("ice", 1, 7, 0, -1)]
    public void A_prize_lands_on_the_segment_of_its_kind_before_the_spins(
        string wheel, int type, int count, int segment, int bonus)
    {
        var reply = new JsonObject
        {
            ["wheel_type"] = type,
            ["jackpot_count"] = count,
            ["bonus_multipler"] = 5,
            ["free_spin_count"] = 15,
            ["total_wins"] = 900,
        };

        var results = new RevoRarEveResultList(reply, wheel);

        // The prize is the first result and the free spins the second, which is the same in these
        // cases as the spin count does not change.
        Assert.Equal((new(segment, bonus, 900), new(8)), (results.GetResult(0), results.GetResult(1)));
        Assert.Equal(900, ThemeSession.Instance.TotalWins);
    }

    /// <summary>
    /// Symbol 0 is the scatter. One in the third column still sounds, as three remain possible, but
    /// two in the last two columns can no longer reach three and stay silent. One that lands in the
    /// last column with enough before it takes sound 5, whatever its number in the row.
    /// </summary>
    [Theory]
    [InlineData("99099", "- - 1 - -", "scatter_1")]
    [InlineData("99900", "- - - - -", null)]
    [InlineData("09090", "1 - 2 - 5", "scatter_5")]
    [InlineData("00090", "1 2 3 - 5", "scatter_5")]
    public void The_scatter_that_completes_a_trigger_has_the_highest_sound(string row, string sounds, string? fastStop)
    {
        var result = TestMachine.Result([.. row.Select(id => id - '0')], [4, 4, 4, 4, 4], [5, 5, 5, 5, 5]);
        var helper = new RevoRarEveRotationUnitHelper();

        // Only the last character of each sound name is compared, with a dash for a column without
        // sound.
        Assert.Equal(sounds, string.Join(
            ' ', Enumerable.Range(0, 5).Select(column => helper.GetScatterSound(result, column)?[^1] ?? '-')));
        Assert.Equal(fastStop, helper.GetFastStopScatterSound(result));
    }
}
