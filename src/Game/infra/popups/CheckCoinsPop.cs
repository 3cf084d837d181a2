using VELKModel;

namespace VELKPopup.checkcoins;

/// <summary>Compares the coins that the client shows with those that it has, and those with the server's.</summary>
public static class CheckCoinsPop
{
    /// <summary>Takes the server's count where it differs.</summary>
    public static void CheckBackendCoins(string context, long backendCoins)
    {
        if (UserData.user.Coins != backendCoins)
        {
            UserData.user.SetCoins(backendCoins);
        }
    }

    public static void CheckCoinsOnSpin()
    {
    }
}
