using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>The store's side of the paid wheel and the paid slot.</summary>
public static class PaidSpin
{
    /// <summary>It has no coins of its own: its confirmation draws them.</summary>
    public static Shop.Product Product(string type, string sku, int itemId, string confirmation) =>
        new(type, sku, itemId, Dollars: 5, VipPoints: 50, Extra: 0)
        {
            Confirmation = confirmation,
            Coins = _ => 0,
            GivesStamp = false,
        };
}
