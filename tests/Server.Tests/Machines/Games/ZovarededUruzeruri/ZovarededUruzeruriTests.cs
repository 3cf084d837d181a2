/*
 * Checks the free spins of one machine, where the three middle reels act as one giant symbol, and
 * the coin series that such a symbol can start. A client model plays whole rounds with a wish for
 * the outcome, and the tests look through its replies after skipping the trigger.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.ZovarededUruzeruri;

public sealed class ZovarededUruzeruriTests
{
    private const long Bet = 200_000;

    /// <summary>The cells that a series in a free spin has.</summary>
    private static readonly (int, int)[] SevenCells = [(0, 0), (0, 1), (0, 2), (2, 1), (4, 0), (4, 1), (4, 2)];

    private static readonly Machine Rails = TestMachines.Find("ZovarededUruzeruri");

    [Fact]
    public void A_free_spin_shows_one_symbol_on_its_three_middle_reels()
    {
        var client = ClientModel.For(Rails, Bet);
        for (var round = 0; round < 40; round++)
        {
            client.PlayRound("retrigger");
            foreach (var spin in client.Replies.Skip(1).SelectMany(reply => reply.Results())
                .Where(data => data["item_list"] is not null))
            {
                var grid = spin.Grid();
                // All nine cells of the middle reels must agree, which is why the count below
                // needs to look at only one of them.
                Assert.Single(grid[1..4].SelectMany(column => column).Distinct());
                // A giant ticket counts as three and each outer reel adds at most one. With one
                // outer ticket that makes four, which wins ten spins.
                var tickets = (grid[2][0] == 0 ? 3 : 0) + (grid[0].Contains(0) ? 1 : 0) + (grid[4].Contains(0) ? 1 : 0);
                Assert.Equal(tickets switch { < 3 => 0, 3 => 8, 4 => 10, _ => 15 }, spin.Count("free_spin_count"));
            }
        }
    }

    [Fact]
    public void A_giant_headlamp_starts_a_series_on_seven_cells_that_is_paid_with_the_free_game()
    {
        var client = ClientModel.For(Rails, Bet);
        for (var round = 0; round < 400; round++)
        {
            client.PlayRound("giant");
            foreach (var reply in client.Replies.Skip(1).Where(reply => reply.Data.ContainsKey("spin_list")))
            {
                var lamps = reply.Results().SelectMany(Lamps).ToList();
                var cells = lamps.Select(lamp => ((int)lamp[0]!, (int)lamp[1]!)).ToList();
                var jackpots = reply.Data["jackpot_list"]!.AsArray();
                var grands = jackpots.Count(win => (string?)win!["jackpot_type"] == "grand");

                Assert.Equal(cells.Distinct().Order(), cells.Order());
                Assert.All(cells, cell => Assert.Contains(cell, SevenCells));
                // No cell of the second or fourth reel is among the seven, so the giant lamp is
                // listed once, at the centre, and must be there from the first result.
                Assert.Contains((2, 1), Lamps(reply.Results()[0]).Select(lamp => ((int)lamp[0]!, (int)lamp[1]!)));
                // Only a series that fills all seven cells wins the grand, and it wins just one.
                Assert.Equal((cells.Count, cells.Count == 7 ? 1 : 0),
                    (reply.Results()[^1].Count("bonus_count"), grands));
                // A lamp without a number adds nothing here, since jackpots are summed from their
                // own list. The reply credits 0 because the coins are paid with the free game.
                Assert.Equal(reply.Data.Coins(),
                    lamps.Sum(lamp => lamp[3].Number() ?? 0) + jackpots.Sum(win => win!.Coins("jackpot_coins")));
                Assert.Equal(0, reply.Credit);
            }
        }
    }

    private static IEnumerable<JsonNode> Lamps(JsonNode result) =>
        (result["bonus_features"] as JsonArray ?? []).OfType<JsonNode>();
}
