/*
 * Tests a machine that collects potions in three jars and may attach a respin to a spin. Replies
 * are read into results, and the helper adds their potions to the meters in use: those of the
 * current bet in the base game, or separate ones during free spins. Meters are kept in Settings
 * under the machine's name and bet, which the constructor sets to match Key. Jars sent by the
 * server on entry take precedence over the device's.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.rudedazovezovure;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Midnight Jars reads its replies and keeps its jars.</summary>
public class RudedazOvezovureTests : GameTest
{
    private const string Key = "Jars_Collect_Feature_1000";
    private const string ThreeRows = "[[0,1,2],[3,-1,5],[3,4,5],[3,4,5],[3,4,5]]";

    public RudedazOvezovureTests()
    {
        TestMachine.Open();
        (ThemeSession.Instance.ThemeName, ThemeSession.Instance.TotalBets) = ("Jars", 1000);
    }

    [Fact]
    public void Three_rows_get_filler_above_them_and_a_respin_is_told_apart_from_its_spin()
    {
        // The -1 in column 1 is no symbol, and like the three rows below it gets a filler. Fillers
        // vary, so only their range of 3 to 9 can be checked.
        var result = Read($$"""
            "item_list":{{ThreeRows}},"total_wins":5000,"win_ratio":5,
            "respin_result":{"item_list":{{ThreeRows}},"total_wins":2000,"spin_type":13,"random_wilds":[]}
            """);

        // The reply's three rows come first in each column of six, and the fillers follow.
        Assert.Equal([0, 1, 2], result.ItemList[0].Take(3).Select(item => item.symbol.ItemID));
        Assert.All(result.ItemList, column => Assert.Equal(6, column.Count));
        Assert.All([result.ItemList[1][1], .. result.ItemList.SelectMany(column => column.Skip(3))],
            item => Assert.InRange(item.symbol.ItemID, 3, 9));
        // The respin's 2,000 is taken off the 5,000, and the ratio is made again from the rest:
        // 3,000 at a bet of 1,000 gives 3, not the 5 in the reply.
        Assert.Equal((3000, 3f, 1), (result.WinsWithoutBonus, result.WinRatio, result.RespinLeft));
        // The respin holds its wins for the whole series apart, so that they are not also counted
        // as a win of the list itself.
        Assert.Equal((0, 2000), (result.Respin!.TotalWins, result.Respin.SeriesWins));
        var respin = Assert.IsType<RudedazOvezovureSpinResult>(Assert.Single(result.Respin.resultList));
        Assert.Equal([JarKind.RandomWilds, JarKind.MultiplierWilds], JarKind.All.Where(respin.Has));
    }

    /// <summary>
    /// One short column is no grid. The exception comes from the outer result, so a spin is never
    /// accepted without the respin it announced.
    /// </summary>
    [Fact]
    public void A_respin_that_is_unreadable_fails_its_whole_reply() => Assert.Throws<FormatException>(() => Read($$"""
        "item_list":{{ThreeRows}},"bonus_features":[[0,2,0]],"respin_result":{"item_list":[[3,4]]}
        """));

    [Fact]
    public void Potions_are_stored_with_their_reply_and_a_free_game_keeps_those_of_the_base_game()
    {
        var helper = new GameObject("machine").Add<RudedazOvezovureHelper>();
        // The third number is the kind: 0 is random wilds, 1 expanded reels and 2 multiplier
        // wilds. Two potions of kind 0, one given as text, make 2; one of kind 1 makes 1; kind 5
        // is unknown and is skipped.
        helper.Collect(Read(
            $$""" "item_list":{{ThreeRows}},"bonus_features":[[0,2,0],["1","0","0"],[2,0,1],[3,0,5]] """));
        // From here on the helper uses the meters of the free game, so the next potion must not
        // appear under Key.
        ThemeSession.Instance._IsFreeSpin = true;
        helper.Collect(Read($$""" "item_list":{{ThreeRows}},"bonus_features":[[0,2,2]] """));

        Assert.Equal(
            """{"totalBet":"1000","expand_reels_collect_count":1,"multiplier_wilds_collect_count":0,"random_wilds_collect_count":2}""",
            Settings.GetString(Key));
        Assert.Equal("""{"expand_reels":0,"multiplier_wilds":1,"random_wilds":0}""", helper.MetersInUse.ToExtra()
            .ToJsonString());
        Assert.True(Settings.Has("JarsFree_Spin_Collect_Feature"));
    }

    [Fact]
    public void The_servers_jars_replace_those_of_the_device()
    {
        Settings.SetString(Key, """{"random_wilds_collect_count":2}""");
        Settings.SetString("Jars_Collect_Feature_2000", """{"random_wilds_collect_count":2}""");
        ThemeSession.Instance.TotalBetsList = [1000, 2000];
        // The list follows the numbers of the kinds. The bet of 2000 is missing, so its jars are
        // empty, although the device has 2 stored for it.
        ThemeSession.Instance.EnterThemeData = JsonNode.Parse("""{"jars_by_bet":{"1000":[0,1,2]}}""");

        // The helper reads Settings and the entry data when it is added, so both have to be filled
        // before.
        var meters = new GameObject("machine").Add<RudedazOvezovureHelper>().Meters;

        Assert.Equal("""{"expand_reels":1,"multiplier_wilds":2,"random_wilds":0}""",
            meters.GetNormalFreatureData(1000).ToExtra().ToJsonString());
        Assert.Equal(0, meters.GetNormalFreatureData(2000)[JarKind.RandomWilds]);
    }

    /// <summary>
    /// A jar is full at 3, so 2 is the highest count that can be stored. A full or negative count,
    /// text, a value of the wrong shape and a broken text start again at 0.
    /// </summary>
    [Theory]
    [InlineData("""{"random_wilds_collect_count":2}""", 2)]
    [InlineData("""{"random_wilds_collect_count":3}""", 0)]
    [InlineData("""{"random_wilds_collect_count":-4}""", 0)]
    [InlineData("""{"random_wilds_collect_count":"two"}""", 0)]
    [InlineData("[2]", 0)]
    [InlineData("{\"random_w", 0)]
    public void A_jar_that_was_stored_full_or_damaged_is_found_empty(string stored, int count)
    {
        Settings.SetString(Key, stored);

        Assert.Equal(count, new GameObject("machine").Add<RudedazOvezovureHelper>().MetersInUse[JarKind.RandomWilds]);
    }

    private static RudedazOvezovureSpinResult Read(string members) => new(JsonNode.Parse("{" + members + "}")!);
}
