namespace Rovav.Server.Machines.Games.VuvadidOrud;

public sealed record VuvadidOrudData : MachineData
{
    /// <summary>The symbol that doors show.</summary>
    public required int Door { get; init; }
}
