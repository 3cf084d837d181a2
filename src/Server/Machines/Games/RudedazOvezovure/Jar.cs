namespace Rovav.Server.Machines.Games.RudedazOvezovure;

/// <summary>What a full jar does to the respin. The values are the types in <c>bonus_features</c>.</summary>
public enum Jar
{
    Wilds = 0,
    Expand = 1,
    Multiplier = 2,
}
