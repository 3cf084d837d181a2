namespace Rovav.Server.SideGames.Collection;

/// <summary>What a wedge of the exchange wheel gives besides its coins. The numbers are its "card_type".</summary>
public enum ExchangePrize
{
    Coins = -1,
    Pack = 0,
    Wild = 1,
}
