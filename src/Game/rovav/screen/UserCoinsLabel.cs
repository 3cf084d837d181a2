using System.Globalization;
using Rovav.Engine;
using VELKModel;

namespace VELKRovav;

/// <summary>The player's coins in a machine's top bar, with a total of its own.</summary>
public class UserCoinsLabel : Component
{
    private static UserCoinsLabel? _instance;

    public static UserCoinsLabel? Instance => _instance.OrNull();

    public long UserCoins { get; private set; }

    /// <summary>Every amount added since the last check.</summary>
    public List<long> CoinsRecords { get; } = [];

    protected override void OnCreate()
    {
        _instance = this;
        SyncBackedCoins(UserData.user.Coins);
    }

    protected override void OnDestroy() => _instance = null;

    public void AddCoins(long addedCoins)
    {
        CoinsRecords.Add(addedCoins);
        UserCoins += addedCoins;
        SetLabelText(UserCoins);
    }

    /// <summary>Takes the server's count.</summary>
    public void SyncBackedCoins(long coins)
    {
        UserCoins = coins;
        SetLabelText(coins);
    }

    public void SetLabelText(long coins)
    {
        if (Get<Text>() is { } label)
        {
            label.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        }
    }

    public void ClearAddedRecords() => CoinsRecords.Clear();
}
