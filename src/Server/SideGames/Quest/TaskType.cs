namespace Rovav.Server.SideGames.Quest;

/// <summary>The numbers are those of the protocol.</summary>
public enum TaskType
{
    Spins = 1,
    Wins = 2,
    BetCoins = 3,
    WonCoins = 4,
    BigWins = 5,
    Respins = 6,
    FreeSpins = 7,
    RespinCoins = 8,
    FreeSpinCoins = 9,
    FeatureCoins = 10,
}
