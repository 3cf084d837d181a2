/*
 * Keeps the current win as a number and as text on its object's Text, changing both together.
 * OnCreate publishes the label through Instance and blanks it.
 */
using System.Globalization;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>What the present spin, free game or series has won.</summary>
public class SpinTotalWinLabel : Component
{
    private static SpinTotalWinLabel? _instance;

    public static SpinTotalWinLabel? Instance => _instance.OrNull();

    public long TotalWins { get; private set; }

    protected override void OnCreate()
    {
        _instance = this;
        Reset();
    }

    protected override void OnDestroy() => _instance = null;

    /// <summary>Without counting.</summary>
    public void SetLabelCoins(long coins)
    {
        TotalWins = coins;
        // Invariant grouping ignores the device's locale: 1234567 shows as 1,234,567.
        Show(coins.ToString("N0", CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Leaves the label blank, whereas SetLabelCoins(0) shows "0".
    /// </summary>
    public void Reset()
    {
        TotalWins = 0;
        Show("");
    }

    private void Show(string text)
    {
        if (Get<Text>() is { } label)
        {
            label.Value = text;
        }
    }
}
