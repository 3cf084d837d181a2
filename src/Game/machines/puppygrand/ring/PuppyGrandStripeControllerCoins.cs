/*
 * Draws a stripe of coins from its data. Init sets background, font, text and animation anew each
 * time, so it also serves a change of bet and, through BonusIncreaseHit, a raise. A value_growth
 * above 0 selects the black look.
 */
using System.Globalization;

namespace VELKRovav.puppygrand;

/// <summary>A stripe of coins. Once it is raised it is black and burns.</summary>
public class PuppyGrandStripeControllerCoins : PuppyGrandStripeControllerBase
{
    /// <summary>
    /// Largest first, because FormatValue takes the first unit that fits.
    /// </summary>
    private static readonly (long Unit, string Letter)[] Units =
        [(1_000_000_000_000, "T"), (1_000_000_000, "B"), (1_000_000, "M"), (1_000, "K")];

    private Text label_value = null!;
    private Image bg = null!;
    private Image animationImage = null!;
    private FontAsset? origin_font;

    /// <summary>
    /// Rounds long amounts, and uses the largest unit that leaves a whole number of three digits or more.
    /// </summary>
    public static string FormatValue(long value)
    {
        // Keeps at least two leading digits: 12,345,678 is rounded in steps of 1,000,000 to
        // 12,000,000.
        long step = value switch
        {
            >= 10_000_000_000 => 1_000_000_000,
            >= 10_000_000 => 1_000_000,
            >= 10_000 => 1_000,
            _ => 1,
        };
        value = (long)Math.Round((decimal)value / step, MidpointRounding.ToEven) * step;
        // 12,000,000 is only 12 M, so it becomes 12000K, while 250,000,000 becomes 250M; 9,500
        // fits no unit and stays as it is.
        var (unit, letter) = Units.FirstOrDefault(each => value % each.Unit == 0 && value / each.Unit >= 100, (1, ""));
        return (value / unit).ToString(CultureInfo.InvariantCulture) + letter;
    }

    public override void Init(PuppyGrandStripeData stripeData)
    {
        base.Init(stripeData);
        bool isRaised = stripeData.value_growth > 0;
        bg.Show("jackpotback/beijing_" + (isRaised ? "black" : stripeData.assetsColor));
        label_value.Font = isRaised ? PuppyGrandAssets.GetFont("black_font") : origin_font;

        // A stripe is one character wide.
        label_value.Value = string.Join('\n', FormatValue(stripeData.Coins).ToCharArray());
        SymbolAnimationBuilder.StopSymbolAnimation(animationImage);
        animationImage.Enabled = isRaised;
        if (isRaised)
        {
            animationImage.Loop("stripe_black");
        }
    }

    /// <summary>
    /// The raise comes in total bets but value_growth is in coins: 3 at a total bet of 200 adds
    /// 600.
    /// </summary>
    public override void BonusIncreaseHit(int multipler) =>
        Init(stripeData with { value_growth = stripeData.value_growth + multipler * stripeData.totalBets });

    protected override void OnCreate()
    {
        label_value = GameObject.Part("label_value").Get<Text>()!;
        bg = GameObject.Part("bg").Get<Image>()!;
        animationImage = GameObject.Part("animation").Get<Image>()!;
        // Kept so that a stripe which loses its raise gets its first font back.
        origin_font = label_value.Font;
    }
}
