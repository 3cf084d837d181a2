namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// The symbols on one column of a mini game, from the bottom up: random ones, with each spin's result where that spin
/// stops.
/// </summary>
public sealed class MiniStrip
{
    /// <summary>How many symbols the window shows; the middle one stands on the line.</summary>
    public const int Rows = 3;

    private const int FirstWild = 19;
    private const int FirstPlain = 23;
    private const int PlainCount = 5;
    private const int LastGame = 4;

    // For each column: the symbols that a spin adds to the strip, and those that it moves by.
    private static readonly int[] minonechild = [42, 50, 58];
    private static readonly int[] movebei = [38, 46, 54];

    private readonly bool[] _blanks;

    /// <param name="game">From 0.</param>
    public MiniStrip(int game, int column, IReadOnlyList<MiniSpinResult> spins)
    {
        Column = column;
        Ids = [.. Enumerable.Range(0, Math.Max(Rows, minonechild[column] * spins.Count))
            .Select(_ => GetRandomItemId(game))];
        _blanks = [.. spins.Select(spin => spin.itemlist.ElementAtOrDefault(column) <= 0)];
        foreach (var (index, spin) in spins.Index())
        {
            Ids[PlaceOf(index)] = IsBlank(index)
                ? Chance.Next(FirstPlain, FirstPlain + PlainCount - 1)
                : GetitemId(game, spin.itemlist[column], spin.wild_x.ElementAtOrDefault(column));
        }
    }

    public int Column { get; }

    public int[] Ids { get; }

    /// <summary>Where the result of a spin stands.</summary>
    public int PlaceOf(int spin) => movebei[Column] * (spin + 1) + 1;

    /// <summary>The spin stops with the line between two symbols.</summary>
    public bool IsBlank(int spin) => _blanks[spin];

    /// <summary>How many symbols the strip has moved by when a spin has stopped.</summary>
    public float TravelAfter(int spin) => PlaceOf(spin) - 1 - (IsBlank(spin) ? .5f : 0);

    private static int GetRandomItemId(int game) => (game == LastGame, Chance.Next(1, 100)) switch
    {
        (false, >= 91) => FirstWild + game,
        (true, >= 80 and var draw) => FirstWild + 1 + (draw - 80) / 7,
        _ => Chance.Next(FirstPlain, FirstPlain + PlainCount),
    };

    /// <param name="oldid">The server's number: 1 for the wild, then the sevens and the bars, then the last game's
    /// other wilds.</param>
    /// <param name="wildx">Tells the wilds of the last game apart.</param>
    private static int GetitemId(int game, int oldid, int wildx) => oldid switch
    {
        1 when game < LastGame => FirstWild + game,
        1 => FirstWild + (wildx is 2 or 3 ? wildx - 1 : 3),
        <= PlainCount + 1 => FirstPlain + oldid - 2,
        _ => FirstWild + Math.Min(oldid - PlainCount, 3),
    };
}
