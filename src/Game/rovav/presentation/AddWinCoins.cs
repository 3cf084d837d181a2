using System.Globalization;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>A text that counts up to an amount of coins.</summary>
public class AddWinCoins : Component
{
    public void SetLabelCoins(long coins) => SetLabelCoins0(coins);

    public virtual void SetLabelCoins0(long coins)
    {
        if (Get<Text>() is { } label)
        {
            label.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        }
    }
}
