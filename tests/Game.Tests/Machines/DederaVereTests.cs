/*
 * Feeds replies to the classes of this machine and checks the symbols, wheel prizes and counts
 * that come out. The constructor opens the test machine first, because results are turned into
 * symbols of the machine that is open. Counts and added rows are kept in stored settings, so those
 * tests write a state first and then read it through a new record or the meter.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.dederavere;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Imp Encore reads its replies and keeps its count towards the super game.</summary>
public class DederaVereTests : GameTest
{
    /// <summary>
    /// Five columns of four cells each, in which -1 stands in some of the cells.
    /// </summary>
    private const string Reels = "[[2,3,0,-1],[2,1,4,5],[3,3,3,3],[3,3,3,3],[2,2,3,-1]]";

    public DederaVereTests()
    {
        TestMachine.Open("DederaVere", tallSymbol: -1, symbols: 28);
    }

    [Fact]
    public void A_respin_has_seven_cells_a_column_and_the_trigger_keeps_its_symbols_and_its_new_level()
    {
        var results = new DederaVereSpinResultList(JsonNode.Parse($$"""
            {"level_up_info":{"level":5},"spin_list":[{"item_list":{{Reels}}},
            {"item_list":[[2,2,3,2],[2,1,4,5,2],[3,3,3,3,3],[3,3,3,3,3],[2,2,2]]}]}
            """)!).resultList;

        // In the trigger's first column the 2 at the top is shown as 14, while the second column
        // stays as it was sent.
        Assert.Equal([14, 3, 0], Ids(results[0], 0)[..3]);
        Assert.Equal([2, 1, 4, 5], Ids(results[0], 1));
        // In the respin 1, 4 and 5 turn into 20, 21 and 22, and the 2s stay. Columns sent with
        // three to five cells are filled up to seven.
        Assert.Equal([2, 20, 21, 22, 2], Ids(results[1], 1)[..5]);
        Assert.All(Ids(results[1], 0)[2..], id => Assert.InRange(id, 15, 18));
        Assert.All(results[1].ItemList, column => Assert.Equal(7, column.Count));
        // Both counts are one higher in the second result than in the first.
        Assert.Equal([(2, 5), (3, 6)], results.Select(result =>
            (DederaVereMeter.Boost.CountIn(result), DederaVereMeter.Rows.CountIn(result))));
        Assert.Equal(5, (int)results[0].LevelUpInfo!["level"]!);
    }

    [Fact]
    public void The_wheels_jackpots_are_left_out_of_the_celebration_and_unreadable_stops_are_dropped()
    {
        // The ratio is worked out from the bet, so it must be set before the reply is read.
        ThemeSession.Instance.TotalBets = 100;

        var result = new DederavereSpinResult(JsonNode.Parse($$"""
            {"item_list":{{Reels}},"total_wins":12545,"win_ratio":125.45,"free_spin_count":8,
            "wheels":["mini","huge",8],"jackpot_info":{"mini":12345} }
            """)!);

        // "mini" takes its 12,345 coins from jackpot_info, "huge" is dropped and the 8 is kept as
        // a number.
        Assert.Equal([new WheelSpin("mini", -1, 12345), new WheelSpin(null, 8)], result.wheelSpins);
        // The jackpot is taken off before dividing: 12,545 less 12,345 leaves 200, which is twice
        // the bet of 100. The ratio of 125.45 in the reply is not used.
        Assert.Equal(2, result.WinRatio);
    }

    /// <summary>
    /// A full count of ten starts again at 0 unless the free game is still running. Otherwise the
    /// server's count wins. The total claimed does not fall: 9 triggers with a server count of 2
    /// give 12, the next total above 9 that ends in 2.
    /// </summary>
    [Theory]
    [InlineData(10, null, false, 0, 10)]
    [InlineData(10, null, true, 10, 10)]
    [InlineData(3, 9, false, 9, 9)]
    [InlineData(9, 2, false, 2, 12)]
    [InlineData(9, 10, true, 10, 10)]
    public void Entering_mends_a_count_that_a_crash_or_another_account_has_left(
        int triggers, int? serverCount, bool isInFreeGame, int count, int claim)
    {
        var before = new DederaVereSpinRecord("DederaVere");
        for (int trigger = 0; trigger < triggers; trigger++)
        {
            before.FeatureHit();
        }

        // A new record under the same name finds what the first one stored, as after a restart.
        var record = new DederaVereSpinRecord("DederaVere");
        record.Enter(serverCount, isInFreeGame);

        Assert.Equal((count, claim), (record.GetFeatureCollectedCount(), record.GetFreeTriggersCount()));
    }

    /// <summary>
    /// Values outside the range take the nearest picture: -4 gives the lowest and 99 the highest.
    /// </summary>
    [Theory]
    [InlineData(-4, "pink_unlock")]
    [InlineData(5, "pink_2")]
    [InlineData(99, "pink_3")]
    public void Whatever_rows_are_stored_the_meter_has_a_picture_for_them(int stored, string animation)
    {
        Settings.SetInt("DederaVereAddRows", stored);

        Assert.Equal(animation, DederaVereMeter.Rows.Steady);
    }

    /// <summary>
    /// Rounded to three digits, the letter aside: 12.36 becomes 12.4 and 187.5 becomes 188. A short
    /// or empty text stays as it is.
    /// </summary>
    [Theory]
    [InlineData("12.36K", "12.4K")]
    [InlineData("187.5M", "188M")]
    [InlineData("500", "500")]
    [InlineData("", "")]
    public void Amounts_on_symbols_keep_three_digits(string text, string shown) =>
        Assert.Equal(shown, DederaVereHelper.QFormat(text));

    private static int[] Ids(SpinResult result, int column) =>
        [.. result.GetItemList(column).Select(item => item.symbol.ItemID)];
}
