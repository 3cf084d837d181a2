using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.ShopWheel;

public sealed class ShopWheelState : IPlayerState
{
    public static string Key => "shopwheel";

    /// <summary>The price of the spin on offer. It holds until it is bought, or until another package is.</summary>
    public string? OfferedPrice { get; set; }

    /// <summary>Where a script wants the next spin to stop.</summary>
    public int? WishedWedge { get; set; }
}
