using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.PiggyBank;

public sealed class PiggyBankState : IPlayerState
{
    public static string Key => "piggybank";

    /// <summary>What it holds beyond its first filling; a dollar's coins grow with the level.</summary>
    public double PigDollars { get; set; }
}
