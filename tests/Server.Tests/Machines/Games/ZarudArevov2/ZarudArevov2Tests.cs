/*
 * Checks how pearls open rows, what they pay and how far a claimed jackpot meter can go. The first
 * two tests play whole rounds through a ClientModel and recompute the totals from the pearls
 * listed in the replies, which Pearls reads as an empty list where there are none. The third goes
 * to the machine's own outcome instead. Counters kept across the rounds show that the rare cases
 * did occur.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.ZarudArevov2;

/// <summary>What the client of Ember Steps takes for granted.</summary>
public sealed class ZarudArevov2Tests
{
    private const int Pearl = 2;

    private static readonly Machine Temple = TestMachines.Find("ZarudArevov2");

    /// <summary>
    /// A column has four entries below the grid; pearls count and pay only in open rows, also the grand one.
    /// </summary>
    [Theory]
    [InlineData(10_000, 5)]
    [InlineData(1_000_000, 4)]
    public void A_series_begins_with_enough_pearls_for_the_bet_and_pays_those_in_open_rows(long bet, int least)
    {
        var client = ClientModel.For(Temple, bet, Temple.LevelFor(bet));
        var fewest = int.MaxValue;
        var unpaid = 0;
        for (var round = 0; round < 150; round++)
        {
            client.PlayRound("respin");
            var reply = client.Replies[0];
            foreach (var element in reply.Results())
            {
                // Of the 12 entries in a column the first four are dropped, so index 0 is the
                // first of eight rows that can open.
                var grid = element.Grid().Select(column => column[4..]).ToArray();
                var open = grid.Sum(
                    column => column.Take(element.Count("unlock_rows")).Count(symbol => symbol == Pearl));
                Assert.All(element.Grid(), column => Assert.Equal(12, column.Length));
                // Four open pearls add a row to the base of three, held between 4 and 8: 3 pearls
                // give 4 rows, 8 give 5, and 20 or more give 8.
                Assert.Equal((open, Math.Clamp((open / 4) + 3, 4, 8)),
                    (element.Count("unlock_bonus"), element.Count("unlock_rows")));
                Assert.All(Pearls(element), pearl => Assert.Equal(Pearl, grid[(int)pearl[0]!][(int)pearl[1]!]));
            }
            var rows = reply.Results()[^1].Count("unlock_rows");
            // Sorted by the rows open at the very end, because a pearl that landed in a closed row
            // is paid if that row opens later.
            var pearls = reply.Results().SelectMany(Pearls).ToLookup(pearl => (int)pearl[1]! < rows);
            var jackpots = reply.Data["jackpot_list"]!.AsArray();
            unpaid += pearls[false].Count();
            fewest = Math.Min(fewest, Pearls(reply.Results()[0]).Count());

            Assert.Equal(pearls[true].Count(pearl => (string?)pearl[2] == "JP"), jackpots.Count);
            // Number gives null for a pearl that names a jackpot, and the coins then come from the
            // first win of that name.
            Assert.Equal(
                pearls[true].Sum(pearl => pearl[3].Number()
                    ?? (long)jackpots.First(win => (string?)win![0] == (string?)pearl[3])![1]!),
                reply.Data.Coins());
        }
        // Equality needs both that no series starts with fewer and that one of the 150 starts with
        // just this many.
        Assert.Equal(least, fewest);
        // Without a pearl left in a closed row, the rounds would not have tested that such pearls
        // go unpaid.
        Assert.True(unpaid > 0);
    }

    [Fact]
    public void In_free_spins_pearls_pay_their_coins_at_once_and_start_no_series()
    {
        var client = ClientModel.For(Temple, 10_000);
        var most = 0;
        for (var round = 0; round < 60; round++)
        {
            client.PlayRound(round % 2 == 0 ? "collect" : "retrigger");
            // The first reply comes before the free spins, and replies without a grid have no
            // pearls to check.
            foreach (var spin in client.Replies.Skip(1).Select(reply => reply.Data)
                .Where(data => data.ContainsKey("item_list")))
            {
                Assert.All(Pearls(spin), pearl => Assert.Equal("TB", (string?)pearl[2]));
                Assert.Equal(Pearls(spin).Sum(pearl => pearl[3].Number()!.Value) + spin.Coins("hit_line_wins"),
                    spin.Coins());
                most = Math.Max(most, Pearls(spin).Count());
            }
        }
        Assert.True(most >= 5, "Not even with enough pearls for a series.");
    }

    /// <summary>The meters come from the player's computer, under a name of this machine's own.</summary>
    [Fact]
    public void A_forged_meter_pays_no_more_than_its_ceiling()
    {
        // Three kinds of bad claim: the largest number, a number written as text, and a negative
        // one.
        var forged = new JsonObject { ["mini"] = long.MaxValue, ["minor"] = "9e17", ["major"] = -1 };
        for (var seed = 0; seed < 60; seed++)
        {
            var request = new SpinRequest(10_000) { Outcome = "jackpot", JackpotData = forged };
            // The lower bound matters too, since a negative claim must not pull a prize below the
            // tier's minimum.
            Assert.All(
                Temple.Play(MachineState.Empty, request, new Random(seed))!.Outcome.AllJackpots,
                win => Assert.InRange(win.Coins, 10_000 * Temple.Jackpots[win.Tier].Min,
                    10_000 * Temple.Jackpots[win.Tier].Max!.Value));
        }
    }

    private static IEnumerable<JsonNode> Pearls(JsonNode result) =>
        (result["bonus_features"] as JsonArray ?? []).OfType<JsonNode>();
}
