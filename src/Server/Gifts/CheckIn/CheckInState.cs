using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.CheckIn;

public sealed class CheckInState : IPlayerState
{
    public static string Key => "checkin";

    public DateOnly LastCheckIn { get; set; }

    /// <summary>Check-ins so far: each tenth one brings a second reward.</summary>
    public int CheckIns { get; set; }

    /// <summary>Days checked in within the running cycle of seven.</summary>
    public int CycleDays { get; set; }

    /// <summary>1 to 3 while the second reward of the 10th, 20th or 30th check-in is still to be had.</summary>
    public int Milestone { get; set; }
}
