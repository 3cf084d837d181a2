namespace Rovav.Server.Machines.Games.RorevUdodid;

/// <summary>What the wheel can add to a super game, in the order in which the map offers it.</summary>
[Flags]
public enum Boosters
{
    None = 0,
    FiveSpins = 1,
    TwentyPigs = 2,
    Column = 4,
    Row = 8,
    HundredPigs = 16,
}
