/*
 * Checks how a machine reads a series from its reply, which symbols and bets a level opens, how
 * landing coins sound, and how two jackpots grow. Most tests call one method with plain values.
 * The jackpot test instead goes through Settings: it plants stored growth, updates it, and makes
 * new ZorerAvarAdaruJackpotInfo objects to see what was kept.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;
using VELKRovav.zoreravaradaru;

namespace Rovav.Game.Tests.Machines;

/// <summary>How Bamboo Bowl reads its replies, and what follows from the bet and the clock.</summary>
public sealed class ZorerAvarAdaruTests : GameTest
{
    public ZorerAvarAdaruTests() => TestMachine.Open("ZorerAvarAdaru", rows: 3, tallSymbol: -1);

    /// <summary>
    /// A higher level dims fewer symbols, and the highest ids light up first. The level isn't taken
    /// from the nearest lower bet: 100,000 lies between 76,000 and 170,000 and still gets 0.
    /// </summary>
    [Theory]
    [InlineData(8_000, 0, "3 4 5 6")]
    [InlineData(27_000, 1, "3 4 5")]
    [InlineData(76_000, 2, "3 4")]
    [InlineData(100_000, 0, "3 4 5 6")]
    [InlineData(170_000, 3, "3")]
    [InlineData(264_000, 4, "")]
    [InlineData(3_300_000, 4, "")]
    public void The_bet_lights_the_upper_symbols(long bet, int level, string dimmed)
    {
        ThemeSession.Instance.TotalBets = bet;

        Assert.Equal((level, dimmed),
            (ZorerAvarAdaru.GetCurrentBetLevel(bet), string.Join(' ', ZorerAvarAdaru.GetCurrentNormalItemList())));
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(3, 3)]
    [InlineData(280, 21)]
    [InlineData(699, 22)]
    [InlineData(700, 23)]
    public void A_level_has_its_own_bets(int level, int count) =>
        Assert.Equal(count, new ZorerAvarAdaruBetConfig().GetBetList(level)!.Length);

    /// <summary>
    /// The members of the series are handed to one result each, so the id isn't seen twice and the
    /// jackpot doesn't show before the end. The coins are sorted by column and row, which turns 10,
    /// 20, 30 into 30, 20, 10. A one_more with a single number is read as null, and missing coins
    /// give an empty list.
    /// </summary>
    [Fact]
    public void A_series_keeps_its_id_with_the_first_result_and_its_jackpot_with_the_last()
    {
        const string item = "\"item_list\":[[3,4,5],[3,4,5],[3,4,5]]";
        var series = new ZorerAvarAdaruSpinResultList(JsonNode.Parse($$"""
            {
              "free_spin_id": 7, "respin_count": 1, "bonus_jackpot": ["grand", 125000], "spin_list": [
                { {{item}}, "bonus_feature": [[2,1,"RED","10"], [0,2,"RED","20"], [0,0,"RED","30"]], "one_more": [3] },
                { {{item}}, "one_more": [1,2] }
              ]
            }
            """)!);
        var (first, last) = ((ZorerAvarAdaruSpinResult)series.resultList[0],
            (ZorerAvarAdaruSpinResult)series.resultList[1]);

        Assert.Equal((7, 0), (first.FreeSpinId, last.FreeSpinId));
        Assert.Equal("30 20 10", string.Join(' ', first.Bonus_Feature.Select(feature => feature.reward)));
        Assert.Equal((null, new Position(1, 2)), (first.one_more, last.one_more));
        Assert.Null(first.bonus_jackpot);
        Assert.Equal((JackpotType.GRAND, 125_000), (last.bonus_jackpot!.jackpotType, last.bonus_jackpot.coins));
        Assert.Empty(last.Bonus_Feature);
    }

    /// <summary>
    /// The number counts the columns up to this one that hold a coin of the same type. The two gold
    /// coins of column 0 count once, so gold at column 2 is the second; green at column 2 is still
    /// the first, from column 1.
    /// </summary>
    [Theory]
    [InlineData(2, "GOLD", "gold_land_2")]
    [InlineData(2, "GREEN", "green_land_1")]
    [InlineData(0, "GOLD", "gold_land_1")]
    [InlineData(4, "GREEN", "green_land_2")]
    public void Coins_sound_higher_from_column_to_column(int column, string type, string sound)
    {
        BonusFeature[] coins = [new(new(0, 0), "GOLD", ""), new(new(0, 2), "GOLD", ""), new(new(1, 1), "GREEN", ""),
            new(new(2, 1), "GOLD", ""),
            new(new(4, 1), "GREEN", "")];

        Assert.Equal(sound, ZorerAvarAdaruGridRotationUnit.GetCurColLandSound(coins, column, type));
    }

    /// <summary>
    /// The damaged text counts as no growth, so major is 100 * 264,000. After the three updates
    /// major stands 270, a hundredth of the bet, above 2,700,000, while grand stands only 60 above
    /// 129,500,000, although its stored growth was 207,999,990.
    /// </summary>
    [Fact]
    public void Major_and_grand_grow_each_in_its_own_way_and_survive_a_restart()
    {
        ThemeSession.Instance.TotalBetsList = [8_000, 27_000];
        Settings.SetString(ZorerAvarAdaruJackpotInfo.major_increase_key, "damaged");
        Settings.SetString(ZorerAvarAdaruJackpotInfo.grand_increase_key, "207999990");
        var jackpots = new ZorerAvarAdaruJackpotInfo();
        Assert.Equal(26_400_000, jackpots.GetValue(JackpotType.MAJOR, 264_000));
        Assert.Equal(248_000_000 + 207_999_990, jackpots.GetValue(JackpotType.GRAND, 264_000));

        jackpots.UpdateIncrease(27_000, ZorerAvarAdaruJackpotInfo.OneResult);
        jackpots.UpdateIncrease(27_000, .05f);
        jackpots.UpdateIncrease(27_000, .05f);

        // A new object has only Settings to read from, so these values prove that UpdateIncrease
        // stores them. The same goes for Reset below.
        var again = new ZorerAvarAdaruJackpotInfo();
        Assert.Equal((2_700_270, 129_500_060),
            (again.GetValue(JackpotType.MAJOR, 27_000), again.GetValue(JackpotType.GRAND, 27_000)));
        again.Reset(JackpotType.GRAND, 27_000);
        Assert.Equal(129_500_000, new ZorerAvarAdaruJackpotInfo().GetValue(JackpotType.GRAND, 27_000));
    }
}
