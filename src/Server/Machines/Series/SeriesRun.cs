namespace Rovav.Server.Machines;

/// <summary>
/// A series while it is being played. A machine whose rules keep more, such as open rows, derives from it and makes its
/// own in <see cref="HoldAndSpin.Begin"/>.
/// </summary>
public class SeriesRun(int[][] grid, Round round)
{
    private readonly List<SeriesStep> _steps = [];
    private readonly List<BonusSymbol> _held = [];

    public Round Round => round;

    /// <summary>The screen of the latest step.</summary>
    public int[][] Grid { get; private set; } = grid;

    public IReadOnlyList<SeriesStep> Steps => _steps;

    /// <summary>All bonus symbols so far, in the order of their landing.</summary>
    public IReadOnlyList<BonusSymbol> Held => _held;

    public int RespinsLeft { get; set; }

    public virtual bool IsFull => _held.Count >= Grid.Sum(column => column.Length);

    public void Add(SeriesStep step)
    {
        _steps.Add(step);
        _held.AddRange(step.Landed);
        Grid = step.Grid;
    }
}
