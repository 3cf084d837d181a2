/*
 * Checks with real letter widths that texts shrink to fit their box or symbol, and only when they
 * have to. Each test measures a text with and without BestFit and compares the two widths, so the
 * order of measuring and switching matters.
 */
using System.Numerics;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Infra;

/// <summary>Numbers keep to the place that they stand in.</summary>
public class FittingTests : GameTest
{
    /// <summary>
    /// Read directly from the built-in package, once for the class, because the widths depend on
    /// the real glyphs.
    /// </summary>
    private static readonly FontAsset House = (FontAsset)PackageFile
        .Read(Assets.BuiltInLabel, File.ReadAllBytes(BuiltContent.BuiltInPackage))
        .Get(FontAsset.HouseKey, typeof(FontAsset))!;

    [Theory]
    [InlineData("4M", false)]
    [InlineData("233.33M", true)]
    public void A_line_fits_with_its_outline(string amount, bool isTight)
    {
        var text = new GameObject("amount") { Size = new Vector2(90, 40) }.Add<Text>();
        (text.Value, text.Font, text.FontSize) = (amount, House, 40);
        // The natural width has to be taken before BestFit is switched on, as it is the measure
        // for the shrinking.
        float full = text.PreferredSize.X;
        (text.BestFit, text.OutlineWidth) = (true, 6);

        float width = text.PreferredSize.X;
        // A tight line must also fill the 90 units, not merely stay inside. For a natural width of
        // 120 the letters would get about 81.8 and the two outlines 12 * 81.8 / 120 = 8.2,
        // together 90.
        Assert.Equal(isTight, width < full);
        // The outline shrinks with the letters.
        Assert.InRange(width + 2 * 6 * width / full, isTight ? 88 : 0, 90.1f);
    }

    [Theory]
    [InlineData(400_000_000, false)]
    [InlineData(233_330_000, true)]
    public void An_amount_stays_on_its_symbol(long coins, bool isTight)
    {
        var symbol = new GameObject("symbol") { Size = new Vector2(150, 150) };
        var text = BonusLabels.DrawCoins(symbol, coins, House, 32, Vector2.Zero);
        float width = text.PreferredSize.X;
        // Switching BestFit off gives the natural width for comparison. The length of the text
        // decides, not the value: 400,000,000 is more but needs no shrinking.
        text.BestFit = false;
        Assert.Equal(isTight, width < text.PreferredSize.X);
        Assert.InRange(width, 30, 110);
    }
}
