/*
 * Checks the player's side of the game: profile, bonuses, bets, prices, the piggy bank and the
 * list of machines. Each test feeds JSON to a model and compares what the model works out from it.
 * Amounts of coins depend on the rates held statically by InflationInfo, which the constructor
 * sets to neutral factors before each test and some tests then replace. PigBank and ThemeManager
 * are reached through GetInstance, so their state outlives a single call and the order of steps
 * within a test matters.
 */
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using BestQuilloModel;
using Rovav.Engine;
using VELKFunction.MothCard;
using VELKMod;
using VELKModel;

namespace Rovav.Game.Tests.Model;

public class PlayerTests : GameTest
{
    /// <summary>
    /// With both factors at 1, a dollar is worth exactly 375,000 coins, the figure behind the
    /// expected amounts below.
    /// </summary>
    public PlayerTests() => InflationInfo.UpdateInfo(JsonNode.Parse("""
        {"normal_level_inflation":1,"vip_level_inflation":1,
         "base_one_dollar_coins":375000,"shop_one_dollar_coins":375000}
        """));

    [Fact]
    public void A_broken_value_of_the_profile_costs_no_other()
    {
        var user = new MirrelUser();
        // The unreadable coins come first, so the correct level and order show that reading goes
        // on after a failure. An is_test of 2 doesn't count as true.
        user.UpdateData(JsonNode.Parse("""
            {"personal_info":{"user_id":7,"coins":"many","level":12,"is_test":2,
             "unconfirmed_orders":[{"orderid":"a","purchase_type":"b"}]}}
            """));
        Assert.Equal((7, 0L, 12, false), (user.Id, user.Coins, user.Level, user.isTester));
        Assert.Equal(new PurchasesConfirmInfo("a", "b"), Assert.Single(user.unconfirmed_payments));
        ForgetLines();
    }

    [Fact]
    public void Advertisements_begin_after_six_days_and_end_with_a_purchase()
    {
        var user = new MirrelUser();
        // Six days are 518,400 seconds, so the player starts one second short, and the frame of
        // two seconds takes them past the limit.
        user.UpdateData(JsonNode.Parse("""{"personal_info":{"create_seconds":518399}}"""));
        Assert.False(user.IsAdUser());
        // Times are whole seconds.
        Loop.Frame(2);
        Assert.True(user.IsAdUser());
        user.AddPaymentCount();
        Assert.False(user.IsAdUser());
    }

    [Fact]
    public void The_timing_bonus_counts_down()
    {
        var bonus = new MirrelTimeBonusData();
        // A timing of 59 is shown as 60 at first. After 59.5 seconds nothing is left and the
        // status changes without another update from outside.
        bonus.UpdateData(JsonNode.Parse("""{"timing_bonus":{"timing":59}}"""));
        Assert.Equal((60, TimeBonusStatus.Timing), (bonus.GetTimeLeft(), bonus.GetStatus()));
        Loop.Frame(59.5);
        Assert.Equal((0, TimeBonusStatus.Collect), (bonus.GetTimeLeft(), bonus.GetStatus()));
    }

    /// <summary>
    /// The last bet of the list is taken as the highest. Level 6,999,999 is the last one with a
    /// list: the next level gives null, as the test below shows.
    /// </summary>
    [Theory]
    [InlineData(2, 2, 20_000)]
    [InlineData(3, 5, 60_000)]
    [InlineData(699, 22, 1_000_000_000)]
    [InlineData(6_999_999, 22, 1_400_000_000)]
    public void Bets_grow_with_the_level(int level, int count, long highest)
    {
        long[] bets = new BetConfig().GetBetList(level)!;
        Assert.Equal((count, highest), (bets.Length, bets[^1]));
    }

    [Fact]
    public void Bet_tables_end_and_may_name_a_level_twice()
    {
        Assert.Null(new BetConfig().GetBetList(7_000_000));
        // Levels 149 and 150 lie on both sides of a step, so a lookup that is off by one level
        // gives the wrong highest bet.
        Assert.Equal(60_000_000, new BetConfig_3().GetBetList(150)![^1]);
        Assert.Equal(45_000_000, new BetConfig_3().GetBetList(149)![^1]);
        Assert.True(new BetConfig().IsUnlockBet(40));
        Assert.False(new BetConfig_3().IsUnlockBet(40));
    }

    [Fact]
    public void Coins_of_a_dollar_follow_the_player()
    {
        InflationInfo.UpdateInfo(JsonNode.Parse(
            """{"normal_level_inflation":3,"vip_level_inflation":1.5,"base_one_dollar_coins":375000}"""));
        // 375,000 × 3 × 1.5 = 1,687,500. The second figure leaves out the VIP factor: 375,000 × 3
        // = 1,125,000.
        Assert.Equal(1_687_500, InflationController.Instance.GetOneDollarCoins());
        Assert.Equal(1_125_000, InflationController.Instance.GetLevelInflationCoins());
    }

    [Fact]
    public void Goods_cost_a_cent_less_and_give_whole_thousands()
    {
        // Five dollars are 1,875,000 coins at the base rate, which are rounded up to 2,000,000.
        // The extra of 0.5 adds half, giving 3,000,000. The two card counts are taken by position
        // and may be text or numbers.
        var goods = new Goods(JsonNode.Parse("""{"dollar":5,"extra":0.5,"min_star_cards":["2",3]}""")!);
        Assert.Equal(("4.99", 2, 3), (goods.Price, goods.Min_Count, goods.Star_Count));
        Assert.Equal((3_000_000, 2_000_000), (goods.Coins, goods.Origin_coins));
    }

