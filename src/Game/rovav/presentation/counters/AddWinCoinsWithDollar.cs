using System.Globalization;

namespace VELKRovav;

/// <summary>The same with a dollar sign. It is empty before it has anything to say.</summary>
public class AddWinCoinsWithDollar : AddWinCoins
{
    public override void SetLabelCoins0(long coins) => SetText(coins == 0 ? "" : Write(coins));

    /// <summary>Whoever has won nothing reads a 0.</summary>
    protected override void Show(long coins) => SetText(Write(coins));

    private static string Write(long coins) => "$" + coins.ToString("N0", CultureInfo.InvariantCulture);
}
