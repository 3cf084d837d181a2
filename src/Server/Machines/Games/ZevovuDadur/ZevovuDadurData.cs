namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>Tables of prizes give a weight to each: a multiple of the bet, or the name of a jackpot.</summary>
public sealed record ZevovuDadurData : MachineData
{
    /// <summary>What the wild in the middle turns into in a free spin.</summary>
    public required CentreWild[] CentreWilds { get; init; }

    /// <summary>The chance that a balloon lands on a cell in a paid spin, by the bet from which on it holds.</summary>
    public required Dictionary<long, double> Landing { get; init; }

    public required double FreeLanding { get; init; }

    public required double SuperLanding { get; init; }

    public required Dictionary<string, int> Balloons { get; init; }

    public required Dictionary<string, int> Wheel { get; init; }

    /// <summary>What the clown adds to a cell.</summary>
    public required Dictionary<string, int> Raises { get; init; }

    /// <summary>The chance that the clown comes in a paid spin.</summary>
    public required double RaiseChance { get; init; }

    /// <summary>The same while the board is almost empty.</summary>
    public required double NewBoardRaiseChance { get; init; }

    /// <summary>Free games that are won at lower bets don't count.</summary>
    public required long SuperFrom { get; init; }

    public sealed record CentreWild(int Symbol, int Multiplier, int Weight);
}
