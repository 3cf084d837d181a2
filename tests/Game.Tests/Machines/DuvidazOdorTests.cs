/*
 * Checks how this machine reads its wheel, its series of respins and its fish, and how it picks
 * the symbols of cells and the speed of columns. Replies come from SpinReply with a few members
 * added or replaced, and go straight into the result classes. The constructor opens the test
 * machine, whose symbols the cells and results need.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.duvidazodor;

namespace Rovav.Game.Tests.Machines;

public class DuvidazOdorTests : GameTest
{
    public DuvidazOdorTests() => TestMachine.Open("DuvidazOdor", symbols: 16);

    /// <summary>
    /// Upper and lower case make no difference, and a missing multiplier counts as 1. An empty or
    /// unknown jackpot becomes NONE, but its multiplier is kept.
    /// </summary>
    [Theory]
    [InlineData("""{"jackpot": "grand", "multiplier": 2}""", JackpotType.GRAND, 2)]
    [InlineData("""{"jackpot": "Maxi"}""", JackpotType.MAXI, 1)]
    [InlineData("""{"jackpot": "", "multiplier": 3}""", JackpotType.NONE, 3)]
    [InlineData("""{"jackpot": "tiger", "multiplier": 3}""", JackpotType.NONE, 3)]
    public void The_strip_stops_on_a_jackpot_only_if_the_server_names_one(
        string reply, JackpotType jackpot, int multiplier) =>
        Assert.Equal(new WheelResult(jackpot, multiplier), WheelResult.Read(JsonNode.Parse(reply)));

    [Theory]
    [InlineData(5, 6)]
    [InlineData(9, 9)]
    public void A_series_begins_with_six_respins_or_one_for_each_fish(int fish, int respins)
    {
        var data = SpinReply.Series(0, 0, 9, 0);
        // The number of fish is read from the first spin of the series, so it is set before the
        // list is built.
        data["spin_list"]![0]!["bonus_count"] = fish;
        data["jackpot_list"] = JsonNode.Parse("""[["major", 123456.75]]""");
        var series = new DuvidazOdorSpinResultList(data);

        // The larger of six and the number of fish: 5 gives 6, and 9 gives 9.
        Assert.Equal((respins, 0), (series.GetBaseRespinCount(), series.extra_respin_time));
        // Fractions are cut off, not rounded, and a jackpot missing from the list is worth 0.
        Assert.Equal((123_456, 0),
            (series.GetJackpotCoins(JackpotType.MAJOR), series.GetJackpotCoins(JackpotType.MINI)));
        Assert.Null(series.wheelResult);
    }

    [Fact]
    public void Fish_are_paid_by_column_and_then_by_row_and_a_reply_may_have_none()
    {
        // Each entry holds column, row, kind and reward. Sent out of order, they come back as (0,
        // 0), (0, 2) and (2, 1). A reply without the member gives an empty list, not null.
        var result = new DuvidazOdorSpinResult(SpinReply.Result(
            extra: """{"bonus_features": [[2, 1, "TB", "5000"], [0, 2, "JP", "mini"], [0, 0, "TB", "100"]]}"""));

        Assert.Equal(["100", "mini", "5000"], result.Bonus_Feature.Select(fish => fish.reward));
        Assert.Empty(new DuvidazOdorSpinResult(SpinReply.Result()).Bonus_Feature);
    }

    /// <summary>
    /// Symbol 2 stays and 5 always becomes 14. For 9 and 0 any symbol from 12 to 15 is right, so a
    /// range is checked.
    /// </summary>
    [Theory]
    [InlineData(5, 14, 14)]
    [InlineData(9, 12, 15)]
    [InlineData(0, 12, 15)]
    [InlineData(2, 2, 2)]
    public void Cells_show_calm_symbols_and_fish(int id, int least, int most)
    {
        var cell = new GameObject().Add<DuvidazOdorGridRotationUnit>();
        var item = new Item(RovavResourcesLoader.GetSymbol(id));
        // The item is passed by reference and replaced in place, so its symbol is read only
        // afterwards.
        cell.ReplaceItem(ref item);
        Assert.InRange(item.symbol.ItemID, least, most);
    }

    [Fact]
    public void More_than_three_fish_speed_the_next_columns_up()
    {
        var helper = new DuvidazOdorRotationUnitHelper();
        // Three rows of five columns, where 2 is a fish. Columns 0 and 1 hold two each, so column
        // 2 and those after it speed up.
        var result = TestMachine.Result([2, 2, 4, 5, 6], [2, 4, 5, 6, 8], [4, 2, 6, 8, 9]);

        Assert.Equal([false, false, true, true, true], Enumerable.Range(0, 5)
            .Select(column => helper.IsSpeedUp(result, column)));
        // With one fish less there are three before column 2, which is not enough.
        Assert.False(helper.IsSpeedUp(TestMachine.Result([2, 2, 4, 5, 6], [2, 4, 5, 6, 8], [4, 5, 6, 8, 9]), 2));
    }
}
