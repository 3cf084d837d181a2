using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames.Cards;

namespace Rovav.Server.Commands;

/// <summary>What the player gets for coming back, and for watching a video.</summary>
public static class RewardCommands
{
    public const int VideosADay = 10;

    private const int CycleLength = 7;
    private const float ShopBonusDollars = .5f;
    private const float AnswerDollars = .5f;

    /// <summary>The number of days without a check-in after which the cycle starts anew.</summary>
    private const int LongestGap = 3;

    /// <summary>
    /// Pays one day of the check-in calendar, and on every tenth a second reward. The client asks for what its own
    /// calendar shows; the server goes by its own count.
    /// </summary>
    public static Reply CollectCheckIn(Call call)
    {
        var player = call.Player;
        var config = CardGifts.Section(call, "checkin_config");

        var today = Today(call.Now);
        if (player.LastCheckIn < today)
        {
            var isContinued = today.DayNumber - player.LastCheckIn.DayNumber <= LongestGap;
            var day = isContinued && player.CycleDays < CycleLength ? player.CycleDays : 0;
            player.LastCheckIn = today;
            player.CycleDays = day + 1;
            player.CheckIns++;
            if (player.CheckIns % 10 == 0)
            {
                player.Milestone = (player.CheckIns / 10 - 1) % 3 + 1;
            }

            return Give(call, config["daily_bonus"]![day]!);
        }

        if (player.Milestone == 0)
        {
            return Reply.Refusal(ReplyCode.Logical, "The check-in bonus was already collected today.");
        }

        var reward = config["monthly_bonus"]![player.Milestone - 1]!;
        player.Milestone = 0;
        return Give(call, reward);
    }

    /// <summary>
    /// Raises the coins of the calendar in the start-up configuration by what the player's VIP level adds.
    /// </summary>
    public static void DescribeCheckIn(Player player, JsonObject configuration)
    {
        foreach (var reward in configuration["checkin_config"]!.AsObject().SelectMany(list => list.Value!.AsArray()))
        {
            reward!["dollar"] = CheckInDollars(player, reward);
        }
    }

    /// <summary>A little something in the shop, once a day.</summary>
    public static JsonObject ShopBonus(Player player, DateTimeOffset now) => new()
    {
        ["dollar"] = ShopBonusDollars * Vip.ShopBonusFactor(player),
        ["available"] = player.LastShopBonus < Today(now) ? 1 : 0,
    };

    public static Reply CollectShopBonus(Call call)
    {
        var player = call.Player;
        if (player.LastShopBonus >= Today(call.Now))
        {
            return Reply.Refusal(ReplyCode.Logical, "The bonus was already collected today.");
        }

        player.LastShopBonus = Today(call.Now);
        var coins = (long)(ShopBonusDollars * Vip.ShopBonusFactor(player) * Levels.OneDollar(player));
        player.Coins += coins;
        return Reply.Success(new JsonObject { ["coins"] = coins });
    }

    /// <summary>Videos that still pay today.</summary>
    public static int VideosLeft(Player player, DateTimeOffset now) =>
        player.LastVideo == Today(now) ? VideosADay - player.Videos : VideosADay;

    public static Reply WatchVideo(Call call)
    {
        var left = VideosLeft(call.Player, call.Now);
        if (left <= 0)
        {
            return Reply.Refusal(ReplyCode.Logical, "There are no more videos today.");
        }

        call.Player.LastVideo = Today(call.Now);
        call.Player.Videos = VideosADay - left + 1;
        call.Player.Coins += (long)Configuration.Section("game_config")["ad_reward"]!;
        return Reply.Success();
    }

    public static Reply Redeem(Call call)
    {
        var code = call.Data.Text("code") ?? "";
        if (!call.Options.RedeemCodes.TryGetValue(code, out var coins) || !call.Player.RedeemedCodes.Add(code))
        {
            return Reply.Refusal(ReplyCode.Logical, "The code is wrong, or was used before.");
        }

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

    /// <summary>The client's day is a local one, and this server runs beside it.</summary>
    public static DateOnly Today(DateTimeOffset now) => DateOnly.FromDateTime(now.LocalDateTime);

    private static float CheckInDollars(Player player, JsonNode reward) =>
        ((float?)reward["dollar"] ?? 0) * Vip.CheckInFactor(player);

    private static Reply Give(Call call, JsonNode reward)
    {
        var player = call.Player;
        var coins = (long)(CheckInDollars(player, reward) * Levels.OneDollar(player));
        player.Coins += coins;
        Vip.Gain(player, (int?)reward["vip_points"] ?? 0);
        if ((double?)reward["xp_boost"] is { } hours)
        {
            Levels.Boost(player, hours, call.Now);
        }

        var data = new JsonObject
        {
            ["coins"] = coins,
            ["vip_level"] = player.VipLevel,
            ["xp_boost_left_seconds"] = ProfileCommands.SecondsUntil(player.BoostEnds, call.Now),
            ["inflation_info"] = Levels.InflationInfo(player),
        };
        CardGifts.Deliver(call, reward, "check-in", data);
        return Reply.Success(data);
    }
}
