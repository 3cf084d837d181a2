/*
 * Plays a wished series again from the machine's reply alone and checks that it adds up. The test
 * walks the results in order with two pieces of running state: the held cells with their coins,
 * and the number of open rows. CellOf reads a cell from an entry, and ColumnOf turns the held
 * cells back into the column that the reply should show.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.VozaViru;

public sealed class VozaViruTests
{
    private const long Bet = 10_000;

    private readonly Machine _machine = TestMachines.Find("VozaViru");
    private readonly Random _random = new(1);

    /// <summary>
    /// The wish for a jackpot lets so many symbols land that grids fill, where props are most likely to go wrong.
    /// </summary>
    [Theory]
    [InlineData("row")]
    [InlineData("fire")]
    [InlineData("jackpot")]
    public void A_series_replayed_as_the_client_does_comes_to_its_total(string wish)
    {
        for (var round = 0; round < 150; round++)
        {
            var reply = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random);
            var results = reply.Results();
            Dictionary<(int Column, int Row), long?> held = [];
            var rows = 3;
            foreach (var (index, result) in results.Index())
            {
                var landed = (result["bonus_features"] as JsonArray ?? [])
                    .Select(entry => (Cell: CellOf(entry), Kind: $"{entry![2]}", Reward: $"{entry[3]}")).ToList();
                var props = landed.Where(symbol => symbol.Kind is "ROW" or "FIRE").ToList();
                Assert.All(landed, symbol => Assert.InRange(symbol.Cell.Row, 0, rows - 1));
                Assert.Equal(props, props.DistinctBy(prop => prop.Kind));
                Assert.True(
                    props.Count == 0 || (index > 0 && index < results.Count - 1), "This prop would never be played.");

                // A null marks a jackpot, whose coins stand in jackpot_list instead. Add throws if
                // a symbol lands on a cell that is already held.
                landed.ForEach(symbol => held.Add(symbol.Cell, symbol.Kind == "JP" ? null : long.Parse(symbol.Reward)));
                foreach (var target in (result["bonus_fires"] as JsonArray ?? []).Select(CellOf))
                {
                    Assert.Contains(props, prop => prop.Kind == "FIRE");
                    Assert.DoesNotContain(props, prop => prop.Cell == target);
                    // Doubling works on the stored value, so a cell hit by two fires ends at four
                    // times its coins. A jackpot's null fails here.
                    held[target] = 2 * Assert.NotNull(held[target]);
                }
                // Raised after the range check above, so what lands together with a ROW must still
                // fit the old height.
                rows += props.Count(prop => prop.Kind == "ROW");
                if (index > 0)
                {
                    // The running count may pass the grid's height: four ROW props give 3 + 4 = 7,
                    // shown as 6.
                    Assert.Equal(Math.Min(rows, 6), result.Count("rows"));
                    Assert.Equal(new int[5][].Select((_, column) => ColumnOf(held, column)), result.Grid());
                }
            }
            var jackpots = reply.Data["jackpot_list"]!.AsArray();
            Assert.Equal(held.Values.Count(coins => coins is null), jackpots.Count);
            // Sum skips the nulls, so a jackpot is counted once, from its own list.
            Assert.Equal(held.Values.Sum() + jackpots.Sum(win => win!.Coins("jackpot_coins")), reply.Data.Coins());
        }
    }

    private static int[] ColumnOf(Dictionary<(int Column, int Row), long?> held, int column) =>
        [.. Enumerable.Range(0, 6).Select(row => held.ContainsKey((column, row)) ? 2 : -1)];

    private static (int Column, int Row) CellOf(JsonNode? entry) => ((int)entry![0]!, (int)entry[1]!);
}
