using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>A pack of the bingo shop: coins, balls and one booster.</summary>
/// <param name="Extra">Percent more coins than its price is worth. Quarters are exact in single precision.</param>
public sealed record Booster(string Type, int ItemId, int Dollars, int Extra, int Balls)
{
    public const string Confirmation = "bingo_confirm_purchase";

    /// <summary>The client knows them by this order.</summary>
    public static readonly IReadOnlyList<Booster> All =
    [
        new("bingo_power_ball", 300, 5, 25, 15) { PowerBalls = 5 },
        new("bingo_power_chest", 301, 3, 25, 10) { ChestMinutes = 30 },
        new("bingo_x2_ball", 302, 10, 50, 30) { SecondBallMinutes = 30 },
    ];

    public int PowerBalls { get; init; }

    public int ChestMinutes { get; init; }

    public int SecondBallMinutes { get; init; }

    public Shop.Product Product => new(Type, Sku, ItemId, Dollars, 10 * Dollars, Extra / 100f)
    {
        Confirmation = Confirmation,
        // The client shows the same amount and works it out in the same steps, in single precision.
        Coins = player => (long)((1 + Extra / 100f) * Dollars * Levels.OneDollar(player)),
    };

    private string Sku => $"bingo_{Dollars - 1}.99";

    public JsonNode Describe() => new JsonObject
    {
        ["sku_id"] = Sku,
        ["item_id"] = ItemId,
        ["sale_type"] = Type,
        ["dollar"] = Dollars,
        ["extra"] = Extra,
        ["bingo_balls"] = Balls,
        ["power_balls"] = PowerBalls,
        ["minutes"] = ChestMinutes + SecondBallMinutes,
    };

    /// <summary>Bought time is added to what is left.</summary>
    public void Deliver(BingoState state, DateTimeOffset now)
    {
        state.Balls += Balls;
        state.PowerBalls += PowerBalls;
        state.PowerChestsEnd = Extend(state.PowerChestsEnd, ChestMinutes);
        state.SecondBallsEnd = Extend(state.SecondBallsEnd, SecondBallMinutes);

        DateTimeOffset Extend(DateTimeOffset end, int minutes) => (end > now ? end : now).AddMinutes(minutes);
    }
}
