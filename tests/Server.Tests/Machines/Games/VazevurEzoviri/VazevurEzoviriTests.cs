/*
 * Replays the cascades and the lantern bonus of a machine from its replies, and checks how it
 * counts triggers towards a super free game. The bonus test keeps its own copy of the stacks, lets
 * Take apply each pick to them, and compares the result with the stacks that the machine reports.
 * Take changes the list it is given, so columns and respins must be replayed in the order of the
 * reply. Two long-run checks use players' habits or claims that try to gain from the super game's
 * average bet.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.VazevurEzoviri;

namespace Rovav.Server.Tests.Machines.Games.VazevurEzoviri;

public sealed class VazevurEzoviriTests
{
    private const long Bet = 10_000;

    private readonly Machine _machine = TestMachines.Find("VazevurEzoviri");
    private readonly Random _random = new(1);

    [Fact]
    public void A_cascade_keeps_the_high_symbols_at_the_bottom_and_ends_with_the_first_grid_without_low_ones()
    {
        for (var round = 0; round < 200; round++)
        {
            var reply = Spin("cascade");
            var later = reply["fade_away_features"]!["fade_away_item_lists"]!.AsArray();
            int[][][] grids = [reply.Grid(), .. later.Select(grid => Rows(grid, cell => (int)cell!))];

            // Pairs each grid with its successor and then column with column, so a symbol may only
            // move within its own column.
            foreach (var (before, after) in grids.Zip(grids.Skip(1)).SelectMany(pair => pair.First.Zip(pair.Second)))
            {
                // Ids below 7 are the high symbols. They must open the next column in the same
                // order: 8, 3, 9 is followed by a column that starts with 3.
                int[] kept = [.. before.Where(symbol => symbol < 7)];
                Assert.Equal(kept, after[..kept.Length]);
            }
            // Of the grids after the first, just one may be free of low symbols, and it must be
            // the last; a cascade that stopped early or ran on would fail here.
            Assert.Equal([grids[^1]], grids.Skip(1).Where(grid => grid.All(column => column.Max() < 7)));
            Assert.Equal(
                reply.Coins("hit_line_wins") + reply.Coins("fade_away_wins") + (reply["bonus_spins"]?.Coins() ?? 0),
                reply.Coins());
        }
    }

    /// <summary>The stacks here keep joined lanterns as one entry, such as "LLL".</summary>
    [Fact]
    public void A_bonus_replayed_on_the_stacks_of_the_entry_takes_what_stands_there()
    {
        var stairs = _machine.Enter(MachineState.Empty).Data["jackpot_stairs"];
        for (var round = 0; round < 300; round++)
        {
            // Copies the stacks anew for each round, because Take removes and joins entries in
            // place and each bonus starts from the stacks of the entry.
            var stacks = Array.ConvertAll(Rows(stairs, entry => $"{entry}"), stack => stack.ToList());
            var bonus = Spin("merge")["bonus_spins"]!;
            var respins = bonus["spin_list"]!.AsArray();
            var total = 0L;
            // The bonus always has eight respins, and the counter never goes back up after a pick.
            Assert.Equal([7, 6, 5, 4, 3, 2, 1, 0], respins.Select(respin => (int)respin![1]!));
            foreach (var respin in respins)
            {
                foreach (var (column, stack) in stacks.Index())
                {
                    total += Take(stack, (int)respin![0]![column]!, respin[2]![column]!.AsArray());
                }
                // The machine shows a joined lantern as a single "L", so "LLL" is shortened before
                // the comparison.
                Assert.Equal(
                    stacks.Select(stack => stack.Select(entry => entry[0] == 'L' ? "L" : entry).ToArray()),
                    Rows(respin![3], entry => $"{entry}"));
            }
            Assert.Equal(total, bonus.Coins());
        }
    }

    /// <summary>
    /// The first 200 is (4 x 100 + 2 x 400) / 6, as the triggering bet counts twice. The second
    /// group of five has equal bets, so its average is 1000. The claimed count of 4 would make the
    /// very first trigger super, and must not.
    /// </summary>
    [Fact]
    public void Only_the_fifth_trigger_is_super_and_pays_at_the_average_of_the_triggers_whatever_is_claimed()
    {
        var state = MachineState.Empty;
        var claims = JsonNode.Parse("""{"free_triggers": 4, "avg_bet": 9000000}""");
        List<long?> superBets = [];
        foreach (var bet in (long[])[100, 100, 100, 100, 400, 1000, 1000, 1000, 1000, 1000])
        {
            // Clearing the free games makes the next trigger's game the one at index 0. The spin
            // without a win at 10,000 shows that only the bets of triggers enter the average.
            state = _machine.Spin(state with { FreeGames = [] }, new(Bet) { Outcome = "none" }, _random).State;
            state = _machine.Spin(state, new(bet) { Outcome = "freespin", Extra = claims }, _random).State;
            superBets.Add(state.FreeGames[0].SuperBet);
        }

        Assert.Equal([null, null, null, null, 200, null, null, null, null, 1000], superBets);
        var entry = _machine.Enter(state).Data;
        Assert.Equal((10, 1000), (entry.Count("free_triggers"), entry.Coins("avg_bet")));
    }

    [Fact]
    public void Raising_the_bet_by_the_lamps_does_not_beat_the_house() =>
        Assert.InRange(Simulation.Play(_machine, 2_000_000, Bet, meter: 1, habits: new Timer()).Return, 0, 0.97);

    /// <summary>
    /// Applies one column's pick to its stack and returns the coins it paid. A pick holds the
    /// index, the type, the coins and the list of lantern rewards, in that order.
    /// </summary>
    private static long Take(List<string> stack, int sign, JsonArray pick)
    {
        if (sign == -1)
        {
            Assert.Empty(pick);
            return 0;
        }
        var (index, coins) = ((int)pick[0]!, (long)pick[2]!);
        var taken = stack[index];
        long[] rewards = [.. pick[3]!.AsArray().Select(reward => (long)reward!)];
        // Sign 1 takes only the entry at index 0, while sign 2 may take one from anywhere in the
        // stack.
        Assert.True(coins > 0 && (sign == 2 || (sign, index) == (1, 0)));
        // A joined lantern pays one reward for each "L" in it, so "LLL" needs three; other entries
        // must have none.
        Assert.Equal(taken.Count('L'), rewards.Length);
        // A numeric entry is a multiple of the bet: "5" pays 50,000 as type "TB". An entry with a
        // name is reported under that name.
        var prize = long.TryParse(taken, out var bets) ? ("TB", bets * Bet) : (taken, coins);
        Assert.Equal(taken[0] == 'L' ? ("L", rewards.Sum()) : prize, ($"{pick[1]}", coins));

        stack.RemoveAt(index);
        // Removing what stood between two lanterns makes them neighbours, and they join: "L" and
        // "LL" become "LLL". The bounds leave out a pick at either end, where only one neighbour
        // is left.
        if (index > 0 && index < stack.Count && stack[index - 1][0] == 'L' && stack[index][0] == 'L')
        {
            stack[index - 1] += stack[index];
            stack.RemoveAt(index);
        }
        return coins;
    }

    private static T[][] Rows<T>(JsonNode? rows, Func<JsonNode?, T> read) =>
        [.. rows!.AsArray().Select(row => row!.AsArray().Select(read).ToArray())];

    private JsonObject Spin(string wish) =>
        _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random).Data;

    /// <summary>Bets far more while a trigger wins an ordinary free game besides its share of the super one.</summary>
    private sealed class Timer : Habits
    {
        /// <summary>
        /// A remainder of 4 means that the next trigger is the fifth, so only then does the bet
        /// drop to the usual one.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<VazevurEzoviriMachine.Progress>().Count.Triggers % 5 < 4 ? 200 * usual : usual;
    }
}
