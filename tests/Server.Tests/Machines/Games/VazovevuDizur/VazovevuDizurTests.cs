/*
 * Recomputes the payout of the respin series from what the replies show, the way the client does
 * it. TakeTrigger turns the first step into a map from cell to value, and the later steps add
 * cells to that map and raise its values. The final sum, with the bonus for a full grid and the
 * jackpots, must equal the total win. Another test looks at plain spins for reels that mix wilds
 * with diamonds or scatters.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.VazovevuDizur;

/// <summary>What the client of Ruby Padlock takes for granted.</summary>
public class VazovevuDizurTests
{
    private const long Bet = 200_000;
    private const int Wild = 1;
    private const int Diamond = 2;

    private readonly Machine _machine = TestMachines.Find("VazovevuDizur");

    /// <summary>The client counts the diamonds' values by itself, and shows them one by one in the end.</summary>
    [Theory]
    [InlineData("respin")]
    [InlineData("slide")]
    [InlineData("ring")]
    [InlineData("full")]
    [InlineData("jackpot")]
    public void The_values_that_the_client_counts_are_what_the_series_pays(string wish)
    {
        var random = new Random(5);
        for (var round = 0; round < 20; round++)
        {
            var data = Spin(wish, random);
            var steps = data["spin_list"]!.AsArray();
            var jackpots = data["jackpot_list"]!.AsArray().Sum(win => (long)win!["jackpot_coins"]!);
            var values = TakeTrigger(steps[0]!);
            // The number of triggering diamonds is also the number of respins that the series
            // starts with and returns to.
            var trigger = values.Count;
            Assert.InRange(trigger, 3, 5);

            var (left, held) = (trigger, trigger);
            foreach (var step in steps.Skip(1))
            {
                var diamonds = FindDiamonds(step!);
                var joined = Cells(step!["bonus_features"]);
                // A diamond that has been counted must stay on the grid. The grid may hold more
                // than the map does, since a diamond has no value until it joins the others.
                Assert.Subset(diamonds.ToHashSet(), values.Keys.ToHashSet());
                Assert.Equal(joined.Count > 0, step["left_top_positions"] is not null);
                if (joined.Count > 0)
                {
                    // Newcomers enter at zero before the raise, so they end at one bet while the
                    // older ones gain one. Three diamonds of 200,000 joined by a fourth become
                    // three of 400,000 and one of 200,000. Add throws if a cell joins twice.
                    joined.ForEach(cell => values.Add(cell, 0));
                    foreach (var cell in values.Keys.ToArray())
                    {
                        values[cell] += Bet;
                    }

                    // The client needs one anchor for the joined group: it must be a diamond with
                    // none directly to its left.
                    var (column, row) = Assert.Single(Cells(step["left_top_positions"]));
                    Assert.Contains((column, row), diamonds);
                    Assert.DoesNotContain((column - 1, row), diamonds);
                }

                // Any new diamond sets the respins back to the starting number, even if it has not
                // joined the group; otherwise one is used up.
                left = diamonds.Count > held ? trigger : left - 1;
                held = diamonds.Count;
            }

            var isFull = held == 15;
            // A diamond that fills the last cell also resets the counter, so a full grid may end
            // the series with respins left.
            Assert.True(left == 0 || isFull);
            // Filling the 15 cells adds two bets for each cell, which is 6,000,000 at this bet.
            Assert.Equal(values.Values.Sum() + (isFull ? 2 * 15 * Bet : 0) + jackpots, (long)data["total_wins"]!);
        }
    }

    /// <summary>A tall wild covers others when it slides, and its column has fewer places than rows.</summary>
    [Fact]
    public void No_reel_shows_a_wild_beside_a_diamond_or_a_scatter()
    {
        var random = new Random(7);
        for (var spin = 0; spin < 3000; spin++)
        {
            var data = _machine.Spin(MachineState.Empty, new SpinRequest(Bet), random).Data;
            // A spin that starts a respin series has its first grid in the spin list, and any
            // other spin has it at the top level.
            var grid = (data["spin_list"]?[0] ?? data)["item_list"]!.AsArray()
                .Select(column => column!.AsArray().Select(id => (int)id!).ToList());
            Assert.All(grid.Where(column => column.Contains(Wild)),
                column => Assert.DoesNotContain(column, id => id is 0 or Diamond));
        }
    }

    /// <summary>Slides the diamonds together, each to an empty cell.</summary>
    private static Dictionary<(int Column, int Row), long> TakeTrigger(JsonNode trigger)
    {
        var row = (int)trigger["respin_row"]!;
        // A feature holds column, row, type and value. Only type "TB" brings its own value; the
        // others count as one bet here, and their jackpots are added separately.
        var values = trigger["bonus_features"]!.AsArray().ToDictionary(
            feature => (Column: (int)feature![0]!, Row: (int)feature[1]!),
            feature => (string)feature![2]! == "TB" ? long.Parse((string)feature[3]!) : Bet);
        // Only diamonds in the respin row take part. Both sides run by column, so the order of the
        // comparison is fixed.
        Assert.Equal(FindDiamonds(trigger).Where(cell => cell.Row == row), values.Keys.Order());
        foreach (var move in trigger["bonus_moves"]?.AsArray() ?? [])
        {
            Assert.True(values.Remove(((int)move![0]!, row), out var value));
            // Add throws if the target cell is still taken, so the moves must be applied in the
            // order given.
            values.Add(((int)move[1]!, row), value);
        }

        // The group has no gap when its span is one less than its size: columns 1, 2 and 3 give 3
        // - 1 = 2.
        Assert.Equal(values.Count - 1, values.Keys.Max(cell => cell.Column) - values.Keys.Min(cell => cell.Column));
        return values;
    }

    private static List<(int Column, int Row)> FindDiamonds(JsonNode step) =>
    [
        .. from column in step.Grid().Index()
           from cell in column.Item.Index()
           where cell.Item == Diamond
           select (column.Index, cell.Index),
    ];

    /// <summary>
    /// A missing list reads as empty, since steps without a join leave the property out.
    /// </summary>
    private static List<(int Column, int Row)> Cells(JsonNode? list) =>
        [.. (list as JsonArray ?? []).Select(cell => ((int)cell![0]!, (int)cell[1]!))];

    private JsonObject Spin(string wish, Random random) => _machine.Spin(
        MachineState.Empty,
        new SpinRequest(Bet) { Outcome = wish, JackpotData = _machine.Jackpots.At(.37, Bet) }, random).Data;
}
