/*
 * Checks the three potion jars, which fill separately for each bet, and the respin that full jars
 * set off. One test keeps its own count of the jars beside the machine's, spin by spin, and
 * another pays the respin's board again with the game's own line rules. The simulated players at
 * the end forge full jars or raise the bet when the jars are nearly full, and neither may gain by
 * it.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.RudedazOvezovure;

namespace Rovav.Server.Tests.Machines.Games.RudedazOvezovure;

public sealed class RudedazOvezovureTests
{
    private const long Bet = 300_000;
    private const int Wild = 1;

    private readonly Machine _machine = TestMachines.Find("RudedazOvezovure");
    private readonly Random _random = new(1);

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void A_client_that_counts_the_potions_of_each_bet_sees_every_jar_fire_just_when_it_is_full(
        bool isFree, int capacity)
    {
        var state = isFree ? MachineState.Empty.With(new FreeGame(7, Bet, 9000, 9000, 0, 0)) : MachineState.Empty;
        // Jars belong to a bet, so a potion caught at 12,000 must not show in those of 300,000.
        var jars = new Dictionary<long, int[]> { [Bet] = [0, 0, 0], [12_000] = [0, 0, 0] };
        for (var spin = 0; spin < 4000; spin++)
        {
            var bet = isFree || _random.Next(2) == 0 ? Bet : 12_000;
            var reply = _machine.Spin(state, new(bet) { IsFreeSpin = isFree, FreeSpinId = 7 }, _random);
            var (grid, potions, levels) = (Lists(reply.Data, "item_list"),
                Lists(reply.Data, "bonus_features"), jars[bet]);
            state = reply.State;

            Assert.Equal(grid.Cells(symbol => symbol == 2), potions.Select(potion => (potion[0], potion[1])));
            Array.ForEach(potions, potion => Assert.True(++levels[potion[2]] <= capacity));
            int[] full = [.. Enumerable.Range(0, 3).Where(jar => levels[jar] == capacity)];
            // The spin type joins the numbers of the full jars, counted from 1: jars 0 and 2 give
            // "13". With none full, both sides are empty text.
            Assert.Equal(string.Concat(full.Select(jar => jar + 1)), $"{reply.Data["respin_result"]?["spin_type"]}");
            // Three columns with symbol 0 start free spins, and no jar may be full on such a spin.
            Assert.Equal(
                grid.Count(column => column.Contains(0)) >= 3,
                full.Length == 0 && reply.Data.ContainsKey("free_spin_count"));
            // Fired jars are emptied before the comparison with the entry, which reports them
            // after the respin.
            Array.ForEach(full, jar => levels[jar] = 0);
            // A bet without an entry counts as three empty jars.
            Assert.Equal(isFree ? [0, 0, 0] : levels, _machine.Enter(state).Data["jars_by_bet"]![$"{bet}"]
                .Deserialize<int[]>() ?? [0, 0, 0]);
        }
    }

    /// <summary>
    /// Each of the first three wishes brings one feature: thrown wilds, six rows or doubled wild
    /// lines. The last one brings all three together.
    /// </summary>
    [Theory]
    [InlineData("wilds", 3, true, 1)]
    [InlineData("expand", 6, false, 1)]
    [InlineData("multiplier", 3, false, 2)]
    [InlineData("respin", 6, true, 2)]
    public void A_respin_pays_what_its_board_shows_once_and_with_its_spin(
        string wish, int rows, bool hasRandomWilds, int factor)
    {
        var board = new Board(_machine.Data, _machine.Data.Boards[rows == 6 ? "tall" : "respin"]);
        for (var spin = 0; spin < 200; spin++)
        {
            var reply = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random);
            var respin = reply.Data["respin_result"]!.AsObject();
            var (grid, thrown) = (Lists(respin, "item_list"), Lists(respin, "random_wilds"));

            Assert.All(grid, column => Assert.Equal(rows, column.Length));
            Assert.Equal((0, hasRandomWilds), (grid.CountOf(0, 2, 11), thrown.Length > 0));
            foreach (var cell in thrown)
            {
                // Wilds are thrown neither into the first column nor onto a cell that is wild
                // already. They are written into the grid before the lines are evaluated, because
                // the reply's board does not contain them.
                Assert.True(cell[0] > 0 && grid[cell[0]][cell[1]] != Wild);
                grid[cell[0]][cell[1]] = Wild;
            }

            // A line with a wild is multiplied once, however many wilds it has. Rewards are in
            // 75ths of the bet, so a reward of 10 pays 40,000 at 300,000, or 80,000 when doubled.
            var won = board.Evaluate(grid).Sum(line =>
                line.Reward * (line.Cells.Any(cell => grid[cell.Column][cell.Row] == Wild) ? factor : 1)) * Bet / 75;
            Assert.True(won > 0);
            Assert.Equal(won, respin.Coins());
            Assert.Equal(reply.Data.Coins("hit_line_wins") + won, reply.Credit);
            Assert.Equal((reply.Credit, 0), (reply.Data.Coins(), reply.State.Owed));
        }
    }

    [Fact]
    public void Claiming_full_jars_changes_nothing() => Assert.Equal(
        Simulation.Play(_machine, 20_000, Bet).Return,
        Simulation.Play(_machine, 20_000, Bet, habits: new Forger()).Return);

    [Fact]
    public void Raising_the_bet_when_the_jars_are_nearly_full_gains_nothing() =>
        Assert.InRange(Simulation.Play(_machine, 600_000, 12_000, habits: new Timer()).Return, 0.88, 0.98);

    private static int[][] Lists(JsonObject result, string member) => result[member].Deserialize<int[][]>() ?? [];

    private sealed class Forger : Habits
    {
        public override SpinRequest Claiming(SpinRequest request, MachineState state) =>
            request with { Extra =
                new JsonObject { ["expand_reels"] = 2, ["multiplier_wilds"] = 99, ["random_wilds"] = 3 } };
    }

    private sealed class Timer : Habits
    {
        /// <summary>
        /// After a spin a jar holds 2 potions at most, so 4 of a possible 6 means nearly full. One
        /// spin in four stays at the usual bet, or its jars would never fill further.
        /// </summary>
        public override long NextBet(MachineState state, long usual, Random random) =>
            state.Get<Shelf>().At(usual).Sum() >= 4 && random.Next(4) > 0 ? Bet : usual;
    }
}
