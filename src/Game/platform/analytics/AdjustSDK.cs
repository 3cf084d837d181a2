using System.Globalization;

/// <summary>
/// Attribution: which of a few first steps a player has taken. On the desktop the events go to the log.
/// </summary>
public static class AdjustSDK
{
    private static readonly int[] Levels = [5, 10, 20, 30, 40];

    public static void FirstLoginEvent() => Track("first login");

    public static void FirstSpinEvent() => Track("first spin");

    public static void PurchaseEvent(double price, string transactionId) =>
        Track(string.Create(CultureInfo.InvariantCulture, $"purchase {transactionId}, {price} USD"));

    public static void UserLevEvent(int lev)
    {
        if (Levels.Contains(lev))
        {
            Track($"level {lev}");
        }
    }

    private static void Track(string name) => LumexDebug.Log("attribution: " + name);

    // The game doesn't use what follows; the names are given.

    public static void FirstEnterLobbyEvent() => Track("first lobby entry");

    public static void FirstOpenEvent() => Track("first open");
}
