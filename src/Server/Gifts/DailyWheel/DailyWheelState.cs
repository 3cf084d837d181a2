using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.DailyWheel;

public sealed class DailyWheelState : IPlayerState
{
    public static string Key => "dailywheel";

    /// <summary>When the free wheel was turned last.</summary>
    public DateOnly LastWheel { get; set; }

    /// <summary>Bought turns of the other one.</summary>
    public int PaidWheels { get; set; }
}
