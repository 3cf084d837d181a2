namespace Rovav.Server.SideGames.Quest;

/// <summary>
/// What one place on the map asks and pays. From the second round on, rewards and boxes together are one to two
/// hundredths of the bets asked for, since the rounds have no end.
/// </summary>
/// <param name="Position">From 0 to 35.</param>
/// <param name="Difficulty">Without one it counts as easy.</param>
public sealed record Stage(int Position, Difficulty Difficulty)
{
    public const int PerPhase = 6;
    public const int Count = 36;

    private const double BoxShare = 0.01;

    /// <summary>The map has been finished before in the same quest.</summary>
    public bool IsRepeated { get; init; }

    /// <summary>Its place within its phase.</summary>
    public int Index => Position % PerPhase;

    public bool EndsPhase => Index == PerPhase - 1;

    /// <summary>The work that it takes, where the first easy machine takes 1.</summary>
    public double Size => Weight * (1 + 0.05 * Position);

    /// <summary>The dollars to be bet.</summary>
    public double Stake => 8 * Size;

    /// <summary>
    /// The first round pays enough to be noticed. There a harder machine pays more, but a smaller share of its bets.
    /// </summary>
    public float Dollars =>
        (float)Math.Round(Stake * (IsRepeated ? 0.003 + 0.001 * Step : 0.045 / (1 + 0.25 * Step)), 2);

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
