/*
 * Plays the game of one performer and returns its spins as a Performance. Play picks the game by
 * key: the angel's spins are kept or dropped one by one, while the other games redraw a whole set
 * until it holds a win. Every spin goes through Rest, which draws the reels from that performer's
 * own board, and then Pay, which evaluates only whole symbols.
 */
namespace Rovav.Server.Machines.Games.ZedaZazovar;

/// <summary>The games that held performers play. Each always wins something.</summary>
/// <param name="boards">By the performers' names.</param>
internal sealed class Performers(ZedaZazovarData data, IReadOnlyDictionary<string, Board> boards)
{
    public const string Angel = "angel";
    public const string Hostess = "cc";
    public const string Teacher = "teacher";
    public const string Conjuror = "conjuror";

    private readonly WeightedTable<int> _wilds = new(data.TeacherWilds);
    private readonly WeightedTable<int> _multipliers = new(data.Multipliers);

    public Performance Play(string performer, Round round) => new(performer switch
    {
        Angel => PlayAngel(round),
        Hostess => PlayUntilItWins(data.HostessSpins, () => Spin(Hostess, round)),
        Teacher => PlayUntilItWins(data.TeacherSpins, () => Teach(round)),
        Conjuror => Conjure(round),
        _ => throw new ArgumentException($"{performer} has no game.", nameof(performer)),
    });

    /// <summary>
    /// She spins until she wins. Then her middle reel stays, and she goes on for as long as she wins.
    /// </summary>
    private List<Outcome> PlayAngel(Round round)
    {
        var spins = new List<Outcome>();
        int[]? held = null;
        while (spins.Count < data.AngelSpins)
        {
            var spin = Spin(Angel, round, held);
            // Once AngelMisses losses are kept, a further loss is dropped and drawn again. With 3,
            // the fourth kept spin is a win at the latest, provided that AngelSpins is above 3.
            if (held is null && spin.Coins == 0 && spins.Count == data.AngelMisses)
            {
                continue;
            }
            spins.Add(spin);
            if (held is not null && spin.Coins == 0)
            {
                break;
            }
            held ??= spin.Coins > 0 ? spin.Grid[1] : null;
        }
        return spins;
    }

    /// <summary>Wilds take the place of whole symbols once the reels stand.</summary>
    private Outcome Teach(Round round)
    {
        var grid = Rest(Teacher, round);
        var cells = HalfStops.WholeSymbols(grid).Cells(symbol => symbol != HalfStops.Blank).ToArray();
        round.Random.Shuffle(cells);
        // Fewer cells are chosen if the reels show fewer symbols than the number drawn. Order
        // sorts them by column, then row.
        var chosen = cells.Take(_wilds.Draw(round.Random)).Order().ToList();
        grid = grid.Map((column, row, symbol) => chosen.Contains((column, row)) ? data.Wilds[0] : symbol);
        return Pay(Teacher, grid, round).Writing(reply => reply["wild_position"] = Json.Cells(chosen));
    }

    private List<Outcome> Conjure(Round round)
    {
        // Drawn once, outside the loop, so all spins and redrawn sets share one factor.
        var factor = _multipliers.Draw(round.Random);
        return PlayUntilItWins(data.ConjurorSpins, () => Spin(Conjuror, round, factor: factor)
            .Writing(reply => reply["multiplier"] = factor));
    }

    private static List<Outcome> PlayUntilItWins(int count, Func<Outcome> spin)
    {
        while (true)
        {
            // The list runs each spin once, where a lazy query would spin again when read. A
            // losing set is dropped whole, so the win can come at any place. The count must be
            // above 0, or the loop never ends.
            List<Outcome> spins = [.. Enumerable.Range(0, count).Select(_ => spin())];
            if (spins.Exists(each => each.Coins > 0))
            {
                return spins;
            }
        }
    }

    private Outcome Spin(string performer, Round round, int[]? middle = null, int factor = 1)
    {
        var grid = Rest(performer, round);
        grid[1] = middle ?? grid[1];
        return Pay(performer, grid, round, factor);
    }

    private int[][] Rest(string performer, Round round) =>
        HalfStops.Rest(boards[performer].Spin(round.Random), data.HalfStops, round.Random);

    private Outcome Pay(string performer, int[][] grid, Round round, int factor = 1)
    {
        // The rewards already hold the factor: at 2, rewards of 5 and 10 become 10 and 20, and a
        // bet of 100 with LineBets of 50 pays 30 * 100 / 50 = 60.
        var lines = boards[performer].Evaluate(HalfStops.WholeSymbols(grid))
            .ConvertAll(line => line with { Reward = line.Reward * factor, Multiplier = factor });
        return new(grid)
        {
            Lines = lines,
            LineCoins = lines.Sum(line => (long)line.Reward) * round.Bet / data.LineBets,
        };
    }
}
