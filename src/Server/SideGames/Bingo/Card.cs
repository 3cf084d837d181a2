namespace Rovav.Server.SideGames.Bingo;

/// <summary>
/// Five rows of five numbers, and what has happened to them. Positions count row by row from the top left.
/// </summary>
public sealed class Card
{
    public const int Side = 5;
    public const int Centre = 12;

    private const int NumbersPerColumn = 15;

    /// <summary>Rows, columns, both diagonals, and the four corners.</summary>
    public static readonly IReadOnlyList<int[]> Lines =
    [
        .. Enumerable.Range(0, Side).Select(row => Line(row * Side, 1)),
        .. Enumerable.Range(0, Side).Select(column => Line(column, Side)),
        Line(0, Side + 1),
        Line(Side - 1, Side - 1),
        [0, 4, Centre, 20, 24],
    ];

    /// <summary>The free centre holds -1.</summary>
    public int[] Numbers { get; set; } = [];

    /// <summary>The balls in the order of their drawing, those that aren't on the card too.</summary>
    public List<int> Drawn { get; set; } = [];

    /// <summary>Those of the drawn numbers that came from a power ball.</summary>
    public List<int> PowerMarks { get; set; } = [];

    /// <summary>Those that haven't been opened.</summary>
    public List<Chest> Chests { get; set; } = [];

    /// <summary>Balls spent on it.</summary>
    public int Draws { get; set; }

    /// <summary>Each column has its own fifteen numbers, and there is a chest of each kind.</summary>
    public static Card Deal(long dollar, Random random)
    {
        var card = new Card { Numbers = new int[Side * Side] };
        for (var column = 0; column < Side; column++)
        {
            int[] numbers = [.. Enumerable.Range(1 + column * NumbersPerColumn, NumbersPerColumn)];
            random.Shuffle(numbers);
            for (var row = 0; row < Side; row++)
            {
                card.Numbers[row * Side + column] = numbers[row];
            }
        }

        card.Numbers[Centre] = -1;
        int[] places = [.. card.OpenPositions()];
        random.Shuffle(places);
        card.Chests = [.. Chest.Kinds.Zip(places, (kind, position) => Chest.Fill(position, kind, dollar, random))];
        return card;
    }

    public bool IsMarked(int position) => position == Centre || Drawn.Contains(Numbers[position]);

    public bool HasBingo() => Lines.Any(line => line.All(IsMarked));

    public IEnumerable<int> OpenPositions() =>
        Enumerable.Range(0, Numbers.Length).Where(position => !IsMarked(position));

    /// <summary>Open cells without a chest.</summary>
    public IEnumerable<int> PlainPositions() => OpenPositions().Except(Chests.Select(chest => chest.Position));

    /// <summary>The numbers that are still in the globe and would mark nothing.</summary>
    public IEnumerable<int> Blanks() => Enumerable.Range(1, Side * NumbersPerColumn).Except(Numbers).Except(Drawn);

    /// <summary>
    /// The chests on marked cells, in the order of their marking: a request doesn't say which one it opens.
    /// </summary>
    public IEnumerable<Chest> DueChests() =>
        Chests.Where(chest => IsMarked(chest.Position)).OrderBy(chest => Drawn.IndexOf(Numbers[chest.Position]));

    private static int[] Line(int first, int step) =>
        [.. Enumerable.Range(0, Side).Select(index => first + index * step)];
}
