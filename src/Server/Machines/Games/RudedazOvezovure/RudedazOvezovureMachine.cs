namespace Rovav.Server.Machines.Games.RudedazOvezovure;

/// <summary>
/// Each potion that lands fills one of three jars, and full jars give one respin together, which is paid with the spin
/// that filled them. The counts that the client sends along are never read. Columns begin with their lowest symbol.
/// </summary>
public sealed class RudedazOvezovureMachine(RudedazOvezovureData data) : Machine(data)
{
    private const int Wild = 1;
    private const int Potion = 2;
    private const int Doubling = 2;
    private const string Collected = "collect";

    private static readonly Jar[] Jars = Enum.GetValues<Jar>();

    /// <summary>The name of each <see cref="Jar"/> as a feature and as a wish.</summary>
    private static readonly string[] Features = ["wilds", "expand", "multiplier"];

    private readonly WeightedTable<int> _wildCounts = new(data.RandomWilds);

    /// <summary>Tells the jars as well, for a client whose own counts have fallen behind.</summary>
    public override MachineReply Enter(MachineState state, int level = 1)
    {
        var reply = base.Enter(state, level);
        var shelf = reply.State.Get<Shelf>();
        reply.Data["jars_by_bet"] = Json.ByBet(shelf.Levels.Keys, bet => Json.Numbers(shelf.At(bet)));
        return reply;
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var levels = LevelsOf(round);
        var potions = new List<Jar>();
        for (var left = grid.CountOf(Potion); left > 0; left--)
        {
            var open = Array.FindAll(Jars, jar => levels[(int)jar] < CapacityOf(round));
            if (open.Length == 0)
            {
                break;
            }

            potions.Add(open[round.Random.Next(open.Length)]);
            levels[(int)potions[^1]]++;
        }

        return Pour(grid, potions, round);
    }

    /// <summary>Every potion must find room in a jar, and the client can't begin a free game before a respin.</summary>
    protected override bool MayBeDealt(Outcome outcome, Round round) =>
        outcome.Grid.CountOf(Potion) <= Jars.Length * CapacityOf(round) - LevelsOf(round).Sum()
        && !(outcome.WinsFreeSpins && HasRespin(outcome));

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes().Select(wish => wish with
        {
            IsMet = (outcome, round) => !outcome.Has(Collected) && wish.IsMet(outcome, round),
        }),
        new(Collected, (outcome, round) => outcome.Has(Collected) && !outcome.WinsFreeSpins
            && (!HasRespin(outcome) || LevelsOf(round).All(level => level == CapacityOf(round) - 1))),
        .. Jars.Select(jar => Filling(Features[(int)jar], jar)),
        Filling("respin", Jars),
    ];

    private static int CapacityOf(Round round) => round.Game is null ? 3 : 1;

    /// <summary>A free game keeps no counts, since each of its potions fills a jar.</summary>
    private static int[] LevelsOf(Round round) =>
        round.Game is null ? round.State.Get<Shelf>().At(round.Bet) : [0, 0, 0];

    private static bool HasRespin(Outcome outcome) => Features.Any(outcome.Has);

    /// <summary>A wish for a spin that lands just the potions that these jars still lack.</summary>
    private Wish Filling(string name, params Jar[] jars) =>
        new(name, (outcome, _) => !outcome.WinsFreeSpins && jars.All(jar => outcome.Has(Features[(int)jar])))
        {
            Build = round =>
            {
                var levels = LevelsOf(round);
                Jar[] potions =
                    [.. jars.SelectMany(jar => Enumerable.Repeat(jar, CapacityOf(round) - levels[(int)jar]))];
                var grid = Boards["respin"].Spin(round.Random);
                var cells = Pick(grid.Cells(_ => true), potions.Length, round.Random);
                round.Random.Shuffle(potions);
                return Pour(grid.Map((column, row, symbol) => cells.Contains((column, row)) ? Potion : symbol),
                    potions, round);
            },
        };

    /// <param name="potions">The jar of each potion on the grid, by column and then by row.</param>
    private Outcome Pour(int[][] grid, IReadOnlyList<Jar> potions, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        if (potions.Count == 0)
        {
            return outcome;
        }

        var levels = LevelsOf(round);
        foreach (var jar in potions)
        {
            levels[(int)jar]++;
        }

        var full = Array.FindAll(Jars, jar => levels[(int)jar] >= CapacityOf(round));
        foreach (var jar in full)
        {
            levels[(int)jar] = 0;
            outcome = outcome.Featuring(Features[(int)jar]);
        }

        outcome = outcome.Featuring(Collected).Writing(reply => reply["bonus_features"] = Json.List(
            grid.Cells(symbol => symbol == Potion).Zip(potions),
            potion => Json.Numbers(potion.First.Column, potion.First.Row, (int)potion.Second)));
        if (round.Game is null)
        {
            outcome = outcome with { Own = round.State.Get<Shelf>().With(round.Bet, levels) };
        }

        if (full.Length == 0)
        {
            return outcome;
        }

        // A respin takes long to earn and to show, so it always wins, and the green jar always doubles a line.
        Outcome respin;
        do
        {
            respin = Respin(full, round);
        }
        while (!respin.Lines.Any(win => win.Multiplier == Doubling || !full.Contains(Jar.Multiplier)));

        return outcome
            .Winning(null, respin.Coins, isInRatio: false)
            .Writing(reply => reply["respin_result"] = Writer.Result(respin, round.Bet));
    }

    /// <summary>Its grid holds the symbols that lie under the random wilds; the client covers them itself.</summary>
    private Outcome Respin(Jar[] full, Round round)
    {
        var board = Boards[full.Contains(Jar.Expand) ? "tall" : "respin"];
        var doubles = full.Contains(Jar.Multiplier);
        var grid = board.Spin(round.Random);
        var count = full.Contains(Jar.Wilds) ? _wildCounts.Draw(round.Random) * grid[0].Length / data.Rows : 0;
        var thrown = Pick(grid.Cells(symbol => symbol != Wild).Where(cell => cell.Column > 0), count, round.Random);
        var covered = grid.Map((column, row, symbol) => thrown.Contains((column, row)) ? Wild : symbol);
        var lines = board.Evaluate(covered).ConvertAll(win =>
            doubles && win.Cells.Any(cell => covered[cell.Column][cell.Row] == Wild)
                ? win with { Reward = win.Reward * Doubling, Multiplier = Doubling }
                : win);
        return new Outcome(grid) { Lines = lines, LineCoins = lines.Sum(win => win.Reward) * round.Bet / data.LineBets }
            .Writing(reply =>
            {
                // Each decimal digit names one jar.
                reply["spin_type"] = full.Aggregate(0, (type, jar) => (type * 10) + (int)jar + 1);
                reply["random_wilds"] = Json.Cells(thrown);
            });
    }

    private static (int Column, int Row)[] Pick(IEnumerable<(int Column, int Row)> cells, int count, Random random)
    {
        var all = cells.ToArray();
        random.Shuffle(all);
        return all[..Math.Min(count, all.Length)];
    }
}
