/*
 * Tests a machine's lantern stack, its reading of a respin series, and the record that leads to a
 * super game. The record's Count takes the server's figures or, without them, counts by itself;
 * once a game is super, TakeStoredBets hands out the bet and the average a single time. Records
 * share nothing but Settings and the session, so making a new one stands for a new visit.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKModel;
using VELKRovav;
using VELKRovav.vazevurezoviri;

namespace Rovav.Game.Tests.Machines;

/// <summary>What Lantern Stairs makes of its stacks and of the way to a super game.</summary>
public class VazevurEzoviriTests : GameTest
{
    private const string Machine = "VazevurEzoviri";

    public VazevurEzoviriTests()
    {
        TestMachine.Open(Machine);
        // This is the bet that comes back as the 1000 in the stored pairs below.
        ThemeSession.Instance.TotalBets = 1000;
    }

    [Fact]
    public void Lanterns_that_were_joined_from_the_top_down_all_count_when_the_stack_drops()
    {
        var holder = new GameObject("stack");
        // The eight names lie 53 apart, with an L at each even index and "mini" last, at 371.
        foreach (var (index, name) in "L 1 L 2 L 3 L mini".Split(' ').Index())
        {
            _ = new GameObject(name, holder) { Position = new(0, 53 * index) };
        }
        var stack = new LanternStack(holder, []);

        // Going down from index 5 keeps the lower indexes valid while items leave the stack.
        Array.ForEach([5, 3, 1], Take);
        Assert.True(stack.CheckLantern(["L", "mini"]));
        Take(0);

        // Seven items go, four L and three numbers, which matches 4 × 72 and 3 × 34. The last item
        // ends at 371 - 102 - 288 = -19.
        Assert.Equal(7 * 53 - 3 * 34 - 4 * 72, Assert.Single(stack.Items).Position.Y, .01f);

        void Take(int index)
        {
            stack.MoveLantern(index);
            // Finishing the tweens at once lets the next take start from settled positions.
            holder.Descendants().ForEach(item => item.KillTweens(complete: true));
        }
    }

    [Fact]
    public void A_series_tells_the_jackpots_that_its_cells_have_won()
    {
        // The "jackpots" lists are empty, so the win has to come from "item_wins". There the TB
        // entry of 10 is no jackpot, and only the mini of 5010 is left.
        var series = new VazevurEzoviriSpinResultList(JsonNode.Parse("""
            {"respin_id":1,"total_wins":5020,"bonus_spins":{"total_wins":5020,"respin_count":8,"spin_list":[
                {"item_list":[],"respin_left":7,"item_wins":[[],[0,"mini",5010,[]],[1,"TB",10,[]]],"jackpots":[[],[],[]]}
            ]}}
            """)!);

        var win = Assert.Single(series.GetJackpots());

        Assert.Equal((JackpotType.MINI, 5010), (win.jackpotType, win.coins));
    }

    [Fact]
    public void The_servers_count_makes_a_game_super_and_its_bet_outlasts_the_clearing_of_the_average()
    {
        var record = new VazevurEzoviriSpinRecord(Machine);

        record.Count(new SpinResult([], [], 0, 8, 0), JsonNode.Parse("""{"free_triggers":10,"avg_bet":750}"""));
        Assert.True(record.IsSuperFreeSpin() && record.IsSuperFree());
        record.ClearAllData();

        Assert.Equal(750, record.SuperBet);
        Assert.Equal((1000, 750), record.TakeStoredBets());
        // Taking the bets also removes them, so a second call gets null.
        Assert.Null(record.TakeStoredBets());
    }

    [Fact]
    public void The_bets_of_a_super_game_wait_for_the_player_who_has_left_it()
    {
        UserData.user.SetUserID(7);
        new VazevurEzoviriSpinRecord(Machine)
            .Count(new SpinResult([], [], 0, 8, 0), JsonNode.Parse("""{"free_triggers":10,"avg_bet":750}"""));

        // The bets are kept by user: user 8 finds none, and looking for them does not use up those
        // of user 7.
        UserData.user.SetUserID(8);
        Assert.Null(new VazevurEzoviriSpinRecord(Machine).TakeStoredBets());
        UserData.user.SetUserID(7);
        Assert.Equal((1000, 750), new VazevurEzoviriSpinRecord(Machine).TakeStoredBets());
    }

    [Fact]
    public void Without_the_servers_figures_the_device_counts_by_itself_and_passes_over_damaged_bets()
    {
        Settings.SetString("vazevurezoviri_oldBet", "1000");
        Settings.SetString("vazevurezoviri_avgBet", "many");
        var record = new VazevurEzoviriSpinRecord(Machine);

        for (int trigger = 1; trigger <= 5; trigger++)
        {
            Assert.Null(record.TakeStoredBets());
            ThemeSession.Instance.TotalBets = trigger * 1200;
            record.Count(new SpinResult([], [], 0, 8, 0), new JsonObject());
        }

        // The fifth count makes the game super. The last bet is 6000, and the average is (1200 +
        // 2400 + 3600 + 4800 + 6000) / 5 = 3600.
        Assert.Equal((6000, 3600), record.TakeStoredBets());
    }
}
