/*
 * Keeps the day of the last collected bonus; the default date of a fresh state lies before today,
 * so a new player can collect.
 */
using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.ShopBonus;

public sealed class ShopBonusState : IPlayerState
{
    public static string Key => "shopbonus";

    public DateOnly LastShopBonus { get; set; }
}
