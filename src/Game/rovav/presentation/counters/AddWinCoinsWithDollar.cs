using System.Globalization;

namespace VELKRovav;

/// <summary>The same with a dollar sign, and empty for 0.</summary>
public class AddWinCoinsWithDollar : AddWinCoins
{
    public override void SetLabelCoins0(long coins) => SetText(
        coins == 0 ? "" : "$" + coins.ToString(coins <= 9 ? "0" : "0,0", CultureInfo.InvariantCulture));
}
