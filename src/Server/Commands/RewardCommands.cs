using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames.Collection;

namespace Rovav.Server.Commands;

/// <summary>What the player gets for coming back, and for watching a video.</summary>
public static class RewardCommands
{
    public const int VideosADay = 10;

    /// <summary>The days of the check-in's cycle.</summary>
    public const int CycleLength = 7;

    private const int VideoCoins = 100_000;
    private const int DaysPerMilestone = 10;
    private const int MilestoneCount = 3;
    private const float ShopBonusDollars = .2f;
    private const float AnswerDollars = .5f;

    /// <summary>The number of days without a check-in after which the cycle starts anew.</summary>
    private const int LongestGap = 3;

    /// <summary>
    /// Pays one day of the check-in calendar, and on every tenth a second reward. The server goes by its own count, which
    /// <see cref="Calendar"/> tells the client.
    /// </summary>
    public static Reply CollectCheckIn(Call call)
    {
        var player = call.Player;
        var config = CardGifts.Section(call, "checkin_config");

        var today = player.Time.CalendarDay;
        var second = player.Milestone > 0 ? config["monthly_bonus"]![player.Milestone - 1]! : null;

        // Over midnight both are due, and the player gets the one that he has been shown.
        if (second is not null
            && (player.LastCheckIn >= today || call.Data.Long("coins") == CheckInCoins(player, second)))
        {
            player.Milestone = 0;
            return Give(call, second);
        }

        if (player.LastCheckIn >= today)
        {
            return Reply.Refusal(ReplyCode.Logical, "The check-in bonus was already collected today.");
        }

        var day = NextDay(player, today);
        player.LastCheckIn = today;
        player.CycleDays = day + 1;
        player.CheckIns++;
        if (player.CheckIns % DaysPerMilestone == 0)
        {
            player.Milestone = (player.CheckIns / DaysPerMilestone - 1) % MilestoneCount + 1;
        }

        var reply = Give(call, config["daily_bonus"]![day]!);
        if (player.Milestone > 0)
        {
            // The gift may have raised his VIP level, and with it what the second one pays.
            reply.Data!["milestone"] = Raise(player, config["monthly_bonus"]![player.Milestone - 1]!).DeepClone();
        }

        return reply;
    }

    /// <summary>The check-in's rewards as this player gets them, and which of them is next.</summary>
    public static JsonObject Calendar(Call call)
    {
        var (player, today) = (call.Player, call.Player.Time.CalendarDay);
        var calendar = CardGifts.Section(call, "checkin_config");
        foreach (var reward in calendar.SelectMany(list => list.Value!.AsArray()))
        {
            Raise(player, reward!);
        }

        calendar["next_day"] = NextDay(player, today) + 1;
        calendar["is_due"] = player.LastCheckIn < today ? 1 : 0;

        // A second reward that is still owed comes with the next day's.
        calendar["claimed_days"] = player.Milestone > 0
            ? player.Milestone * DaysPerMilestone - 1
            : player.CheckIns % (MilestoneCount * DaysPerMilestone);
        return calendar;
    }

    /// <summary>A little something in the shop, once a day.</summary>
    public static JsonObject ShopBonus(Player player) => new()
    {
        ["dollar"] = BonusDollars(player),
        ["available"] = player.LastShopBonus < player.Time.Today ? 1 : 0,
    };

    public static Reply CollectShopBonus(Call call)
    {
        var player = call.Player;
        if (player.LastShopBonus >= call.Today)
        {
            return Reply.Refusal(ReplyCode.Logical, "The bonus was already collected today.");
        }

        player.LastShopBonus = call.Today;
        var coins = (long)(BonusDollars(player) * Levels.OneDollar(player));
        player.Coins += coins;
        return Reply.Success(new JsonObject { ["coins"] = coins });
    }

    /// <summary>Videos that still pay today.</summary>
    public static int VideosLeft(Player player) =>
        player.LastVideo >= player.Time.Today ? VideosADay - player.Videos : VideosADay;

    public static long CoinsForVideo(Player player) =>
        (long)(VideoCoins * Levels.GiftShare(player)) * Levels.Inflation(player.Level);

    /// <summary>Lets a video begin. It pays when the client says that it was watched to the end.</summary>
    public static Reply WatchVideo(Call call)
    {
        if (VideosLeft(call.Player) <= 0)
        {
            return Reply.Refusal(ReplyCode.Logical, "There are no more videos today.");
        }

        call.Player.IsWatching = true;
        return Reply.Success(new JsonObject { ["pays_when_watched"] = 1 });
    }

    public static Reply CollectVideo(Call call)
    {
        var player = call.Player;
        if (!player.IsWatching)
        {
            return Reply.Refusal(ReplyCode.Logical, "No video has begun.");
        }

        player.IsWatching = false;
        player.Videos = VideosADay - VideosLeft(player) + 1;
        player.LastVideo = call.Today;
        var coins = CoinsForVideo(player);
        player.Coins += coins;
        return Reply.Success(new JsonObject { ["coins"] = coins });
    }

    /// <summary>Small letters are as good as capitals.</summary>
    public static Reply Redeem(Call call)
    {
        var codes = call.Options.RedeemCodes;
        var typed = call.Data.Text("code");
        var code = codes.Keys.FirstOrDefault(code => code.Equals(typed, StringComparison.OrdinalIgnoreCase));
        if (code is null || !call.Player.RedeemedCodes.Add(code))
        {
            return Reply.Refusal(ReplyCode.Logical, "The code is wrong, or was used before.");
        }

        var coins = codes[code];
        call.Player.Coins += coins;
        return Reply.Success(new JsonObject { ["coins"] = coins });
    }

    /// <summary>Thanks the player for his answer to a question, once.</summary>
    public static Reply CollectAnswer(Call call)
    {
        var player = call.Player;
        if (player.HasAnswered)
        {
            return Reply.Refusal(ReplyCode.Logical, "The question was answered before.");
        }

        player.HasAnswered = true;
        var coins = (long)(AnswerDollars * Levels.OneDollar(player));
        player.Coins += coins;
        return Reply.Success(new JsonObject { ["rewards"] = coins });
    }

    /// <summary>The day of the cycle, from 0, that the next check-in pays.</summary>
    private static int NextDay(Player player, DateOnly today) =>
        today.DayNumber - player.LastCheckIn.DayNumber <= LongestGap && player.CycleDays < CycleLength
            ? player.CycleDays
            : 0;

    private static JsonNode Raise(Player player, JsonNode reward)
    {
        reward["dollar"] = CheckInDollars(player, reward);
        return reward;
    }

    private static float CheckInDollars(Player player, JsonNode reward) =>
        ((float?)reward["dollar"] ?? 0) * Vip.CheckInFactor(player) * Levels.GiftShare(player);

    private static float BonusDollars(Player player) =>
        ShopBonusDollars * Vip.ShopBonusFactor(player) * Levels.GiftShare(player);

    private static long CheckInCoins(Player player, JsonNode reward) =>
        (long)(CheckInDollars(player, reward) * Levels.OneDollar(player));

    private static Reply Give(Call call, JsonNode reward)
    {
        var player = call.Player;
        var coins = CheckInCoins(player, reward);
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
            ["xp_boost_left_seconds"] = ProfileCommands.SecondsUntil(player.BoostEnds, call.BoosterTime),
            ["inflation_info"] = Levels.InflationInfo(player),
        };
        CardGifts.Deliver(call, reward, "check-in", data);
        return Reply.Success(data);
    }
}
