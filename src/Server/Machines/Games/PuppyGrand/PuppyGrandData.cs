namespace Rovav.Server.Machines.Games.PuppyGrand;

public sealed record PuppyGrandData : MachineData
{
    /// <summary>How many bonus symbols raise a stripe.</summary>
    public required int RaiseFrom { get; init; }

    /// <summary>A raise in total bets → its weight.</summary>
    public required Dictionary<int, int> Raises { get; init; }

    /// <summary>How many bonus symbols open the board.</summary>
    public required int BoardFrom { get; init; }

    /// <summary>The chance that a free column of the board hits in one respin.</summary>
    public required double Landing { get; init; }
}