    /// <summary>
    /// The amount is the daily 2,000 times the days left, as in 29 × 2,000 = 58,000. One day takes
    /// the singular, and no days leave no sentence at all.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "and another $2,000 in next 1 day.")]
    [InlineData(29, "and another $58,000 in next 29 days.")]
    public void The_month_card_promises_what_is_still_to_come(int days, string text) =>
        Assert.Equal(text, MothCardController.DescribeRest(2000, days));

    [Fact]
    public void The_piggy_bank_fills_up_to_ten_times_its_price_and_survives_a_missing_rate()
    {
        var bank = PigBank.GetInstance();
        bank.UpdatePigBank(JsonNode.Parse("""{"dollar":3}"""));
        // At 375,000 coins a dollar this is 100 dollars, of which one hundredth goes into the
        // bank: 3 + 1 = 4.
        bank.AddCoins(37_500_000);
        Assert.Equal(4, bank.Value);
        Assert.Equal(1_500_000, bank.Coins);
        InflationInfo.UpdateInfo(
            JsonNode.Parse("""{"normal_level_inflation":2,"vip_level_inflation":1.5,"base_one_dollar_coins":375000}"""));
        // The bank keeps dollars and works out coins when asked, so a new rate of 375,000 × 2 ×
        // 1.5 changes Coins while Value stays 4.
        Assert.Equal(4_500_000, bank.Coins);
        // Without a rate, coins can't be turned into dollars, so this addition must leave Value
        // alone.
        InflationInfo.UpdateInfo(new JsonObject());
        bank.AddCoins(1_000_000);
        Assert.Equal(4, bank.Value);
        InflationInfo.UpdateInfo(
            JsonNode.Parse("""{"normal_level_inflation":1,"vip_level_inflation":1,"base_one_dollar_coins":375000}"""));
        // An enormous amount has to stop at ten times the price, 3 × 10 = 30, without overflowing
        // on the way.
        bank.AddCoins(long.MaxValue / 4);
        Assert.Equal(30, bank.Value);
        // An update that names no value keeps the saved one, while an explicit value replaces it,
        // even with a smaller one.
        bank.UpdatePigBank(JsonNode.Parse("""{"dollar":3}"""));
        Assert.Equal(30, bank.Value);
        bank.UpdatePigBank(JsonNode.Parse("""{"dollar":3,"value":4.5}"""));
        Assert.Equal(4.5, bank.Value);
        bank.ResetCoins();
        Assert.Equal(3, bank.Value);
    }

    [Fact]
    public void A_spin_before_the_price_is_known_does_not_empty_the_piggy_bank()
    {
        var bank = PigBank.GetInstance();
        bank.UpdatePigBank(JsonNode.Parse("""{"dollar":3}"""));
        bank.AddCoins(37_500_000);
        // Null takes the price away but not the savings. The coins added meanwhile don't count, so
        // Value is still 4 and not 5 once the price is back.
        bank.UpdatePigBank(null);
        bank.AddCoins(37_500_000);
        bank.UpdatePigBank(JsonNode.Parse("""{"dollar":3}"""));
        Assert.Equal(4, bank.Value);
    }

    /// <summary>
    /// The VIP ending is dropped before the names of icon, resource and local path are built, and
    /// these are in lower case.
    /// </summary>
    [Fact]
    public void A_machine_of_the_vip_room_shares_the_art_of_the_plain_one()
    {
        var theme = new Theme("DuvidazOdorVIP");
        Assert.Equal(
            ("DuvidazOdor", "symbol__duvidazodor_small", "rovav/duvidazodor", "rovav/v1.00.46/duvidazodor"),
            (theme.GetThemeNameNotVIP(), theme.GetIconName(), theme.GetResourceName(), theme.GetLocalPath()));
        Assert.Null(theme.LobbyJackpotInfo);
    }

    /// <summary>
    /// The themes are made from a bare name, so both answers come from what is known beforehand. An
    /// unknown name is neither upright nor in a family.
    /// </summary>
    [Theory]
    [InlineData("rarariduv", true, null)]
    [InlineData("RadazuZovu", false, "rovav/baseraraderiruzav")]
    [InlineData("ZARUDAREVOV", false, "rovav/basethunderstorm")]
    [InlineData("VozudaRizev", true, null)]
    [InlineData("Nowhere", false, null)]
    public void A_machine_is_known_to_be_upright_and_of_a_family_before_it_is_loaded(
        string name, bool isVertical, string? family)
    {
        var theme = new Theme(name);
        Assert.Equal((isVertical, family), (theme.IsVertical(), theme.Series));
    }

    [Fact]
    public void Big_icons_are_found_first_and_case_does_not_count()
    {
        var machines = ThemeManager.GetInstance();
        // The same machine stands in both lists, and only the icon type tells which list the
        // lookup took it from.
        machines.normalList = [new Theme(JsonNode.Parse("""{"theme_name":"Zevi"}""")!, false)];
        machines.bigList = [new Theme(JsonNode.Parse("""{"theme_name":"Zevi","icon":"big"}""")!, false)];
        Assert.Equal("big", machines.GetThemeByName("ZEVI")!.IconType);
        // The JSON above holds no jackpot, so this figure is found through the name.
        Assert.Equal(46_000_000_000, machines.GetThemeByName("zevi")!.LobbyJackpotInfo!.jackpot_base);
    }
}
