namespace Rovav.Server.Machines.Games.CountedRespins;

/// <summary>The data of a machine whose series follows <see cref="CountedRespinRules"/>.</summary>
public record CountedRespinsData : MachineData
{
    /// <summary>The respins in the box that is picked when the count runs out → how often. 0 means no pick.</summary>
    public required Dictionary<int, int> ExtraRespins { get; init; }

    public required WheelPrize[] Wheel { get; init; }

    /// <summary>
    /// The share of series in which symbols land with the chance <see cref="RichLanding"/>. A count that never resets
    /// would hardly ever fill the board otherwise.
    /// </summary>
    public double RichShare { get; init; }

    public double RichLanding { get; init; }

    /// <summary>How the client spells the multiplier's member of <c>wheel_result</c>.</summary>
    public string MultiplierMember { get; init; } = "multiplier";
}
