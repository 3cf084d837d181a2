/*
 * Tests a respin series, the cells held during it and the growth of the jackpot meters. The series
 * comes with rows from the top and is turned so that row 0 is the bottom; pearls are turned in the
 * same way, so that cells and pearls still meet. Holding depends on the session's count of
 * respins, and the meters on its list of bets, so the constructor sets the bets before each test.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.zarudarevov2;
using BonusFeature = VELKRovav.zarudarevov2.BonusFeature;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Ember Steps reads its series, holds its pearls and lets its jackpots grow.</summary>
public class ZarudArevov2Tests : GameTest
{
    /// <summary>
    /// Twelve ids, each used once, so that the result shows which cells are kept and in what order.
    /// </summary>
    private const string Column = "[0,1,3,4,5,6,7,8,9,10,11,2]";
    private const string Grid = $"\"unlock_rows\":4,\"item_list\":[{Column},{Column},{Column},{Column},{Column}]";

    private const string Series = $$"""
        {"level_up_info":{"level":5},"respin_count":2,"total_wins":900,"jackpot_list":[["mini","700.0"]],"spin_list":[
          { {{Grid}},"respin_left":2,"bonus_features":[[3,0,"TB",500],[1,5,"JP","mini"]]},
          { {{Grid}},"respin_left":1,"bonus_features":[[2,7,"TB","1.5E+3"]]},
          { {{Grid}},"respin_left":0,"unlock_bonus":9}]}
        """;

    public ZarudArevov2Tests()
    {
        var loader = TestMachine.Open("ZarudArevov2", rows: 4, tallSymbol: -1);
        // The series has a grid of its own, five columns by eight rows, and LoadSeriesGrid needs
        // its document.
        loader.Documents["rovav__zarudarevov2__zarudarevov2_respin"] = TestMachine.Document("ZarudArevov2", 800, 5, 8);
        ThemeSession.Instance.TotalBetsList = [10_000, 50_000];
        ThemeSession.Instance.TotalBets = 50_000;
    }

    [Fact]
    public void A_series_is_turned_upright()
    {
        var series = new ZarudArevov2SpinResultList(JsonNode.Parse(Series)!);
        ZarudArevov2SpinResult[] results = [.. series.resultList.Cast<ZarudArevov2SpinResult>()];

        // The last eight of the twelve ids are kept and reversed, so the 2 from the end comes
        // first.
        Assert.Equal([2, 11, 10, 9, 8, 7, 6, 5], results[0].ItemList[0].Select(item => item.symbol.ItemID));
        // Rows are turned as 7 - row: 0 becomes 7, and 5 becomes 2.
        Assert.Equal([new(3, 7), new(1, 2)], results[0].Bonus_Feature.Select(pearl => pearl.position));
        Assert.Equal((500, JackpotType.MINI),
            (results[0].Bonus_Feature[0].GetCoins(), results[0].Bonus_Feature[1].GetJackpot()));
        Assert.Equal(1500, results[1].Bonus_Feature[0].GetCoins());
        Assert.Equal((true, false), (results[0].ReachResetRespinRemain(), results[1].ReachResetRespinRemain()));
        // The jackpot belongs to the whole series and is given to its last spin, so it is not won
        // before the series ends.
        Assert.Equal([0, 0, 1], results.Select(result => result.JackpotWinList.Count));
        Assert.Equal(700, results[2].JackpotWinList[0].coins);
        // The cast reaches the base class's own list, which the derived one hides. It must stay
        // empty, or code that works with SpinResult would see the jackpot as well.
        Assert.All(results, result => Assert.Empty(((SpinResult)result).JackpotWinList));
        Assert.NotNull(results[0].LevelUpInfo);
    }

    /// <summary>Outside a series rows count from the top.</summary>
    [Theory]
    [InlineData("""[2,1,"TB",5000]""", -1, 1, 5000, null)]
    [InlineData("""[2,1,"TB","5000"]""", 4, 6, 5000, null)]
    [InlineData("""[2,1,"JP","Major"]""", 4, 6, 0, JackpotType.MAJOR)]
    [InlineData("""[2,1,"TB","many"]""", 8, 6, 0, null)]
    public void A_pearl_is_read_with_its_cell_and_its_prize(
        string entry, int openRows, int row, long coins, JackpotType? jackpot)
    {
        var pearl = new BonusFeature(JsonNode.Parse(entry)!, openRows);

        Assert.Equal((new Position(2, row), coins, jackpot), (pearl.position, pearl.GetCoins(), pearl.GetJackpot()));
    }

    [Fact]
    public void Pearls_and_empty_cells_are_held_in_a_series_only()
    {
        var controller = new GameObject("BackGround").Add<ZarudArevov2ThemeController>();
        var result = new ZarudArevov2SpinResultList(JsonNode.Parse(Series)!).resultList[0];
        // Removing the top item of column 3 makes the empty cell that the test needs.
        result.ItemList[3].RemoveAt(7);

        ZarudArevov2ThemeController.LoadSeriesGrid();
        Assert.Empty(controller.GetFixedUnitId(result));
        ThemeSession.Instance.ReSpinLeft = 2;
        // An id is row × 5 + column. The 2s at the bottom give 0 to 4, and the empty cell gives 7
        // × 5 + 3 = 38. The items decide, not the list of pearls: the one at column 1, row 2 would
        // be 11 and is absent.
        Assert.Equal([0, 1, 2, 3, 38, 4], controller.GetFixedUnitId(result));
    }

    /// <summary>The meters are played at five times the smallest bet.</summary>
    [Fact]
    public void Jackpots_grow_with_the_bet_up_to_a_ceiling_and_share_a_clock()
    {
        var jackpots = new ZarudArevov2JackpotInfo();
        Assert.Equal(["grand", "major", "minor", "mini"], jackpots.GetCurrentJackpotData().Keys);

        jackpots.ResetJackpot(JackpotType.GRAND);
        jackpots.IncreaseValue(.06f);
        // The smallest bet gives 5 × 10,000 = 50,000, and GRAND starts at 1,000 times that; .06
        // adds 3.
        Assert.Equal(50_000_003, jackpots.GetGrandValue());

        jackpots.IncreaseValue(40_000);
        // Growth beyond the ceiling does not stop there but puts the meter back at its base.
        Assert.Equal(50_000_000, jackpots.GetGrandValue());

        jackpots.IncreaseValue(10);
        jackpots.ResetJackpot(JackpotType.MINI);
        jackpots.OnBetChange();
        // Only MINI has been reset, yet GRAND has lost its growth too. MINI starts at 5 × 50,000 =
        // 250,000.
        Assert.Equal((50_000_000, 250_000), (jackpots.GetGrandValue(), jackpots.GetMiniValue()));
        // MEGA is not among this machine's four meters and counts as 0.
        Assert.Equal(0, jackpots.GetValue(JackpotType.MEGA, 50_000));
    }
}
