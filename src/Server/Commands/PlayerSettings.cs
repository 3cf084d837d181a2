namespace Rovav.Server.Commands;

/// <summary>What a script may set of the player himself, whichever side games are switched on.</summary>
public static class PlayerSettings
{
    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        ("email", (call, value) => call.Player.Email = value),
        ("unconfirmed", AddOrder),
    ];

    /// <summary>An order that was verified, but whose confirmation never came.</summary>
    private static void AddOrder(Call call, string type) => ShopCommands.Accept(
        call,
        FormattableString.Invariant($"unconfirmed-{call.Player.Orders.Count}"),
        ShopCommands.Products.FirstOrDefault(product => product.Type == type)
            ?? throw new ArgumentException($"The store sells nothing of the type {type}."));
}
