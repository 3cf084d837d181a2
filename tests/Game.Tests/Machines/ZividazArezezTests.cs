/*
 * Checks what a machine remembers around its free games: the picks already made, the count and
 * average bet that lead up to a game, and the growth of its jackpots. The picks and counts live in
 * Settings under fixed keys, so the tests write or read them there, while spins go through the
 * helper's TakeOver. The constructor sets a bet of 15,000, which the averages start from.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.zividazarezez;

namespace Rovav.Game.Tests.Machines;

public class ZividazArezezTests : GameTest
{
    private const string Results = "ZividazArezez_free_choolse_result";
    private const string Buttons = "ZividazArezez_free_choolse_button_index";

    public ZividazArezezTests()
    {
        TestMachine.Open("ZividazArezez");
        Session.TotalBets = 15_000;
    }

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>
    /// Picks need one button for each result, results that match the awards from the start, and
    /// different buttons below 8. A complete set of three is refused too. On refusal the stored
    /// results are cleared, so that they don't come back on the next entry.
    /// </summary>
    [Theory]
    [InlineData(",2,5", ",4,0", new[] { 4, 0 })]
    [InlineData(",2,5", ",4", new int[0])]
    [InlineData(",2,3", ",4,0", new int[0])]
    [InlineData(",2,5", ",4,4", new int[0])]
    [InlineData(",2,5", ",4,8", new int[0])]
    [InlineData(",2,x", ",4,0", new int[0])]
    [InlineData(",2,5,-2", ",4,0,1", new int[0])]
    public void Stored_picks_are_restored_only_if_they_fit_the_awards(string results, string buttons, int[] restored)
    {
        Settings.SetString(Results, results);
        Settings.SetString(Buttons, buttons);
        Assert.Equal(restored, StoredPicks.Restore([2, 5, -2]));
        Assert.Equal(restored.Length == 0 ? "" : results, Settings.GetString(Results));
    }

    /// <summary>
    /// The average stored for the game leaves out the spin that triggers it: 15,000 and not (15,000
    /// + 45,000) / 2 = 30,000, which the record shows afterwards. The trigger also clears the old
    /// button 3. The retrigger changes neither the average nor the count, which stays 1.
    /// </summary>
    [Fact]
    public void A_trigger_stores_its_awards_and_the_average_before_it_and_a_retrigger_counts_for_nothing()
    {
        var helper = new GameObject().Add<ZividazArezezHelper>();
        Settings.SetString(Buttons, ",3");
        Take("{}");
        Session.TotalBets = 45_000;
        Take("""{"free_spin_count":12,"choose_info":[2,-1,5]}""");
        Assert.Equal(",2,-1,5", Settings.GetString("ZividazArezez_Choose_free_info"));
        Assert.Equal((true, ""), (StoredPicks.IsPending, Settings.GetString(Buttons)));
        Assert.Equal(3, new ZividazArezezRotationHelper().GetLeastCount());

        Session._IsFreeSpin = true;
        Take("""{"free_spin_count":5}""");
        Assert.Equal(2, new ZividazArezezRotationHelper().GetLeastCount());
        Assert.Equal(15_000, Settings.GetInt("zividazarezez_avg_bet"));
        Assert.Equal((1, 30_000), (helper.spinRecord.GetFeatureCollectedCount(), helper.spinRecord.GetAvarageBet()));

        void Take(string members)
        {
            var reply = SpinReply.Result(extra: members);
            helper.TakeOver(new ZividazArezezSpinResult(reply), reply);
        }
    }

    /// <summary>
    /// The dial is checked when the helper is added: ten features without free spins left fall to
    /// 0, while three waiting spins keep them.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 10)]
    public void A_full_dial_is_kept_on_entry_only_while_its_game_is_waiting(int spinsLeft, int count)
    {
        Settings.SetInt("ZividazArezez_COLLECT_FERATURE_COUNT_KEY", 10);
        Session._FreeSpinInfo.AddFreeSpin(1, spinsLeft, spinsLeft, 0, 15_000, null, 0);
        Assert.Equal(count, new GameObject().Add<ZividazArezezHelper>().spinRecord.GetFeatureCollectedCount());
    }

    [Fact]
    public void The_jackpots_follow_the_growth_that_the_server_tells()
    {
        var jackpots = new ZividazArezezJackpotInfo();
        jackpots.UpdataValue(10_000);
        jackpots.UpdataValue(20_000);

        // A reply without jackpot_growth leaves the device's own growth alone: 10 * 10,000 + 80
        // and 10 * 20,000 + 160.
        jackpots.FollowServer(new JsonObject(), 10_000, 20_000);
        Assert.Equal((100_080, 200_160), (Lowest(10_000), Lowest(20_000)));

        // The told growth replaces the own one, giving 100,000 + 5,000,000,000, more than an int
        // can hold. The bet of 20,000 isn't named and falls back to its base of 200,000.
        jackpots.FollowServer(
            JsonNode.Parse("""{"jackpot_growth":{"10000":[5000000000,0,0,0,0]}}"""), 10_000, 20_000);
        Assert.Equal((5_000_100_000, 200_000), (Lowest(10_000), Lowest(20_000)));

        long Lowest(long bet) => jackpots.GetValue(ZividazArezezJackpotType.super_fire_5, bet);
    }

    /// <summary>
    /// Only the third amount has grown: 10 * 15,000 + 80. The others are plain multiples of the
    /// bet, from 1 to 5,000 times.
    /// </summary>
    [Fact]
    public void A_request_tells_the_grown_amount_of_an_open_jackpot_and_a_multiple_for_each_locked_one()
    {
        var jackpots = new ZividazArezezJackpotInfo();
        jackpots.UpdataValue(15_000);
        Assert.True(JsonNode.DeepEquals(
            JsonNode.Parse("""{"jackpot":[15000,75000,150080,375000,750000,1500000,75000000]}"""),
            jackpots.GetInfo(15_000)));
    }
}
