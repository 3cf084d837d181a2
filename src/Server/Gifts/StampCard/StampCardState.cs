/*
 * Holds one player's stamp card; once StampsEnd is reached, the next renewal resets count, coins
 * and end.
 */
using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.StampCard;

public sealed class StampCardState : IPlayerState
{
    public static string Key => "stampcard";

    /// <summary>Purchases on the running card.</summary>
    public int Stamps { get; set; }

    public long StampCoins { get; set; }

    public DateTimeOffset StampsEnd { get; set; }
}
