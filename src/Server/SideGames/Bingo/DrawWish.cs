namespace Rovav.Server.SideGames.Bingo;

/// <summary>What a script can ask of the next draw.</summary>
public enum DrawWish
{
    Miss,
    Hit,
    ChestCoins,
    ChestBalls,
    ChestExtra,
    Line,
    Power,
    PowerChest,
    Second,
}
