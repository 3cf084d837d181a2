/*
 * Checks how the server's JSON becomes a SpinResult with its items, hit lines and jackpots, and
 * how free games and made-up results behave. The constructor opens a test machine and sets a bet
 * of 3000, which makes a line bet of 100 coins. The amounts in the hit lines are multiples of
 * that, so the bet has to be set before a reply is read.
 */
using System.Text.Json.Nodes;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

public class SpinResultTests : GameTest
{
    public SpinResultTests()
    {
        TestMachine.Open();
        ThemeSession.Instance.TotalBets = 3000;
    }

    private static SpinResult Read(string json) => new(JsonNode.Parse(json)!);

    [Fact]
    public void A_reply_is_read_whole()
    {
        var result = Read("""
            {"item_list":[[5,7,7],[7,7,5],[0,4,5],[4,5,6],[4,5,6]],"total_wins":"1234.99","scatter_wins":0,
            "scatter_rewards":500,"hit_lines":[[2,4,3,5,0],["-1",5,4,2,0,[[0,0],["1",2]]],[1,9,5,1,0]],
            "jackpot_list":[{"jackpot_type":"Grand","jackpot_coins":"1500000.0"}],"win_ratio":10,
            "multiplier_items":[[2,1,5]],"choose_free_spin":1,"free_spin_id":3}
            """);

        // Numbers may come as text, and fractions of a coin are cut off, not rounded.
        Assert.Equal(1234, result.TotalWins);
        Assert.Equal(500, result.ScatterWins);
        // The tier follows the win_ratio of 10 that was sent, not the coins, as 1234 is less than
        // half the bet.
        Assert.Equal(WinType.BIG_WIN_120, result.WinType);
        Assert.Equal((JackpotType.GRAND, 1_500_000L),
            (result.JackpotWinList[0].jackpotType, result.JackpotWinList[0].coins));
        Assert.Equal(105, result.MultiplierItems[0].GetItemID());

        // The most important symbol first; amounts in line bets of 100 coins.
        Assert.Equal([9, 5, 4], result.HitLines.Select(line => line.GetItemID()));
        Assert.Equal([100L, 200L, 500L], result.HitLines.Select(line => line.GetWinCoins()));
        Assert.Equal("Line 2 wins 500", result.HitLines[2].GetDesc());
        // Places sent with a line are taken as they are, even though this line claims four symbols
        // and names two.
        Assert.Equal([new Position(0, 0), new Position(1, 2)], result.HitLines[1].GetItems());
        Assert.Equal([new Position(0, 0), new Position(1, 0), new Position(2, 0)], result.HitLines[2].GetItems());
    }

    [Fact]
    public void Tall_symbols_are_one_item()
    {
        var result = Read("""{"item_list":[[5,7,7],[7,7,5],[0,4,5],[4,5,6],[4,5,6]]}""");
        // Two 7s in the window are one item of its full height, 3. The last number is 1 only for
        // the 7 whose lowest row lies below the window.
        Assert.Equal(["(5, 1, 0)", "(7, 3, 1)"], result.GetItemList(0).Select(item => item.ToString()));
        Assert.Equal(["(7, 3, 0)", "(5, 1, 0)"], result.GetItemList(1).Select(item => item.ToString()));
        Assert.Equal(1, result.GetItemIndex(0, 2));
        // Rows are counted with the full height of the 7, so row 2 still belongs to it although
        // the reply has a 5 there.
        Assert.Equal(0, result.GetItemIndex(1, 2));
        Assert.Throws<ArgumentOutOfRangeException>(() => result.GetItemIndex(2, 3));
        // A column that doesn't exist gives an empty list, while a row that doesn't exist throws.
        Assert.Empty(result.GetItemList(5));

        result.ReplaceItems(7, 4);
        // The new symbol brings its own height of 1, but the item keeps its last number.
        Assert.Equal("(4, 1, 1)", result.GetItemList(0)[1].ToString());
    }

    /// <summary>
    /// The lower bound belongs to the tier: 10 is already a big win, 9.99 is not. Zero, negative
    /// numbers and NaN count as no win.
    /// </summary>
    [Theory]
    [InlineData(50, WinType.HUGE_WIN)]
    [InlineData(20, WinType.MEGA_WIN)]
    [InlineData(18, WinType.BIG_WIN_200)]
    [InlineData(10, WinType.BIG_WIN_120)]
    [InlineData(9.99f, WinType.SMALL_WIN_100)]
    [InlineData(.9f, WinType.SMALL_WIN_10)]
    [InlineData(.1f, WinType.SMALL_WIN_02)]
    [InlineData(.05f, WinType.SMALL_WIN_01)]
    [InlineData(0, WinType.NOWIN)]
    [InlineData(-1, WinType.NOWIN)]
    [InlineData(float.NaN, WinType.NOWIN)]
    public void A_ratio_has_its_tier(float ratio, WinType type) =>
        Assert.Equal(type, WinTypeHelper.GetWinTypeWithWinRatio(ratio));

