/*
 * Pins down, without server or screen, how wheel prizes are shortened and where a multiplier sits
 * between its tiers.
 */
using VELKPS.fravowheel;
using VELKPS.timingbonus;

namespace Rovav.Game.Tests.SideGames;

public sealed class BonusNumberTests
{
    /// <summary>
    /// The larger unit comes late: 1,500,000 stays 1500K, while 12,345,678 becomes 12.35M, rounded
    /// to two decimals.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1234, "1.23K")]
    [InlineData(112_500, "112K")]
    [InlineData(750_000 * 1.2f, "900K")]
    [InlineData(1_500_000, "1500K")]
    [InlineData(12_345_678, "12.35M")]
    [InlineData(2.5e9f, "2500M")]
    [InlineData(3.1e10f, "31B")]
    [InlineData(4e13f, "40T")]
    public void A_segment_writes_its_prize_in_a_few_characters(float coins, string label) =>
        Assert.Equal(label, WheelLabel.Format(coins, 2));

    /// <summary>
    /// The share is the way from one tier to the next: 7.5 is halfway from 5 to 10. Thirty is half
    /// of the last step, so its height 445 lies midway between 396 and 494.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, 0)]
    [InlineData(3.25f, 3, .25f, 160.25f)]
    [InlineData(7.5f, 5, .5f, 348.5f)]
    [InlineData(10, 10, 0, 396)]
    [InlineData(30, 10, .5f, 445)]
    [InlineData(60, 10, 1, 494)]
    public void The_bar_and_the_tube_place_a_multiplier_between_its_tiers(
        float multiplier, int tier, float share, float height) =>
        Assert.Equal(
            (tier, share, height),
            (BonusFactors.GetTier(multiplier), MultiplierUIController.GetProgress(multiplier),
                TimingBonusShowPanel.GetBarHeight(multiplier)));
}
