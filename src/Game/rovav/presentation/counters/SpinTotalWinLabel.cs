using System.Globalization;

namespace VELKRovav;

/// <summary>What the present spin, free game or series has won.</summary>
public class SpinTotalWinLabel : CoinsCounter
{
    private static SpinTotalWinLabel? _instance;

    private long _paid;

    public static SpinTotalWinLabel? Instance => _instance.OrNull();

    public long TotalWins { get; private set; }

    /// <summary>Every amount added since the last check.</summary>
    public List<long> CoinsRecords { get; } = [];

    protected override long Total => TotalWins + _paid;

    protected override void OnCreate()
    {
        base.OnCreate();
        _instance = this;
        Reset();
    }

    protected override void OnDestroy() => _instance = null;

    /// <summary>Counts up to the new total.</summary>
    public void AddCoins(long addedCoins, float time, float delay)
    {
        StopAddCoins();
        CoinsRecords.Add(addedCoins);
        TotalWins += addedCoins;
        StartCounting(addedCoins, time, delay);
    }

    /// <summary>Shows the amount without counting up to it.</summary>
    public void SetLabelCoins(long coins)
    {
        StopAddCoins();
        (TotalWins, _paid) = (coins, 0);
        Show(coins);
    }

    /// <summary>Shows a prize that the player's coins have already, and so mustn't get with the total.</summary>
    public void ShowPaid(long coins)
    {
        StopAddCoins();
        _paid += coins;
        Show(Total);
    }

    public void Reset() => SetLabelCoins(0);

    public string GetWinCoinsDynamic() => CoinsLabel?.Value ?? "";

    protected override void Show(long coins)
    {
        if (CoinsLabel is not null)
        {
            CoinsLabel.Value = coins == 0 ? "" : coins.ToString("N0", CultureInfo.InvariantCulture);
        }
    }

    // The game doesn't use what follows; the names are given.

    public long GetTotalWin() => TotalWins;
}
