/*
 * Pins how amounts, shares and label scales are written, chiefly where rounding and limits decide.
 * The functions are plain and need no scene, so the class does without GameTest. Several
 * formatters with different rounding stand side by side, and one test holds three of them to the
 * same result.
 */
using System.Numerics;
using VELKRovav;

namespace Rovav.Game.Tests.Infra;

public class NumberTests
{
    [Theory]
    [InlineData("999", "999")]
    [InlineData("1000", "1K")]
    [InlineData("1234", "1.23K")]
    [InlineData("999999", "1000K")]
    [InlineData("1500000", "1.5M")]
    [InlineData("123456789012", "123.46B")]
    [InlineData("2500000000000", "2.5T")]
    [InlineData("0", "0")]
    [InlineData("2.5", "2.5")]
    [InlineData("9223372036854000000", "9223372.04T")]
    public void Amounts_are_shortened(string amount, string expected) =>
    Assert.Equal(expected, TextFormat.Format(amount));

    [Fact]
    public void Amounts_can_have_a_dollar_or_stay_long()
    {
        Assert.Equal("$1.23K", TextFormat.Format(1234, hasDollar: true));
        // Six digits stay long with startIndex 6, while the seven of the next amount are
        // shortened.
        Assert.Equal("123,456", TextFormat.Format(123456, startIndex: 6));
        Assert.Equal("1.2M", TextFormat.Format(1234567, decimalCount: 1, startIndex: 6));
        Assert.Throws<FormatException>(() => TextFormat.Format("coins"));
    }

    [Theory]
    [InlineData(12_367, "12.3K")]
    [InlineData(123_456_789_012, "123B")]
    [InlineData(1_234_567, "1.23M")]
    [InlineData(2_000_000, "2M")]
    [InlineData(87, "87")]
    public void Coins_have_three_digits_cut_not_rounded(long coins, string expected) =>
        Assert.Equal(expected, TextFormat.FormatCoins(coins));

    [Theory]
    [InlineData(.53f, "53%")]
    [InlineData(.59f, "59%")]
    [InlineData(.999999f, "99%")]
    [InlineData(1f, "100%")]
    [InlineData(float.NaN, "0%")]
    public void Shares_are_cut_to_whole_hundredths(float share, string expected) =>
        Assert.Equal(expected, TextFormat.Percent(share));

    [Theory]
    [InlineData(1500, false, "1.5K")]
    [InlineData(1500, true, "2K")]
    [InlineData(2500, true, "2K")]
    [InlineData(1_000_000, true, "1M")]
    [InlineData(0, true, "")]
    [InlineData(12_345_678_901, false, "12.35B")]
    public void Older_short_form(ulong amount, bool isWhole, string expected) =>
        Assert.Equal(expected, Painter.FormatDigit(amount, isWhole));

    /// <summary>A panel and a reel may write the same coins.</summary>
    [Theory]
    [InlineData(1_025_000, "1.03M")]
    [InlineData(1_200_000, "1.2M")]
    [InlineData(187_500, "187.5K")]
    public void Both_short_forms_say_the_same(long coins, string expected) =>
        Assert.Equal([expected, expected, expected],
            [TextFormat.Format(coins), Painter.FormatDigit((ulong)coins, false), BonusLabels.GetBet(coins)]);

    [Fact]
    public void Label_scale_follows_the_length_of_the_amount()
    {
        float[] scales = [.01f, .02f, .03f, .04f, .05f, .06f, .07f, .08f, .09f, .1f, .11f];
        // The number of digits picks the scale: six digits take the sixth entry, eleven the last.
        // Twelve digits find no entry and get scale 1, and so does the list of a single scale.
        Assert.Equal(new Vector2(.06f), TextFormat.CoinsAdaption(123456, scales));
        Assert.Equal(new Vector2(.11f), TextFormat.CoinsAdaption(12_345_678_901, scales));
        Assert.Equal(Vector2.One, TextFormat.CoinsAdaption(123_456_789_012, scales));
        Assert.Equal(Vector2.One, TextFormat.CoinsAdaption(1, [.5f]));
    }
}
