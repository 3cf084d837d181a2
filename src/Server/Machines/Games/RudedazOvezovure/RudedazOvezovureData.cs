namespace Rovav.Server.Machines.Games.RudedazOvezovure;

public sealed record RudedazOvezovureData : MachineData
{
    /// <summary>A number of random wilds for each three rows → how often that is drawn.</summary>
    public required Dictionary<int, int> RandomWilds { get; init; }
}
