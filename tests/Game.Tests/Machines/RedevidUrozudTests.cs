/*
 * Covers a machine whose bubbles rise between spins and whose tenth free-game trigger leads to a
 * super game. The bubble store is a single shared instance, so the constructor clears it and sets
 * a known bet before each test. The record made by the helper counts triggers, copies the store's
 * bubbles for the game in play and writes them to Settings. Later records read them back, and the
 * server's state can replace them.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.redevidurozud;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Pearl Drift reads its replies and keeps its bubbles.</summary>
public class RedevidUrozudTests : GameTest
{
    private const string Grid = "[[3,4,5,6],[3,4,5,6],[3,4,5,6],[3,4,5,6],[3,4,5,6]]";

    public RedevidUrozudTests()
    {
        TestMachine.Open();
        ThemeSession.Instance.TotalBets = 1_000_000;
        RedevidUrozudBubbleDataManager.Instance.ClearData();
    }

    [Fact]
    public void Bubbles_rise_with_each_result_and_leave_above_their_size()
    {
        var store = RedevidUrozudBubbleDataManager.Instance;
        // A bubble is [column, height, size, kind, multiplier], and numbers may come as text. The
        // entry with "x" and the bare 7 are dropped, while the others are kept. A jackpot kind
        // such as "mini" loses its multiplier.
        store.Init(Parse("""
            [[2,4,1,"TB",1.5],["0","8","3","TB","0.5"],[1,8,5,"mini",7],
             [3,"x",1,"TB",1],7,[3,6,1,"TB",1],[3,0,1,"TB",1]]
            """));

        // The argument is only added to the heights in the output; the store does not change, and
        // nothing is removed here.
        Assert.Equal("""[[2,6,1,"TB",1.5],[0,10,3,"TB",0.5],[1,10,5,"mini",0],[3,8,1,"TB",1],[3,2,1,"TB",1]]""",
            store.ToJson(2).ToJsonString());
        // Each update raises the heights by 2 and then drops what is too high for its size. Size 1
        // stays at 6 and goes at 8, and size 3 goes at 10, where size 5 stays until 12.
        store.Update();
        Assert.Equal("""[[2,6,1,"TB",1.5],[1,10,5,"mini",0],[3,2,1,"TB",1]]""", store.ToJson(0).ToJsonString());
        store.Update();
        Assert.Equal("""[[3,4,1,"TB",1]]""", store.ToJson(0).ToJsonString());
    }

    [Fact]
    public void The_picks_make_no_win_bigger()
    {
        var result = Read("""
            "total_wins":3000000,"pick_wins":2500000,"pick_count":6,"pick_list":[["TB","500000"],["shell",2000000]],
            "new_bubbles":[[0,0,1,"mini",3]],"bonus_hits":[[1,0,"TB","500000"]]
            """);

        // The picks are taken off before the ratio is made: 3,000,000 - 2,500,000 = 500,000, which
        // is half the bet of 1,000,000.
        Assert.Equal((.5f, 500_000), (result.WinRatio, result.WinsWithoutPicks));
        Assert.Equal([new("TB", 500_000), new("shell", 2_000_000)], result.pick_list);
        // The reward of a bonus hit stays text, unlike the amounts of the picks, which become
        // numbers.
        Assert.Equal((0, "500000"),
            (Assert.Single(result.new_bubble).multiplier, Assert.Single(result.bonus_hits).reward));
    }

    [Theory]
    [InlineData(999_999, 0, 0)]
    [InlineData(1_000_000, 1, 1_000_000)]
    public void Only_high_bets_lead_to_the_super_game(long bet, int triggers, long average)
    {
        var record = Open().spinRecord;
        ThemeSession.Instance.TotalBets = bet;

        record.Count(Read(""" "free_spin_count":8,"free_spin_id":3 """), new JsonObject());
        ThemeSession.Instance._IsFreeSpin = true;
        // The same reply during a free game must not count again, so the higher bet ends with one
        // trigger and not two.
        record.Count(Read(""" "free_spin_count":8,"free_spin_id":3 """), new JsonObject());

        Assert.Equal((triggers, average), (record.GetFeatureCollectedCount(), record.GetAvarageBet()));
    }

    [Fact]
    public void The_bubbles_of_each_game_survive_a_visit_and_damage_drops_them()
    {
        var record = Open().spinRecord;
        RedevidUrozudBubbleDataManager.Instance.Init(Parse("""[[2,4,1,"TB",1.5]]"""));
        record.UpdataBubbleData(BubbleGame.Super);
        record.SaveDataOnExit();
        // Belongs to another machine name, so it can damage that record without touching the
        // bubbles just saved.
        Settings.SetString("Lagoon_Free_Bubble_Key", "[[2,");

        var later = new RedevidUrozudSpinRecord("Lagoon", 1);
        Assert.Equal("[]", later.super_free_bubble_data.ToJsonString());
        var same = new RedevidUrozudSpinRecord(ThemeConfigPool.GetCurrentConfig()!.PlayingName, 1);
        Assert.Equal("""[[2,4,1,"TB",1.5]]""", same.super_free_bubble_data.ToJsonString());
        Assert.Empty(later.free_bubble_data);

        // The server's state wins over the stored one: its empty "super" list removes the bubble
        // that was read back above.
        same.TakeOver(
            JsonNode.Parse(
                """{"free_triggers":10,"avg_bet":1234567,"bubbles":{"base":[[0,0,1,"TB",2]],"super":[]}}"""));
        Assert.True(same.IsSuperFree());
        Assert.Equal(1_234_567, same.GetLastAverageBet());
        Assert.Equal((1, 0), (same.normal_bubble_data.Count, same.super_free_bubble_data.Count));
    }

    [Fact]
    public void A_full_count_without_a_free_game_is_cleared_on_entry()
    {
        // Has to be stored before Open, because the helper reads the count as it is set up.
        Settings.SetInt(ThemeConfigPool.GetCurrentConfig()!.PlayingName + "_COLLECT_FERATURE_COUNT_KEY", 10);

        Assert.False(Open().IsSuperFree());
    }

    /// <summary>
    /// The helper makes its spinRecord while it is added, and tests use that at once, so both
    /// children have to exist beforehand.
    /// </summary>
    private static RedevidUrozudHelper Open()
    {
        var scene = new GameObject("machine");
        _ = new GameObject("bubble_parent", scene);
        _ = new GameObject("bubble_pos_group", scene);
        return scene.Add<RedevidUrozudHelper>();
    }

    private static JsonArray Parse(string json) => JsonNode.Parse(json)!.AsArray();

    private static RedevidUrozudSpinResult Read(string members) =>
        new(JsonNode.Parse($$"""{"item_list":{{Grid}},{{members}}}""")!);
}
