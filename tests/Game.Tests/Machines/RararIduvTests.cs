/*
 * Tests a machine whose reply holds a whole series of respins, and the state that it keeps in
 * Settings. A shared Series of three spins serves most cases: it is parsed into results, counted
 * into a record, or restored from a stored string as if the player had left in between. Stored
 * data may be damaged, and the tests fix how much of it is still used.
 */
using System.Text.Json.Nodes;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.rarariduv;
using Settings = Rovav.Engine.Settings;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Candy Woods reads its series, and what it makes of what it has stored.</summary>
public class RararIduvTests : GameTest
{
    private const string Column = "[3,4,5,6,7,8,9,10]";
    private const string Grid = $"\"unlock_rows\":4,\"item_list\":[{Column},{Column},{Column},{Column},{Column}]";

    /// <summary>The third line runs along row 2, which a series counts from the bottom.</summary>
    private const string Series = $$"""
        {"level_up_info":{"level":5},"respin_count":2,"spin_list":[
          { {{Grid}},"respin_left":2,"hit_lines":[[3,5,3,10,0]],"bonus_features":[[3,0,"TB",500],[1,0,"JP","mini"]]},
          { {{Grid}},"respin_left":1,"bonus_features":[[2,7,"TB","900"]]},
          { {{Grid}},"respin_left":0}]}
        """;

    public RararIduvTests() => TestMachine.Open("RararIduv", rows: 4, tallSymbol: -1);

    [Fact]
    public void A_series_is_turned_upright_and_its_first_spin_keeps_the_level_up()
    {
        var series = new RararIduvSpinResultList(JsonNode.Parse(Series)!);
        var first = (RararIduvSpinResult)series.resultList[0];

        // The reply lists a column from the bottom up, so its eight symbols come out reversed.
        // Bonus rows turn the same way, as 7 - row: row 0 becomes 7 and row 7 becomes 0.
        Assert.Equal([10, 9, 8, 7, 6, 5, 4, 3], first.ItemList[0].Select(item => item.symbol.ItemID));
        Assert.Equal([new(2, 0), new(1, 7), new(3, 7)], series.RespinBonus.Select(bonus => bonus.position));
        // With four of eight rows unlocked, the open ones are at the bottom after the turn, so row
        // 3 is shut and row 4 is open.
        Assert.Equal((false, true), (first.IsOpen(3), first.IsOpen(4)));
        // The level-up stands beside the spin list in the reply and has to be handed down to the
        // first spin.
        Assert.NotNull(first.LevelUpInfo);
    }

    [Fact]
    public void Lines_and_bonus_symbols_of_a_trigger_burst_bubbles_that_are_stored()
    {
        var record = new RararIduvSpinRecord("Woods", 0);

        record.Count((RararIduvSpinResult)new RararIduvSpinResultList(JsonNode.Parse(Series)!).resultList[0]);
        record.SaveDataOnExit();

        // A bubble's number is row * 5 + column within the four visible rows, counted from the
        // top. The line's row 2 from the bottom is row 1 here, and its first three cells are 5, 6
        // and 7. The bonus symbols in columns 3 and 1 of the bottom row give 18 and 16.
        Assert.Equal("[5,6,7,18,16]", Settings.GetString("Woods_RararIduvBubblePosKey"));
    }

    /// <summary>
    /// Five columns by four rows allow 0 to 19. The second case is not even valid JSON, yet its
    /// good numbers survive: the repeated 4, 20, -1 and x are dropped one by one.
    /// </summary>
    [Theory]
    [InlineData("[0,3,7]", new[] { 0, 3, 7 })]
    [InlineData("[4,4,20,-1,x,19]", new[] { 4, 19 })]
    [InlineData("{\"a\":1}", new int[0])]
    public void Stored_bubbles_are_read_as_far_as_they_make_sense(string stored, int[] burst)
    {
        Settings.SetString("Woods_RararIduvBubblePosKey", stored);

        Assert.Equal(burst, new RararIduvSpinRecord("Woods", 0).GetBreakBubblePositions());
    }

    /// <summary>
    /// Index 1 has a respin left. Index 2 is the last spin with none left, and 7 lies past the end.
    /// A spin without a grid or a text that breaks off gives null, not an exception.
    /// </summary>
    [Theory]
    [InlineData(Series, 1, true)]
    [InlineData(Series, 2, false)]
    [InlineData(Series, 7, false)]
    [InlineData("{\"spin_list\":[{}]}", 0, false)]
    [InlineData("{\"spin_l", 0, false)]
    public void Only_a_whole_series_with_a_respin_left_is_taken_up_again(string stored, int index, bool isRestored)
    {
        var state = new RespinState { _SpinResultList = stored, _ResultIndex = index };

        Assert.Equal(isRestored, RararIduvSpinResultList.Restore(state) is not null);
    }

    [Fact]
    public void Picks_that_the_server_has_not_listed_are_worth_nothing()
    {
        var picks = new RararIduvPicks(JsonNode.Parse("""{"pick_times":3,"pick_bonuses":[100,"250"]}"""));

        // The three calls run from left to right and each uses up a pick, so the sum and the picks
        // left in the next assertion depend on them. The quoted 250 is read as a number.
        Assert.Equal([100, 250, 0], [picks.Take(), picks.Take(), picks.Take()]);
        Assert.Equal((350, 0), (picks.pick_coins, picks.Left));
    }
}
