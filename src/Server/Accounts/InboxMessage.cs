namespace Rovav.Server.Accounts;

/// <param name="Type">1 video, 2 connecting an account, 3 coins, 4 gift, 5 answer to feedback, 6 VIP gift.</param>
public sealed record InboxMessage(int Id, int Type, string Title, long Coins)
{
    public const int FreeCoins = 3;
    public const int VipGift = 6;

    /// <summary>It tells something, so it isn't collected together with the others.</summary>
    public bool IsToRead { get; init; }
}
