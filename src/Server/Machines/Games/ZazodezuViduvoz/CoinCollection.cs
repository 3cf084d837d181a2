namespace Rovav.Server.Machines.Games.ZazodezuViduvoz;

/// <summary>
/// What paid spins have set aside. Each adds a share of its own bet, so timing one's bets gains nothing.
/// </summary>
public sealed record CoinCollection
{
    public long Coins { get; init; }

    /// <summary>The spins that have added to it.</summary>
    public int Times { get; init; }

    /// <summary>Tells the client, whose own count may have drifted.</summary>
    public void Write(JsonObject reply) =>
        reply["coin_collection"] = new JsonObject { ["coins"] = Coins, ["times"] = Times };
}
