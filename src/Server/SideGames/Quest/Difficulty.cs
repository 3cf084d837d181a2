namespace Rovav.Server.SideGames.Quest;

/// <summary>The numbers are those of the protocol.</summary>
public enum Difficulty
{
    None = 0,
    Easy = 1,
    Medium = 2,
    Hard = 3,
}
