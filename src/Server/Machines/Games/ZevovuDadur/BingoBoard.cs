using System.Text.Json.Serialization;

namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>
/// The board of one bet. With a full line it is an open bingo, and stays as it is until that is paid.
/// </summary>
/// <param name="Cells">Row by row from the top left. The centre stays empty: it stands for the wheel.</param>
public sealed record BingoBoard(Prize[] Cells)
{
    public const int Side = 5;
    public const int Centre = 12;

    /// <summary>Rows, columns and diagonals. Those through the centre need only four cells.</summary>
    public static readonly int[][] Lines =
    [
        .. Enumerable.Range(0, Side).Select(row => Line(row * Side, 1)),
        .. Enumerable.Range(0, Side).Select(column => Line(column, Side)),
        Line(0, Side + 1),
        Line(Side - 1, Side - 1),
    ];

    /// <summary>Drawn with the spin that fills a line through the centre.</summary>
    public Prize Wheel { get; init; }

    /// <summary>The open bingo was won in a super game.</summary>
    public bool IsSuper { get; init; }

    [JsonIgnore]
    public bool IsOpen => Array.Exists(Lines, IsFull);

    [JsonIgnore]
    public IEnumerable<int[]> FullLines => Lines.Where(IsFull);

    [JsonIgnore]
    public bool NeedsWheel => FullLines.Any(line => line.Length < Side);

    [JsonIgnore]
    public IEnumerable<Prize> Won => FullLines
        .SelectMany(line => line.Select(cell => Cells[cell]).Append(line.Length < Side ? Wheel : default));

    /// <summary>
    /// A new board, with the cell that the client has drawn for it. Only one is taken from the claim, and at most half
    /// the bet: whoever could choose more cells would fill his lines sooner.
    /// </summary>
    public static BingoBoard Begin(JsonNode? table, long bet)
    {
        var board = new BingoBoard(new Prize[Side * Side]);
        var cell = Enumerable.Range(0, Side * Side)
            .FirstOrDefault(id => id != Centre && table.Item(id).Number() > 0, -1);
        return cell < 0 ? board : board.With(cell, new(table.Item(cell).AtMost(bet / 2)));
    }

    /// <summary>Above, below, left and right, but never the centre.</summary>
    public static IEnumerable<int> NeighboursOf(int cell) => Enumerable.Range(0, Side * Side).Where(other =>
        other != Centre && Math.Abs((other / Side) - (cell / Side)) + Math.Abs((other % Side) - (cell % Side)) == 1);

    public BingoBoard With(int cell, Prize prize)
    {
        Prize[] cells = [.. Cells];
        cells[cell] = cells[cell].Plus(prize);
        return this with { Cells = cells };
    }

    /// <summary>Whether the client's copy has the full lines too.</summary>
    public bool IsShownBy(JsonNode? table) => FullLines.All(line => line.All(cell => table.Item(cell).Number() > 0));

    /// <summary>Each full line pays its cells, and the wheel's prize if it runs through the centre.</summary>
    /// <param name="valueOf">Tells the coins of a jackpot by its name.</param>
    public long Worth(Func<string, long> valueOf) =>
        Won.Sum(prize => prize.Coins + (prize.Jackpot is { } tier ? valueOf(tier) : 0));

    private static int[] Line(int first, int step) =>
        [.. Enumerable.Range(0, Side).Select(index => first + (index * step)).Where(cell => cell != Centre)];

    private bool IsFull(int[] line)
    {
        foreach (var cell in line)
        {
            if (Cells[cell].IsEmpty)
            {
                return false;
            }
        }
        return true;
    }
}
