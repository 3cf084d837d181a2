using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames;
using Rovav.Server.SideGames.Collection;

namespace Rovav.Server.Gifts.CheckIn;

/// <summary>
/// Pays one day of a calendar for each day on which the player comes, and on every tenth a second reward. The server
/// goes by its own count, which the calendar tells the client.
/// </summary>
public sealed class CheckInGift : SideGame
{
    private const int CycleLength = 7;
    private const int DaysPerMilestone = 10;
    private const int MilestoneCount = 3;

    /// <summary>The number of days without a check-in after which the cycle starts anew.</summary>
    private const int LongestGap = 3;

    private const int MostDays = 999;

    public override IEnumerable<(string Name, Command Command)> Commands =>
        [("collect_checkin_bonus", new(Collect, Changes: true))];

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
        [("checkins", (call, value) => SetDays(call, SettingText.Number(value, 0, MostDays)))];

    /// <summary>The rewards as this player gets them, and which of them is next.</summary>
    public override void Configure(Call call, JsonObject configuration)
    {
        var (state, today) = Of(call);
        var calendar = Calendar(call);
        foreach (var reward in calendar.SelectMany(list => list.Value!.AsArray()))
        {
            Raise(call.Player, reward!);
        }

        calendar["next_day"] = NextDay(state, today) + 1;
        calendar["is_due"] = state.LastCheckIn < today ? 1 : 0;

        // A second reward that is still owed comes with the next day's.
        calendar["claimed_days"] = state.Milestone > 0
            ? state.Milestone * DaysPerMilestone - 1
            : state.CheckIns % (MilestoneCount * DaysPerMilestone);
        configuration["checkin_config"] = calendar;
    }

    private static (CheckInState State, DateOnly Today) Of(Call call) =>
        (call.Player.StateOf<CheckInState>(), call.Player.Time.CalendarDay);

    private static JsonObject Calendar(Call call)
    {
        var calendar = (JsonObject)DataFile.Section("checkin_config").DeepClone();
        foreach (var (_, rewards) in calendar)
        {
            CardGifts.Promise(call, rewards!);
        }

        return calendar;
    }

    private static Reply Collect(Call call)
    {
        var player = call.Player;
        var (state, today) = Of(call);
        var config = Calendar(call);
        var second = state.Milestone > 0 ? config["monthly_bonus"]![state.Milestone - 1]! : null;

        // Over midnight both are due, and the player gets the one that he has been shown.
        if (second is not null && (state.LastCheckIn >= today || call.Data.Long("coins") == CoinsOf(player, second)))
        {
            state.Milestone = 0;
            return Give(call, second);
        }

        if (state.LastCheckIn >= today)
        {
            return Reply.Refusal(ReplyCode.Logical, "The check-in bonus was already collected today.");
        }

        var day = NextDay(state, today);
        state.LastCheckIn = today;
        state.CycleDays = day + 1;
        state.CheckIns++;
        if (state.CheckIns % DaysPerMilestone == 0)
        {
            state.Milestone = (state.CheckIns / DaysPerMilestone - 1) % MilestoneCount + 1;
        }

        var reply = Give(call, config["daily_bonus"]![day]!);
        if (state.Milestone > 0)
        {
            // The gift may have raised his VIP level, and with it what the second one pays.
            reply.Data!["milestone"] = Raise(player, config["monthly_bonus"]![state.Milestone - 1]!).DeepClone();
        }

        return reply;
    }

    /// <summary>The day of the cycle, from 0, that the next check-in pays.</summary>
    private static int NextDay(CheckInState state, DateOnly today) =>
        today.DayNumber - state.LastCheckIn.DayNumber <= LongestGap && state.CycleDays < CycleLength
            ? state.CycleDays
            : 0;

    private static JsonNode Raise(Player player, JsonNode reward)
    {
        reward["dollar"] = DollarsOf(player, reward);
        return reward;
    }

    private static float DollarsOf(Player player, JsonNode reward) =>
        ((float?)reward["dollar"] ?? 0) * (1 + Vip.Benefit(player, "checkin_bonus", 0f) / 100)
            * Levels.GiftShare(player);

    private static long CoinsOf(Player player, JsonNode reward) =>
        (long)(DollarsOf(player, reward) * Levels.OneDollar(player));

    private static Reply Give(Call call, JsonNode reward)
    {
        var player = call.Player;
        var coins = CoinsOf(player, reward);
        player.Coins += coins;
        Vip.Gain(player, (int?)reward["vip_points"] ?? 0);
        if ((double?)reward["xp_boost"] is { } hours)
        {
            Levels.Boost(player, hours);
        }

        var data = new JsonObject
        {
            ["coins"] = coins,
            ["vip_level"] = player.VipLevel,
            ["xp_boost_left_seconds"] = OwnTime.SecondsUntil(player.BoostEnds, call.BoosterTime),
            ["inflation_info"] = Levels.InflationInfo(player),
        };
        CardGifts.Deliver(call, reward, "check-in", data);
        return Reply.Success(data);
    }

    /// <summary>As if he had come on each of so many days up to yesterday.</summary>
    private static void SetDays(Call call, int days)
    {
        var (state, today) = Of(call);
        (state.CheckIns, state.CycleDays, state.Milestone) = (days, days % CycleLength, 0);
        state.LastCheckIn = today.AddDays(-1);
    }
}
