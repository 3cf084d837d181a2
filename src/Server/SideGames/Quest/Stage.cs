namespace Rovav.Server.SideGames.Quest;

/// <summary>
/// What one place on the map asks and pays. Rewards and boxes together are one to two hundredths of what is bet. The first
/// round fits the player's time and his bets; the others have no end, so their stakes are fixed.
/// </summary>
/// <param name="Position">From 0 to 35.</param>
/// <param name="Difficulty">Without one it counts as easy.</param>
public sealed record Stage(int Position, Difficulty Difficulty)
{
    public const int PerPhase = 6;
    public const int Count = 36;

    private const double BoxShare = 0.01;

    /// <summary>So 150 spins an evening finish the easy map in eleven to twelve days, luck and all.</summary>
    private const int SpinsOfFirst = 20;

    /// <summary>The map has been finished before in the same quest.</summary>
    public bool IsRepeated { get; init; }

    /// <summary>What the player can bet, in dollars.</summary>
    public double HighestBet { get; init; }

    /// <summary>Its place within its phase.</summary>
    public int Index => Position % PerPhase;

    public bool EndsPhase => Index == PerPhase - 1;

    /// <summary>The work that it takes, where the first easy machine takes 1.</summary>
    public double Size => Weight * (1 + 0.05 * Position);

    /// <summary>The paid spins in which most players do each of its tasks.</summary>
    public int Spins => 5 * (int)Math.Round(SpinsOfFirst * Size / 5);

    /// <summary>The dollars to be bet: in the first round half of the highest bet with each of its spins.</summary>
    public double Stake => IsRepeated ? 8 * Size : Spins * HighestBet / 2;

    public float Dollars => (float)Math.Round(Stake * (IsRepeated ? 0.003 + 0.001 * Step : 0.0125), 2);

    public int Stars => 3 * Weight;

    /// <summary>What the box at the phase's end is worth. The client reads whole dollars only.</summary>
    public int BoxDollars => (int)Math.Max(1, Math.Round(Phase().Sum(stage => stage.Stake) * BoxShare));

    private int Step => Math.Max(0, (int)Difficulty - 1);

    private int Weight => 1 << Step;

    /// <summary>All places of the map in the same round.</summary>
    public IEnumerable<Stage> Round() =>
        Enumerable.Range(0, Count).Select(position => this with { Position = position });

    public IEnumerable<Stage> Phase() => Round().Skip(Position - Index).Take(PerPhase);
}
