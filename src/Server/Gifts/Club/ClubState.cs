/*
 * Keeps the dates ClubGift.Deliver checks: the daily one against call.Today, the weekly one
 * against the player's CalendarDay.
 */
using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.Club;

public sealed class ClubState : IPlayerState
{
    public static string Key => "club";

    public DateOnly LastVipGift { get; set; }

    public DateOnly LastWeeklyVipGift { get; set; }
}
