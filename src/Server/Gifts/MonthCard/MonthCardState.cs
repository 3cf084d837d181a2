/*
 * Keeps the card's unpaid days and the day of its last collection.
 */
using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.MonthCard;

public sealed class MonthCardState : IPlayerState
{
    public static string Key => "monthcard";

    public int DaysLeft { get; set; }

    public DateOnly LastCollect { get; set; }
}
