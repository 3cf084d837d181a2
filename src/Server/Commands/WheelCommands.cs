using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Machines;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>
/// The lobby's wheels of sixteen wedges: one turns for free each day, the turns of the other are bought.
/// </summary>
public static class WheelCommands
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

    public static JsonObject TurnsOf(Player player) => new()
    {
        ["free_times"] = player.LastWheel < player.Time.Today ? 1 : 0,
        ["paid_times"] = player.PaidWheels,
    };

    /// <summary>Adds the wheels to the start-up configuration.</summary>
    public static void Describe(Player player, JsonObject configuration)
    {
        configuration["daily_wheel_config"] = Values(player, Levels.GiftShare(player));
        configuration["paid_daily_wheel_config"] = Values(player, PaidMultiplier);
        configuration["paid_wheel_multiplier"] = (int)(PaidMultiplier / Levels.GiftShare(player));

        var age = player.Time.Today.DayNumber - DateOnly.FromDateTime(player.Created.DateTime).DayNumber;
        configuration["paid_wheel_strategy"] = age > 0 && age % DaysBetweenOffers == 0 ? 1 : 0;
    }

    public static Reply Spin(Call call)
    {
        var today = call.Today;
        if (call.Player.LastWheel >= today)
        {
            return Reply.Refusal(ReplyCode.Logical, "The wheel was already turned today.");
        }

        call.Player.LastWheel = today;
        return Turn(call, Levels.GiftShare(call.Player));
    }

    public static Reply SpinPaid(Call call)
    {
        if (call.Player.PaidWheels < 1)
        {
            return Reply.Refusal(ReplyCode.Logical, "No turn of the wheel was bought.");
        }

        call.Player.PaidWheels--;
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
