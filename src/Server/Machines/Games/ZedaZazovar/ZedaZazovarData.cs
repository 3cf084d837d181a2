namespace Rovav.Server.Machines.Games.ZedaZazovar;

public sealed record ZedaZazovarData : MachineData
{
    /// <summary>The share of stops at which a reel rests between two symbols.</summary>
    public double HalfStops { get; init; } = .5;

    /// <summary>The chance of a free cell to show a held symbol while only <see cref="LastCells"/> are free.</summary>
    public required double LastLanding { get; init; }

    public int LastCells { get; init; } = 2;

    /// <summary>
    /// Performer → how often a held symbol shows one, on the scale of the series' values. Each plays on the board of
    /// the same name.
    /// </summary>
    public required Dictionary<string, int> Performers { get; init; }

    /// <summary>The most spins that the angel loses before her first win.</summary>
    public required int AngelMisses { get; init; }

    /// <summary>The most spins of her game, so that a lucky angel goes home in the end.</summary>
    public required int AngelSpins { get; init; }

    public required int HostessSpins { get; init; }

    public required int TeacherSpins { get; init; }

    /// <summary>The wilds that the teacher adds to a spin → how often.</summary>
    public required Dictionary<int, int> TeacherWilds { get; init; }

    public required int ConjurorSpins { get; init; }

    /// <summary>What the conjuror multiplies the wins of his game by → how often.</summary>
    public required Dictionary<int, int> Multipliers { get; init; }
}
