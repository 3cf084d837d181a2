namespace Rovav.Server.Machines;

/// <summary>The reels of one of a machine's games. What it leaves out is as in the base game.</summary>
public sealed record BoardData
{
    /// <inheritdoc cref="MachineData.Reels"/>
    public required string[] Reels { get; init; }

    public int? Rows { get; init; }

    /// <inheritdoc cref="MachineData.Heights"/>
    public int[]? Heights { get; init; }

    /// <inheritdoc cref="MachineData.Lines"/>
    public int[][]? Lines { get; init; }

    /// <inheritdoc cref="MachineData.LineCount"/>
    public int? LineCount { get; init; }

    public Paying? Paying { get; init; }
}
