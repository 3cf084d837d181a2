/*
 * Builds the profile that the client shows and takes in small reports about the player. Profile
 * gathers the figures from the player, his level, VIP standing, inbox and orders, then lets the
 * side games add theirs; GetProfile puts the renewed configuration on top. The other commands
 * change the step count, bind an e-mail address for a reward, or write a coin mismatch to the log.
 */
using System.Text.RegularExpressions;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>The player's own data, and the small reports that change it.</summary>
public static partial class ProfileCommands
{
    /// <summary>
    /// In seconds: 24 × 60 × 60.
    /// </summary>
    private const int OneDay = 86_400;
    private const int LongestEmail = 254;
    private const int EmailDollars = 2;

    public static Reply GetProfile(Call call)
    {
        var profile = Profile(call);
        profile["renewed_config"] = Configuration.Renewed(call);
        return Reply.Success(profile);
    }

    /// <summary>
    /// Built without the renewed configuration, which only GetProfile adds. The count of payments
    /// covers all orders, while the unconfirmed ones are just those not yet credited, in the form
    /// that ShopCommands.Describe gives them.
    /// </summary>
    public static JsonObject Profile(Call call)
    {
        var (player, now) = (call.Player, call.Now);
        var profile = new JsonObject
        {
            ["personal_info"] = new JsonObject
            {
                ["user_id"] = player.Id,
                ["user_steps"] = player.Steps,
                ["coins"] = player.Coins,
                ["level"] = player.Level,
                ["exp"] = player.Experience,
                ["next_level_up_exp"] = Levels.ExperienceFor(player.Level),
                ["next_level_up_coins"] = Levels.NextReward(player),
                ["lev_inflation"] = Levels.Inflation(player.Level),
                ["create_seconds"] = (long)(now - player.Created).TotalSeconds,
                ["paymentcount"] = player.Orders.Count,
                ["server_time"] = now.ToString("yyyy-MM-dd HH:mm:ss"),
                ["is_test"] = player.IsTester ? 1 : 0,
                ["spintimes"] = player.Spins,
                ["multiplier"] = 1,
                ["xp_boost_left_seconds"] = OwnTime.SecondsUntil(player.BoostEnds, player.Time.BoosterTime),
                ["inboxcount"] = InboxCommands.MessagesOf(call).Count,
                ["vip_level"] = player.VipLevel,
                ["vip_points"] = player.VipPoints,
                ["viplevelup_points"] = Vip.PointsFor(player.VipLevel),
                ["email"] = player.Email ?? "",
                ["unconfirmed_orders"] = new JsonArray(
                    [.. player.Orders.Where(order => !order.IsCredited).Select(ShopCommands.Describe)]),
                ["inflation_info"] = Levels.InflationInfo(player),
                ["fravo_bonus_info"] = BonusLadder(),
                ["level_up_bombs"] = new JsonObject(),
            },
            ["timing_bonus"] = new JsonObject
            {
                ["coins"] = 0,
                ["timing"] = OneDay,
                ["index"] = 0,
                ["advertisement_left"] = 0,
            },
        };
        // Comes last because the side games write into the finished object: what they set replaces
        // the values above, such as those of the timed bonuses.
        call.Options.SideGames.Describe(call, profile);
        return profile;
    }

    /// <summary>The timed bonuses while their game is switched off: the timers never run out.</summary>
    private static JsonObject BonusLadder() => new()
    {
        ["id"] = 1,
        ["gold_count"] = 0,
        ["wheel_count"] = 0,
        ["silver_left_seconds"] = OneDay,
        ["gold_left_seconds"] = OneDay,
        ["left_wheels"] = new JsonArray(),
    };

    /// <summary>Every start reports the first step before the client knows better, so only a rise counts.</summary>
    public static Reply NewUserSteps(Call call)
    {
        // With step 5 stored, a report of 1 leaves 5, and one of 6 makes it 6.
        call.Player.Steps = Math.Max(call.Player.Steps, call.Data.Int("current_step"));
        return Reply.Success();
    }

    /// <summary>
    /// Two dollars' worth of coins at the player's present rate, so the amount follows what
    /// Levels.OneDollar gives for him.
    /// </summary>
    public static long EmailCoins(Player player) => EmailDollars * Levels.OneDollar(player);

    /// <summary>
    /// The first address of an account is rewarded. No mail is sent, so only its form can be checked.
    /// </summary>
    public static Reply BindEmail(Call call)
    {
        var player = call.Player;
        // A missing address fails the length pattern as null. Trimming comes first, so outer
        // spaces neither count towards the length nor get stored, and no line break is left at the
        // end, which the $ of the form would let pass.
        if (call.Data.Text("email")?.Trim() is not { Length: <= LongestEmail } email || !EmailForm().IsMatch(email))
        {
            return Reply.Refusal(ReplyCode.Logical, "This is not an e-mail address.");
        }

        // Must be worked out before the address is stored, or it would always be 0. A later change
        // of address succeeds with rewards of 0, and as the form admits no empty address, binding
        // can't reopen the reward.
        var rewards = string.IsNullOrEmpty(player.Email) ? EmailCoins(player) : 0;
        player.Email = email;
        player.Coins += rewards;
        return Reply.Success(new JsonObject { ["rewards"] = rewards });
    }

    /// <summary>The client shows other coins than it should: a mistake in the books, here or there.</summary>
    public static Reply ReportCoins(Call call)
    {
        string[] members = ["backend_coins", "user_coins", "labal_coins", "total_wins"];
        // Only the amounts that the client sent are listed, so that a missing one isn't logged as
        // if it were a real figure. Nothing is corrected: the player's coins stay as the server
        // has them.
        var amounts = members.Where(name => call.Data.Member(name) is not null)
            .Select(name => $"{name} {call.Data.Long(name)}");
        call.Log($"player {call.Player.Id} reports wrong coins: {string.Join(", ", amounts)}");
        return Reply.Success();
    }

    [GeneratedRegex(@"^[^@\s\p{C}]+@[\w-]+(\.[\w-]+)+$")]
    private static partial Regex EmailForm();
}
