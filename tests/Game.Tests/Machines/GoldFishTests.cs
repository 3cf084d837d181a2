/*
 * Checks the five gold meters of this machine: how points fill them, how they are stored and
 * repaired, and when the server's state replaces them. Each meter is a pair of a count and a flag
 * for being full, kept as JSON in the settings under a key that depends on the bet. The tests
 * write that setting or start from pairs, let GoldFishHelper or GoldFishWildData work on it, and
 * compare the JSON text afterwards. The free spin flag and the trigger count also steer the
 * outcome, so tests set them beforehand.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.goldfish;

namespace Rovav.Game.Tests.Machines;

public class GoldFishTests : GameTest
{
    /// <summary>
    /// Ends in the bet, so it matches only while TotalBets is the 15,000 set in the constructor.
    /// </summary>
    private const string Key = "goldfish_wildcount_15000";
    private const string Empty = """{"colcount":[0,0,0,0,0],"hasfull":[0,0,0,0,0]}""";
    /// <summary>
    /// The same state as the pairs [[1,1],[0,0],[2,0],[0,0],[0,0]].
    /// </summary>
    private const string OneGold = """{"colcount":[1,0,2,0,0],"hasfull":[1,0,0,0,0]}""";

    public GoldFishTests()
    {
        TestMachine.Open("GoldFish");
        (Session.ThemeName, Session.TotalBets) = ("GoldFish", 15_000);
    }

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>
    /// A meter fills at 3 and surplus points are lost: 1 and 3 give [3,1]. When one fills, those
    /// already full go back to 3. Otherwise full ones count down, whatever points fall on them:
    /// [1,1] goes out to [0,0] and [3,1] becomes [2,1]. With short meters fewer points are enough,
    /// one in the second column and two in the first.
    /// </summary>
    [Theory]
    [InlineData("[[1,0],[0,0],[2,0],[0,0],[0,0]]", "30010", false, "[[3,1],[0,0],[2,0],[1,0],[0,0]]")]
    [InlineData("[[1,1],[0,0],[0,0],[0,0],[2,0]]", "00001", false, "[[3,1],[0,0],[0,0],[0,0],[3,1]]")]
    [InlineData("[[1,1],[3,1],[1,0],[0,0],[0,0]]", "31100", false, "[[0,0],[2,1],[2,0],[0,0],[0,0]]")]
    [InlineData("[[0,0],[0,0],[1,0],[0,0],[0,0]]", "11100", true, "[[1,0],[3,1],[3,1],[0,0],[0,0]]")]
    public void Meters_fill_renew_and_count_down(string before, string points, bool isShort, string after)
    {
        var meters = GoldFishWildData.FromPairs(JsonNode.Parse(before))!;
        // Each digit of the text is the number of points for one column.
        meters.SetWildData([.. points.Select(point => point - '0')], isShort);
        Assert.Equal(after, meters.ToPairs().ToJsonString());
    }

    /// <summary>
    /// Text that is no object, JSON cut short, too few columns or a count of 9 all lead to empty
    /// meters. A sound state stays as it is, since a null result adds no points and counts nothing
    /// down.
    /// </summary>
    [Theory]
    [InlineData(OneGold, OneGold)]
    [InlineData("0", Empty)]
    [InlineData("{\"colcount\":[1,", Empty)]
    [InlineData("""{"colcount":[1,2],"hasfull":null}""", Empty)]
    [InlineData("""{"colcount":[9,0,0,0,0],"hasfull":[1,0,0,0,0]}""", Empty)]
    public void Damaged_meters_are_dropped_and_a_failed_spin_moves_none(string stored, string kept)
    {
        Settings.SetString(Key, stored);
        new GameObject().Add<GoldFishHelper>().UpdateWildData(null);
        Assert.Equal(kept, Settings.GetString(Key));
    }

    /// <summary>
    /// With ten triggers a paid spin has short meters, and spare points are cut to one below what
    /// fills them: 2 becomes 1 in the first column and 0 in the second. The full meter is
    /// untouched. During free spins or at eleven triggers the stored state is shown unchanged.
    /// </summary>
    [Theory]
    [InlineData(10, false, "[[1,0],[0,0],[3,1],[0,0],[1,0]]")]
    [InlineData(10, true, "[[2,0],[2,0],[3,1],[1,0],[1,0]]")]
    [InlineData(11, false, "[[2,0],[2,0],[3,1],[1,0],[1,0]]")]
    public void A_paid_spin_with_short_meters_starts_without_spare_points(int triggers, bool isFree, string shown)
    {
        Settings.SetString(Key, """{"colcount":[2,2,3,1,1],"hasfull":[0,0,1,0,0]}""");
        Settings.SetInt("GoldFish_goldfish", triggers);
        var helper = new GameObject().Add<GoldFishHelper>();
        Session._IsFreeSpin = isFree;
        Assert.Equal(shown, helper.TakeSnapshot().ToPairs().ToJsonString());
    }

    [Fact]
    public void The_servers_meters_and_count_replace_those_of_the_device_and_a_retrigger_counts_for_nothing()
    {
        var helper = new GameObject().Add<GoldFishHelper>();
        Take("""{"free_spin_count":8,"free_triggers":10,"wild_cols":[[1,1],[0,0],[2,0],[0,0],[0,0]]}""");
        Assert.Equal(OneGold, Settings.GetString(Key));

        // Marks the next reply as one within free spins, so its eight further spins are a
        // retrigger and the count stays at 10.
        Session._IsFreeSpin = true;
        Take("""{"free_spin_count":8}""");
        Assert.Equal(10, Settings.GetInt("GoldFish_goldfish"));

        void Take(string members)
        {
            var reply = SpinReply.Result(extra: members);
            var result = new GoldFishSpinResult(reply);
            // Counting comes before the meters are updated, as the length of the meters depends on
            // the count.
            helper.Count(result, reply);
            helper.UpdateWildData(result);
        }
    }

    [Fact]
    public void Every_symbol_but_the_pearls_has_a_gold_twin_with_its_own_animation()
    {
        var symbols = JsonNode.Parse(new GoldFishThemeConfigData().GetSymbolConfig())!;
        foreach (int id in Enumerable.Range(0, 16))
        {
            // The twin's animation is the plain name with a prefix, which has an underscore only
            // for symbol 1. For 2, 3 and 4 the name must be the same.
            string prefix = id switch { 1 => "jjj_", 2 or 3 or 4 => "", _ => "jjj" };
            Assert.Equal(prefix + symbols[id]!["animation"],
                (string?)symbols[GoldFishSymbols.GoldOf(id)]!["animation"]);
        }
    }
}
