/*
 * Keeps the player's place in the check-in calendar, in one shared instance whose counts are also
 * stored in Settings. A server reply goes through UpdateDailyLoginBonusData, which fills the
 * properties from the reply or, for members it lacks, from the stored counts. The stored day count
 * changes by SetCheckinDays, the stored month count by SetMonthlyDays, and the date of the last
 * opening decides both whether the popup may show and whether the cycle has been broken.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKFunction.Lobby.DailyLoginBonus;

/// <summary>The calendar of check-in rewards: a cycle of seven days and a count of thirty.</summary>
public sealed class DailyLoginBonusData
{
    private const int CycleDays = 7;
    private const int MonthDays = 30;

    /// <summary>After so many days without a claim the cycle begins again.</summary>
    private const int BreakDays = 4;

    private const string CheckinDaysKey = "DailyLoginBonus_Checkin_Days";
    private const string MonthlyDaysKey = "DailyLoginBonus_Monthly_Days";
    private const string LastOpenKey = "DailyLoginBonus_Last_Open_Time";
    private const string Never = "0";
    private const string DateFormat = "yyyy-MM-dd";

    private static readonly DailyLoginBonusData _instance = new();

    public IReadOnlyList<BonusItem> daily_bonus_list { get; private set; } = [];

    /// <summary>For the 10th, the 20th and the 30th claimed day.</summary>
    public IReadOnlyList<BonusItem> monthly_bonus_list { get; private set; } = [];

    /// <summary>The day of the cycle that the next claim is for, from 1.</summary>
    public int checkin_days { get; private set; }

    public int monthly_days { get; private set; }

    public static string Today => UserData.user.Today.ToString(DateFormat, CultureInfo.InvariantCulture);

    public static DailyLoginBonusData GetInstance() => _instance;

    public void UpdateDailyLoginBonusData(JsonNode? data)
    {
        if (data is null)
        {
            return;
        }
        // A server that counts for itself says what it will pay; with any other one this device's own count holds.
        checkin_days = JsonUtil.Contains(data, "next_day") ? JsonUtil.GetInt(data, "next_day") : GetCheckinDays() + 1;
        // GetMonthlyDays is evaluated even if the reply has claimed_days, so a stored count of 30
        // is set back to 0 either way. GetCheckinDays above runs only when next_day is missing.
        monthly_days = JsonUtil.GetInt(data, "claimed_days", GetMonthlyDays());
        // A reply without is_due gives -1, which enters neither branch and leaves the stored date
        // as it is.
        int isDue = JsonUtil.GetInt(data, "is_due", -1);
        if (isDue == 0)
        {
            SetLastOpen();
        }
        else if (isDue == 1 && Settings.GetInt(CheckinDaysKey) > 0 && !IsAllowPopup())
        {
            // The server still owes today's reward though today is stored as opened, so the date
            // is cleared and IsAllowPopup turns true again.
            Settings.SetString(LastOpenKey, Never);
        }
        // A missing key keeps the former list, while a key that is there but can't be parsed gives
        // an empty one.
        daily_bonus_list = ReadList(data, "daily_bonus") ?? daily_bonus_list;
        monthly_bonus_list = ReadList(data, "monthly_bonus") ?? monthly_bonus_list;
    }

    public bool IsAllowPopup() => GetLastOpen() != Today;

    public int GetCheckinDays()
    {
        // Reading the count can also reset it. A stored 7 becomes 0, so the next claim is for day
        // 1; a stored 3 stays 3 after three days' absence but becomes 0 after four.
        if (Settings.GetInt(CheckinDaysKey) >= CycleDays || DaysSinceLastOpen() >= BreakDays)
        {
            Settings.SetInt(CheckinDaysKey, 0);
        }
        return Settings.GetInt(CheckinDaysKey);
    }

    public int GetMonthlyDays()
    {
        if (Settings.GetInt(MonthlyDaysKey) >= MonthDays)
        {
            Settings.SetInt(MonthlyDaysKey, 0);
        }
        return Settings.GetInt(MonthlyDaysKey);
    }

    /// <summary>
    /// Stores the day the claim was for; checkin_days itself moves on only with the next update.
    /// </summary>
    public void SetCheckinDays() => Settings.SetInt(CheckinDaysKey, checkin_days);

    public void SetMonthlyDays(int days)
    {
        monthly_days = days;
        Settings.SetInt(MonthlyDaysKey, days);
    }

    public string GetLastOpen()
    {
        string date = Settings.GetString(LastOpenKey, Never)!;
        LumexDebug.Log("上次打开每日登录奖励日期：" + date);
        return date;
    }

    public void SetLastOpen() => Settings.SetString(LastOpenKey, Today);

    private int DaysSinceLastOpen()
    {
        if (!DateTime.TryParseExact(GetLastOpen(), DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None,
            out var last))
        {
            // The value "0" isn't a date, so a player without a stored opening counts as zero days
            // away and keeps his cycle.
            return 0;
        }
        int days = (UserData.user.Today - last).Days;
        LumexDebug.Log("时间差： " + days);
        return days;
    }

    private static List<BonusItem>? ReadList(JsonNode data, string key) => JsonUtil.Contains(data, key)
        ? JsonUtil.ParseList(data[key], (_, item) => new BonusItem(item!)) ?? []
        : null;
}
