namespace Rovav.Server.Machines.Games.VoroZavada;

public sealed record VoroZavadaData : MachineData
{
    /// <summary>The symbol that doors show.</summary>
    public required int Door { get; init; }

    /// <summary>How many bonus symbols fill the bar.</summary>
    public required int BarSize { get; init; }

    public required MiniPrize[] MiniPrizes { get; init; }

    public required int SuperSpins { get; init; }

    /// <summary>A step of the road → its wild's multipliers → how often. The road ends with the last of them.</summary>
    public required Dictionary<int, Dictionary<int, int>> SuperPoints { get; init; }
}
