/*
 * Settles in its constructor, from the board's data with the machine's as fallback, which reels
 * spin and which evaluator pays. Spin then draws a grid from those reels, and Evaluate passes a
 * grid to the chosen evaluator, for ways or for lines.
 */
namespace Rovav.Server.Machines;

/// <summary>The reels of one game, and how a screen of them pays.</summary>
public sealed class Board
{
    public const string Base = "base";
    public const string Free = "free";

    private static readonly int[][] CommonLines = DataFile.Read<int[][]>("Data/lines50.json");

    private readonly ReelSet _reels;
    private readonly Func<int[][], List<LineWin>> _evaluate;

    public Board(MachineData machine, BoardData board)
    {
        // A board's own Rows outranks the machine's Heights: with Rows 4, five reels are 4 high
        // each.
        var heights = board.Heights ?? (board.Rows is null ? machine.Heights : null)
            ?? [.. board.Reels.Select(_ => board.Rows ?? machine.Rows)];
        _reels = new ReelSet(board.Reels, heights, machine.StacksScatters ? [] : machine.Scatters);

        var table = new PayTable(machine.Pays, machine.Wilds);
        var paying = board.Paying ?? machine.Paying;
        if (paying == Paying.Ways)
        {
            _evaluate = new WayPays(table).Evaluate;
            return;
        }

        // The machine's LineCount doesn't cut lines that the board brings itself.
        var count = board.LineCount ?? (board.Lines is null ? machine.LineCount : null) ?? int.MaxValue;
        int[][] lines = [.. (board.Lines ?? machine.Lines ?? CommonLines).Take(count)];
        // The length is tested first, so that heights[column] stays in range. Rows count from 0:
        // row 3 on a reel 3 high is refused.
        if (lines.Any(line => line.Length > heights.Length
            || line.Where((row, column) => row >= heights[column]).Any()))
        {
            throw new ArgumentException($"A line of {machine.Name} runs outside its reels.");
        }

        _evaluate = new LinePays(lines, table, paying == Paying.BothSides).Evaluate;
    }

    public int[][] Spin(Random random) => _reels.Spin(random);

    public List<LineWin> Evaluate(int[][] grid) => _evaluate(grid);
}
