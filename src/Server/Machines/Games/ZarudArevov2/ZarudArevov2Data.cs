namespace Rovav.Server.Machines.Games.ZarudArevov2;

public sealed record ZarudArevov2Data : MachineData
{
    /// <summary>For each locked row of a series, the bonus symbols that open it.</summary>
    public required int[] UnlockAt { get; init; }

    /// <summary>
    /// From this bet on, fewer bonus symbols start a series. Its reels are those of the board "high".
    /// </summary>
    public required long HighBet { get; init; }

    /// <summary>How many bonus symbols start a series at a high bet.</summary>
    public required int HighTrigger { get; init; }

    /// <summary>What a bonus symbol pays at once in a free spin, in tenths of the bet → how often.</summary>
    public required Dictionary<int, int> FreeValues { get; init; }
}
