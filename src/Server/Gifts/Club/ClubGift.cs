using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.Club;

/// <summary>The gifts that members of the VIP club find in their inbox, each day and each week.</summary>
public sealed class ClubGift : SideGame
{
    private const int DaysPerWeek = 7;

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
    [
        ("viplevel", (call, value) => call.Player.VipLevel = SettingText.Number(value, 0, Vip.HighestLevel)),
        ("vippoints", (call, value) =>
            call.Player.VipPoints = SettingText.Number(value, 0, Vip.PointsFor(call.Player.VipLevel) - 1)),
    ];

    /// <summary>The coins of the daily gift by tier, at the player's level.</summary>
    public override void Configure(Call call, JsonObject configuration)
    {
        var club = configuration["vip_config"]!;
        club["vip_daily_gift"] = new JsonArray([.. club["vip_daily_gift"]!.AsArray()
            .Select(coins => (JsonNode)((long)coins! * Levels.Inflation(call.Player.Level)))]);
    }

    /// <summary>Those of days on which he didn't play aren't made up for.</summary>
    public override void Deliver(Call call)
    {
        var (player, state) = (call.Player, call.Player.StateOf<ClubState>());
        if (player.VipLevel == 0 || state.LastVipGift >= call.Today)
        {
            return;
        }

        state.LastVipGift = call.Today;
        var daily = Vip.Benefit(player, "vip_daily_gift", 0L) * Levels.Inflation(player.Level);
        player.Send("DAILY VIP GIFT", daily, InboxMessage.VipGift);
        if (state.LastWeeklyVipGift.AddDays(DaysPerWeek) <= player.Time.CalendarDay)
        {
            state.LastWeeklyVipGift = player.Time.CalendarDay;
            var coins = (long)(Vip.Benefit(player, "weekly_gift", 0m) * Levels.OneDollar(player));
            player.Send("WEEKLY VIP GIFT", coins, InboxMessage.VipGift);
        }
    }
}
