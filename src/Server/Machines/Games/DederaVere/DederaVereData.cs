namespace Rovav.Server.Machines.Games.DederaVere;

public sealed record DederaVereData : MachineData
{
    /// <summary>The sixteen segments of both wheels. The client's scene is drawn from the same list.</summary>
    public required WheelSegment[] Wheel { get; init; }
}
