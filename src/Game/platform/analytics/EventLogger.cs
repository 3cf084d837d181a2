/*
 * Callers report purchases, spin counts and levels; the code picks out the milestones and passes
 * them to PlatformHelper, AdjustSDK and FaceBook. EventList, shared by purchases and milestones,
 * remembers the names already logged, and both LogPurchaseEvent and LogOnce stop at a name they
 * find there. It lives in memory only, so a new run starts empty.
 */
using System.Globalization;
using VELKCom;
using VELKModel;

/// <summary>Tells the analytics services about milestones, each once per run.</summary>
public static class EventLogger
{
    private static readonly int[] SpinTimes = [500, 1500, 3000, 5000, 10000];
    private static readonly int[] LevelUps = [5, 10, 20, 30, 40];
    private static readonly HashSet<string> EventList = [];

    private static string UserId => UserData.user.GetUserID().ToString(CultureInfo.InvariantCulture);

    /// <param name="price">In dollars.</param>
    public static void LogPurchaseEvent(string orderId, double price)
    {
        // The prefix keeps an order id from clashing with a milestone's name; a second report of
        // the same order ends here.
        if (!EventList.Add("user.purchase." + orderId))
        {
            return;
        }
        var device = PlatformHelper.GetPlatformHelper();
        string twoDecimals = price.ToString("0.00", CultureInfo.InvariantCulture);
        // 4.99 is small, 5 and 19.99 are middle, 20 is big.
        string size = price switch
        {
            < 5 => "purchase_small",
            < 20 => "purchase_middle",
            _ => "purchase_big",
        };
        device.SetUserEvent(size, twoDecimals);
        // A price of 5 gives purchase_5 here, while twoDecimals holds 5.00.
        device.SetUserEvent("purchase_" + ToText(Math.Round(price, 2)), ToText(price));
        device.SetPurchaseEvent(orderId, twoDecimals);
        AdjustSDK.PurchaseEvent(price, orderId);
        FaceBook.LogEvent("purchase_now", price);
        FaceBook.LogPurchasedEvent(price);
    }

    public static void LogSpinEvent(long spinTimes)
    {
        // Only exact counts match: 500 logs spin_500, 501 nothing.
        if (SpinTimes.Contains((int)spinTimes))
        {
            LogOnce(EventParam.SPIN + spinTimes);
        }
    }

    public static void LogLevelupEvent(int level)
    {
        if (LevelUps.Contains(level))
        {
            AdjustSDK.UserLevEvent(level);
            if (LogOnce(EventParam.USER_LEV + level))
            {
                FaceBook.LogAchievedLevelEvent(UserData.user.Level.ToString(CultureInfo.InvariantCulture));
            }
        }
    }

    internal static void Forget() => EventList.Clear();

    private static bool LogOnce(string name)
    {
        if (!EventList.Add(name))
        {
            return false;
        }
        PlatformHelper.GetPlatformHelper().SetUserEvent(UserId, name);
        FaceBook.LogEvent(name);
        return true;
    }

    private static string ToText(double price) => price.ToString(CultureInfo.InvariantCulture);
}
