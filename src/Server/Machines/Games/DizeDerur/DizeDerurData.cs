namespace Rovav.Server.Machines.Games.DizeDerur;

public sealed record DizeDerurData : MachineData
{
    /// <summary>What a group of bombs may be worth, by the number of its cells.</summary>
    public required Dictionary<int, BlockPrizes> Blocks { get; init; }

    /// <summary>
    /// The share of series in which bombs land with the chance <see cref="RichLanding"/>. Six respins would hardly ever
    /// fill the board otherwise.
    /// </summary>
    public double RichShare { get; init; }

    public double RichLanding { get; init; }
}
