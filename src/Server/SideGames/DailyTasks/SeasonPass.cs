using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using static Rovav.Server.SideGames.DailyTasks.PassReward;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>The two tracks that the season's stars climb.</summary>
public static class SeasonPass
{
    /// <summary>The last threshold. The client has the same number built in for its second bonus.</summary>
    public const int AllStars = 2000;

    /// <summary>What half of the season's stars bring.</summary>
    public static readonly PassReward HalfBonus = new(Dollars, 4);

    /// <summary>What all of them bring.</summary>
    public static readonly PassReward FullBonus = new(Wheel, 3);

    private static readonly (int Stars, PassReward Free, PassReward Paid)[] Track =
    [
        (50, new(Dollars, 1), new(Dollars, 3)),
        (150, new(VipPoints, 20), new(VipPoints, 100)),
        (300, new(Pack, 2), new(Wheel, 2)),
        (450, new(Boost, 1), new(WildCard, 1)),
        (600, new(Dollars, 1), new(Boost, 6)),
        (800, new(Wheel, 1), new(Pack, 4)),
        (1000, new(Pack, 3) { IsTop = true }, new(Dollars, 8)),
        (1200, new(Boost, 2), new(Wheel, 3)),
        (1400, new(Dollars, 2), new(VipPoints, 200)),
        (1600, new(VipPoints, 40), new(Pack, 5)),
        (1800, new(Pack, 4), new(WildCard, 1)),
        (AllStars, new(WildCard, 1), new(Dollars, 25)),
    ];

    /// <summary>Its confirmation brings the pass alone: the client has no step for coins, points or a stamp.</summary>
    public static Shop.Product Product { get; } = new("spin_pass", "pass_9.99", 500, 10, VipPoints: 0, Extra: 0)
    {
        Confirmation = "mission_confirm_purchase",
        Coins = _ => 0,
        GivesStamp = false,
    };

    public static JsonObject Describe(Call call, DailyTaskState state) => new()
    {
        ["is_paid"] = state.Passes > 0 ? 1 : 0,
        ["free_rewards"] = Describe(call, state, isFree: true),
        ["paid_rewards"] = Describe(call, state, isFree: false),
        ["sale_item"] = new JsonObject
        {
            ["sku_id"] = Product.Sku,
            ["item_id"] = Product.ItemId,
            ["dollar"] = Product.Dollars,
            ["sale_type"] = Product.Type,
            ["extra"] = Product.Extra,
            ["vip_points"] = Product.VipPoints,
        },
    };

    public static Reply Collect(Call call, DailyTaskState state)
    {
        var (stars, side) = (call.Data.Int("stars"), call.Data.Int("is_free", -1));
        var index = Array.FindIndex(Track, step => step.Stars == stars);
        var isFree = side == 1;
        if (index < 0 || side is not (0 or 1) || !state.IsRewardDue(stars, isFree))
        {
            return Reply.Refusal(ReplyCode.Logical, "This reward isn't due.");
        }

        state.Taken(isFree).Add(stars);
        return Reply.Success((isFree ? Track[index].Free : Track[index].Paid).For(call).Give(call));
    }

    /// <summary>
    /// Sends coins for what the season's stars have earned and the player hasn't collected. Nothing else could wait for him
    /// in the inbox, and a boost would run while he is away.
    /// </summary>
    public static void SendDue(Call call, DailyTaskState state)
    {
        const string news = "THE STAR SEASON IS OVER";
        (string Type, PassReward Reward)[] bonuses = [("half", HalfBonus), ("full", FullBonus)];
        PassReward[] due =
        [
            .. Track.Where(step => state.IsRewardDue(step.Stars, isFree: true)).Select(step => step.Free),
            .. Track.Where(step => state.IsRewardDue(step.Stars, isFree: false)).Select(step => step.Paid),
            .. bonuses.Where(bonus => state.IsBonusDue(bonus.Type)).Select(bonus => bonus.Reward),
        ];
        if (due.Length > 0)
        {
            var coins = (long)(due.Sum(reward => reward.Worth) * Levels.OneDollar(call.Player));
            var title = due.Length == 1 ? "A REWARD" : $"{due.Length} REWARDS";
            call.Player.Send($"{title} OF YOUR STAR SEASON", coins, news: news);
        }
        else if (state.Stars > 0)
        {
            call.Player.News.Add(new(news, "A new one has begun"));
        }
    }

    private static JsonArray Describe(Call call, DailyTaskState state, bool isFree) => [.. Track.Select(step =>
    {
        var reward = (isFree ? step.Free : step.Paid).For(call);
        var taken = state.Taken(isFree).Contains(step.Stars) ? 1 : 0;
        return new JsonArray(step.Stars, reward.Type, reward.Amount, taken, reward.Describe(call));
    })];
}
