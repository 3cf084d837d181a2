/*
 * Pins three parts of one machine: the short form of coin amounts, the bonus board that is laid
 * over a ring of thirty values, and the raises that a ring value gains at one bet. Raises go
 * through Settings under a key that ends in the bet, so the tests load the configuration again
 * after each booking to see what was really stored.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKRovav.puppygrand;

namespace Rovav.Game.Tests.Machines;

public sealed class PuppyGrandTests : GameTest
{
    /// <summary>
    /// The largest unit is used that still leaves three digits: 60,000 would be 60K and stays
    /// whole, and 12,000,000 would be 12M and becomes 12000K. The rest is rounded to the nearest,
    /// so 1,234,567 gives 1235K.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1_000, "1000")]
    [InlineData(60_000, "60000")]
    [InlineData(300_003, "300K")]
    [InlineData(1_234_567, "1235K")]
    [InlineData(12_000_000, "12000K")]
    [InlineData(1_000_000_000, "1000M")]
    [InlineData(987_654_321, "988M")]
    [InlineData(123_456_789_012, "123B")]
    [InlineData(500_000_000_000_000, "500T")]
    public void A_stripe_shows_at_least_three_digits(long coins, string text) =>
        Assert.Equal(text, PuppyGrandStripeControllerCoins.FormatValue(coins));

    [Fact]
    public void A_board_may_lie_across_the_end_of_the_ring()
    {
        // The board begins at ring place 25. Place 27 is 2 steps on, and place 2 is 2 + 30 - 25 =
        // 7 steps on, past the end. The flat list follows the board, so 27 comes before 2.
        var feature = new PuppyGrandBonusFeature(JsonNode.Parse("[[2], [], [27]]"), 25);

        Assert.Equal([[7], [], [2]], feature.hitColumnList);
        Assert.Equal([27, 2], feature.bonusList);
    }

    [Fact]
    public void Raises_are_stored_for_their_bet_with_the_reply_until_a_board_pays_them()
    {
        var raise = new PuppyGrandBonusIncrease(JsonNode.Parse("[4, 3]"));
        PuppyGrandConfig.Load(1000).Book(raise, new());
        PuppyGrandConfig.Load(1000).Book(raise, new());

        var stripe = PuppyGrandStripeDataList.BuildStripeData(PuppyGrandConfig.Load(1000))[4];
        Assert.Equal("""{"4":6}""", Settings.GetString("Brovanta_Rainbow_data:1000"));
        // Place 4 of the plain ring holds 3; two raises of 3 make it 9, times the bet of 1000.
        Assert.Equal((9000, "blue"), (stripe.Coins, stripe.assetsColor));
        Assert.Equal(3, (int)PuppyGrandConfig.Load(2000).GetValue(4));

        // A board with a hit clears the raises, even though place 4 is not among its hits, and the
        // raise booked along with it is not kept either.
        PuppyGrandConfig.Load(1000).Book(raise, new(JsonNode.Parse("[[9]]")));
        Assert.Equal(3, (int)PuppyGrandConfig.Load(1000).GetValue(4));
    }

    /// <summary>
    /// The last case spoils single entries: a value that is no number, a key that is no place, a
    /// negative raise, and place 20, which holds "major" and so has no number to raise. A double
    /// key may only be reported when the members are read, not while parsing.
    /// </summary>
    [Theory]
    [InlineData("{\"4\":")]
    [InlineData("[1, 2]")]
    [InlineData("""{"4": 1, "4": 2}""")]
    [InlineData("""{"4": "much", "x": 1, "5": -3, "20": 5}""")]
    public void Damaged_raises_leave_the_plain_ring(string stored)
    {
        Settings.SetString("Brovanta_Rainbow_data:1000", stored);

        Assert.Equal(
            """["minor",100,6,25,3,10,4,7,5,15,2,6,1,50,3,8,12,"minor",2,6,"major",6,5,12,7,1,8,4,6,4]""",
            PuppyGrandConfig.Load(1000).GetValues().ToJsonString());
    }
}