    [Fact]
    public void Lines_of_one_symbol_merge()
    {
        var merged = Assert.Single(AdjacentHitLine.AggregateHitLines(
            [new HitLine(1, 9, 3, 1, 1), new HitLine(2, 9, 4, 3, 3), new HitLine(1, 9, 5, 2, 3)]));

        // The total is (1 + 3 + 2) x 100. The win of 300 and the 4 symbols are those of the second
        // line, which pays most, although the third is longer.
        Assert.Equal((600L, 3, 3, 300L, 4), (
            merged.TotalWinCoins, merged.LineCount, merged.Multiplier, merged.WinCoins, merged.ItemCount));
        Assert.Equal("wins 100 x 3 = 300 (x3)", merged.GetDesc());
        Assert.Equal(9, merged.GetItems().Count);
        Assert.Throws<InvalidCastException>(() => AdjacentHitLine.AggregateHitLines([merged]));
    }

    [Fact]
    public void Broken_jackpots_are_logged_and_kept()
    {
        // Without a type the entry becomes MINI, and its 5 coins are dropped as well.
        Assert.Equal((JackpotType.MINI, 0L), Both(new JackpotWin(JsonNode.Parse("""{"jackpot_coins":5}""")!)));
        Assert.Equal((JackpotType.MAJOR, 2500L),
            Both(new JackpotWin(JsonNode.Parse("""["major","2500.75"]""")!, true)));
        Assert.Equal((JackpotType.MAJOR, 0L), Both(new JackpotWin(JsonNode.Parse("""["major","x"]""")!, true)));
        Assert.Equal((JackpotType.MINOR, 800L), Both(new JackpotWin("minor", JsonNode.Parse("""{"minor":"800"}""")!)));
        // The broken entries above have written to the log on purpose, so those lines are cleared
        // before the test ends.
        ForgetLines();

        static (JackpotType, long) Both(JackpotWin win) => (win.jackpotType, win.coins);
    }

    [Fact]
    public void The_present_free_game_is_the_first_with_something_left()
    {
        var info = new FreeSpinInfo(JsonNode.Parse("""
            {"free_spin_info":[{"id":5},{"id":6,"free_spin_count":8,"free_spin_left":1,"total_wins":700}]}
            """));
        Assert.Equal((6, 700L), (info.GetCurFreeSpinId(), info.GetRecoverTotalWins()));
        info.UseOneFreeSpin();
        // The last free spin is used up, so nothing is present any more, except while the session
        // is still playing it.
        Assert.Equal(0, info.GetCurFreeSpinId());
        ThemeSession.Instance._IsFreeSpin = true;
        Assert.Equal(6, info.GetCurFreeSpinId());
        info.UseOneFreeSpin();
        // Using one more than there are must leave 0 and not -1.
        Assert.Equal(0, info.GetTotalLeft());

        info.AddFreeSpin(7, 0, 0, 1, 100, null, 0);
        Assert.Equal(7, info.GetCurFreeSpinId());
        info.RemoveChooseFreeSpin();
        Assert.Equal("Id:7 FreeSpinCount:10 FreeSpinLeft:10 ChooseFreeSpin:0", info.TriggerFreeSpin(7, 10).ToString());
        // Only the newly triggered game is in the list. 5 and 6, which have nothing left, are
        // gone.
        Assert.Single(info.FreeSpinList);
    }

    [Fact]
    public void Random_columns_keep_to_the_machines_rules()
    {
        // The columns are random, so one round proves little. Tall symbols may make a column
        // longer than the three rows asked for, but never shorter.
        for (int round = 0; round < 200; round++)
        {
            var column = new SpinResultBuilder().RandomColumn(0, 3);
            Assert.True(RotationUnit.GetTotalRows(column) >= 3);
            Assert.DoesNotContain(column, item => item.symbol.ItemID is 0 or 7 or 11);
        }
    }

    /// <summary>Without a symbol to stop on, the reels would turn for ever.</summary>
    [Fact]
    public void A_column_of_nothing_but_wilds_stops_on_them_when_the_server_gives_no_result()
    {
        const int wild = 1;
        // Range gives 2 to 11, so together with 0 the list names every number up to 11 except the
        // wild. The builder must then settle for the wild in all three rows instead of searching
        // on.
        ThemeConfigPool.GetCurrentConfig()!.rotation.Symbols![2] = [0, .. Enumerable.Range(wild + 1, 10)];
        var grid = SpinResultBuilder.SimulatedResult(5, 3);
        Assert.Equal([wild, wild, wild], grid[2].Select(item => item.symbol.ItemID));
    }
}
