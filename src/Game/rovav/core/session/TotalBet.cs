using System.Globalization;
using VELKModel;

namespace VELKRovav;

/// <summary>The bet that a player starts with: the one he chose last, or one by the server's rule.</summary>
public static class TotalBet
{
    private const int MiddlePosition = 6;

    /// <summary>An affordable bet is about this part of the player's coins.</summary>
    private const int SpinsToAfford = 20;

    /// <summary>Whose bet is remembered, where several accounts play on one device.</summary>
    private static string PlayerKey => GetKey() + "_Player";

    private static bool IsOwn =>
        Settings.GetLong(PlayerKey) is var player && (player == 0 || player == UserData.user.GetUserID());

    public static string GetKey() => ServerHelper.GetServerName().ToUpperInvariant() + "_TotalBets";

    /// <param name="earlier">What his levels have offered. He stays at a bet that one of them has taken away.</param>
    public static long GetSavedTotalBets(long[] totalBetsList, IEnumerable<long>? earlier = null)
    {
        if (ThemeEnterTime.GetThemeLastEnterTimePass() > TotalBetConfig.Instance.resetTime)
        {
            LumexDebug.LogFormat("DeleteKey key = {0}", GetKey());
            Settings.Delete(GetKey());
        }
        ThemeEnterTime.SaveThemeLastEnterTime();
        string text = Settings.GetString(GetKey(), "0")!;
        if (!long.TryParse(text, CultureInfo.InvariantCulture, out long bet))
        {
            LumexDebug.LogErrorFormat("GetSavedTotalBets long.TryParse Failded, value is {0}", text);
        }
        if (TotalBetConfig.Instance.LastBet is { } last && (bet == 0 || !IsOwn))
        {
            Remember(bet = last);
        }
        if (totalBetsList.Contains(bet) || earlier?.Contains(bet) == true)
        {
            return bet;
        }
        long coins = UserData.user.Coins;
        long[] payable = [.. totalBetsList.Where(offered => offered <= coins)];
        return TotalBetConfig.Instance.LastBet is not null && bet > 0 && payable.Length > 0
            ? GetNearest(payable, bet <= coins ? bet : coins / SpinsToAfford)
            : GetInitTotalBet(totalBetsList, TotalBetConfig.Instance.initType);
    }

    /// <summary>
    /// Nobody likes to bet much more without knowing it, so a higher bet must be much nearer than a lower one.
    /// </summary>
    private static long GetNearest(long[] bets, double own) =>
        bets.MinBy(bet => Math.Max(bet / own * (bet / own), own / bet));

    public static long GetInitTotalBet(long[] totalBetsList, TotalBetConfig.InitType initType)
    {
        if (totalBetsList.Length == 0)
        {
            return 0;
        }
        long coins = UserData.user.Coins;
        if (initType == TotalBetConfig.InitType.min)
        {
            return totalBetsList[0];
        }
        long middle = totalBetsList[Math.Min(MiddlePosition, totalBetsList.Length - 1)];
        if (initType == TotalBetConfig.InitType.middle && coins >= middle)
        {
            return middle;
        }
        float target = coins / SpinsToAfford;
        return totalBetsList.MinBy(bet => Math.Abs(target - bet));
    }

    /// <summary>Not for a bet that a machine has chosen on entering: the player's own waits for him in others.</summary>
    public static void SaveTotalBets() => Remember(ThemeSession.Instance.TotalBets);

    private static void Remember(long bet)
    {
        Settings.SetLong(GetKey(), bet);
        Settings.SetLong(PlayerKey, UserData.user.GetUserID());
    }
}
