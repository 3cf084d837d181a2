/*
 * Lets reels rest between two symbols and pays only for the symbols that are still whole. Evaluate
 * does this for a normal spin, while the constructor hands hold and spin to RevueSeries, whose
 * performers use this machine's Boards. ListWishes names the outcomes that can be asked for.
 */
namespace Rovav.Server.Machines.Games.ZedaZazovar;

/// <summary>Three reels with half stops and tall wilds, and hold and spin with four performers.</summary>
public sealed class ZedaZazovarMachine : Machine
{
    private const int TallWild = 0;

    private readonly ZedaZazovarData _data;

    public ZedaZazovarMachine(ZedaZazovarData data)
        : base(data)
    {
        _data = data;
        SeriesRules = new RevueSeries(data, new Performers(data, Boards), Writer);
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var resting = HalfStops.Rest(grid, _data.HalfStops, round.Random);
        // The base pays on whole symbols, but the reply must show the reels as they rest, so the
        // grid is swapped afterwards.
        var outcome = base.Evaluate(HalfStops.WholeSymbols(resting), round) with { Grid = resting };
        return outcome.Bonuses is { } bonuses
            ? outcome.Writing(reply => reply["bonus_features"] = Json.List(bonuses, RevueSeries.Write))
            : outcome;
    }

    /// <summary>
    /// A "bigwild" at a bet of 100 wins 1 to 999 coins, with a tall wild on a winning line and no
    /// series.
    /// </summary>
    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("single", (outcome, _) => IsShort(outcome) && outcome.Grid.Any(column => column[1] == HalfStops.Blank)),
        new("bigwild", (outcome, round) => IsShort(outcome) && outcome.Coins is > 0 and var coins
            && coins < 10 * round.Bet
            && outcome.Lines.SelectMany(line => line.Cells)
                .Any(cell => outcome.Grid[cell.Column][cell.Row] == TallWild)),
        Wish.Feature(Performers.Angel),
        Wish.Feature(Performers.Hostess) with { Name = "hostess" },
        Wish.Feature(Performers.Teacher),
        Wish.Feature(Performers.Conjuror) with { Name = "multiplier" },
    ];

    private static bool IsShort(Outcome outcome) => outcome.Series is null;
}
