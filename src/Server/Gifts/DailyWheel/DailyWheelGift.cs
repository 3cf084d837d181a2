using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Machines;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.DailyWheel;

/// <summary>
/// The lobby's wheels of sixteen wedges: one turns for free each day, the turns of the other are bought.
/// </summary>
public sealed class DailyWheelGift : SideGame
{
    private const int PaidMultiplier = 10;

    /// <summary>Other offers wait for him each day, so a paid turn is offered only once a week.</summary>
    private const int DaysBetweenOffers = 7;

    /// <summary>What the wedges are worth, in dollars.</summary>
    private static readonly float[] Wedges =
        [2, .2f, .5f, .3f, 1, .2f, .6f, .4f, 4, .2f, .5f, .3f, 1, .4f, .6f, 10];

    /// <summary>How often each comes, against the others.</summary>
    private static readonly int[] Weights = [4, 12, 8, 10, 6, 12, 8, 10, 2, 12, 8, 10, 6, 10, 8, 1];

    private static readonly WeightedTable<int> Draws =
        new(Weights.Select((weight, wedge) => KeyValuePair.Create(wedge, weight)));

    public override IEnumerable<(string Name, Command Command)> Commands =>
    [
        ("daily_wheel_spin", new(Spin, Changes: true)),
        ("paid_wheel_spin", new(SpinPaid, Changes: true)),
    ];

    public override IEnumerable<Shop.Product> Goods => Shop.Shelf("bonus_wheel").Select(item =>
        Shop.Read("wheel", item!) with { Coins = _ => 0, HandOver = player => Of(player).PaidWheels++ });

    public override void Configure(Call call, JsonObject configuration)
    {
        var player = call.Player;
        configuration["daily_wheel_config"] = Values(player, Levels.GiftShare(player));
        configuration["paid_daily_wheel_config"] = Values(player, PaidMultiplier);
        configuration["paid_wheel_multiplier"] = (int)(PaidMultiplier / Levels.GiftShare(player));
        configuration["paid_wheel_strategy"] = AgeOf(call) is > 0 and var age && age % DaysBetweenOffers == 0 ? 1 : 0;
    }

    public override void Describe(Call call, JsonObject profile) => profile["daily_bonus"] = new JsonObject
    {
        ["free_times"] = IsDue(call) ? 1 : 0,
        ["paid_times"] = Of(call.Player).PaidWheels,
    };

    private static DailyWheelState Of(Player player) => player.StateOf<DailyWheelState>();

    /// <summary>How many days ago he came for the first time.</summary>
    private static int AgeOf(Call call) =>
        call.Today.DayNumber - DateOnly.FromDateTime(call.Player.Created.DateTime).DayNumber;

    private static bool IsDue(Call call) =>
        Of(call.Player).LastWheel < call.Today && (call.Options.HasFirstWheel || AgeOf(call) > 0);

    private static Reply Spin(Call call)
    {
        if (!IsDue(call))
        {
            return Reply.Refusal(ReplyCode.Logical, "The wheel was already turned today.");
        }

        Of(call.Player).LastWheel = call.Today;
        return Turn(call, Levels.GiftShare(call.Player));
    }

    private static Reply SpinPaid(Call call)
    {
        if (Of(call.Player).PaidWheels < 1)
        {
            return Reply.Refusal(ReplyCode.Logical, "No turn of the wheel was bought.");
        }

        Of(call.Player).PaidWheels--;
        return Turn(call, PaidMultiplier);
    }

    private static Reply Turn(Call call, float multiplier)
    {
        var wedge = Draws.Draw(call.Random);

        // The client shows the plain values first and then what the player's tier makes of them.
        var coins = (long)(ValueOf(call.Player, wedge, multiplier) * (1 + Vip.BonusShare(call.Player)));
        call.Player.Coins += coins;
        return Reply.Success(new JsonObject
        {
            ["position"] = PositionOf(wedge),
            ["wheel_return_coins"] = coins,
        });
    }

    /// <summary>Positions count from 1, and two pairs of them are swapped.</summary>
    private static int PositionOf(int wedge) => wedge switch
    {
        0 => 16,
        8 => 15,
        14 => 9,
        15 => 1,
        _ => wedge + 1,
    };

    private static long ValueOf(Player player, int wedge, float multiplier) =>
        (long)(Levels.OneDollar(player) * (double)Wedges[wedge] * multiplier) / 1000 * 1000;

    private static JsonArray Values(Player player, float multiplier) =>
        new([.. Enumerable.Range(0, Wedges.Length).Select(wedge => (JsonNode)ValueOf(player, wedge, multiplier))]);
}
