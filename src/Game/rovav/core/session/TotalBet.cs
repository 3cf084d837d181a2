using System.Globalization;
using VELKModel;

namespace VELKRovav;

/// <summary>The bet that a player starts with: the one he chose last, or one by the server's rule.</summary>
public static class TotalBet
{
    private const int MiddlePosition = 6;

    /// <summary>An affordable bet is about this part of the player's coins.</summary>
    private const int SpinsToAfford = 20;

    public static string GetKey() => ServerHelper.GetServerName().ToUpperInvariant() + "_TotalBets";

    public static long GetSavedTotalBets(long[] totalBetsList)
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
        // Of older accounts only the device knows a bet.
        long last = TotalBetConfig.Instance.LastBet switch
        {
            0 when bet <= UserData.user.Coins => bet,
            { } told => told,
            null => 0,
        };
        return last > 0 && totalBetsList.Any(offered => offered <= UserData.user.Coins)
            ? GetOwnBet(totalBetsList, bet, last)
            : totalBetsList.Contains(bet) ? bet
            : GetInitTotalBet(totalBetsList, TotalBetConfig.Instance.initType);
    }

    /// <summary>The player's own bet, or what the machine has nearest to it in proportion.</summary>
    private static long GetOwnBet(long[] bets, long chosen, long last)
    {
        long coins = UserData.user.Coins;
        if (chosen == 0 || chosen > coins)
        {
            // It stays with him, so that a lucky spin doesn't bring a bet back that he couldn't pay.
            chosen = last <= coins ? last : coins / SpinsToAfford;
            Settings.SetLong(GetKey(), chosen);
        }
        // A bet that is missing here may have been chosen by another account, whose purse is larger.
        double own = bets.Contains(chosen) ? chosen : Math.Min(chosen, last);
        // Nobody likes to bet much more without knowing it, so a higher bet must be much nearer than a lower one.
        return bets.Where(bet => bet <= coins).MinBy(bet => Math.Max(bet / own * (bet / own), own / bet));
    }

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
    public static void SaveTotalBets() => Settings.SetLong(GetKey(), ThemeSession.Instance.TotalBets);

    /// <summary>Some levels take bets away. Who had chosen one of them gets the next lower one from then on.</summary>
    public static void MoveSavedTotalBets(long[] oldBets, long[] newBets)
    {
        long chosen = Settings.GetLong(GetKey());
        if (oldBets.Contains(chosen) && !newBets.Contains(chosen))
        {
            Settings.SetLong(GetKey(), newBets.LastOrDefault(bet => bet < chosen));
        }
    }
}
