/*
 * Checks a picked series that is played as a free spin, and the limit on jackpot meters. The first
 * test passes the state from the trigger through the spin to the collection, and tries the last
 * two again to show that neither can be repeated. The second compares a huge meter with a full one
 * in spins of equal seed.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.RadazuZovu;

/// <summary>What the clients of Savanna Sparks and of its twin take for granted.</summary>
public class RadazuZovuTests
{
    private const long Bet = 200_000;

    [Fact]
    public void A_picked_series_is_one_free_spin_that_ends_with_six_or_more_and_is_paid_once()
    {
        var machine = TestMachines.Find("RadazuZovu");
        var random = new Random(5);
        for (var round = 0; round < 100; round++)
        {
            var trigger = machine.Spin(MachineState.Empty, new SpinRequest(Bet) { Outcome = "feature" }, random);
            var game = Assert.Single(trigger.State.FreeGames);

            // The request names a higher bet than the one that won the game.
            var request = new SpinRequest(10 * Bet) { IsFreeSpin = true, FreeSpinId = game.Id };
            var series = machine.Spin(trigger.State, request, random);
            var paid = machine.Collect(series.State, "freespin", game.Id);

            // The series opens with too few symbols, 1 to 5, and must end with at least 6 of the
            // 15 cells filled.
            Assert.InRange((int)series.Data["spin_list"]![0]!["bonus_count"]!, 1, 5);
            Assert.InRange((int)series.Data["bonus_count"]!, 6, 15);
            // Neither spin credits anything, since the wins of both wait for the collection, which
            // pays their sum once.
            Assert.Equal((0, 0), (trigger.Credit, series.Credit));
            Assert.Equal((long)trigger.Data["total_wins"]! + (long)series.Data["total_wins"]!, paid.Credit);
            // The state after the series no longer allows that free spin, and any code but 0 means
            // that the request was turned down.
            Assert.NotEqual(0, machine.Spin(series.State, request, random).Code);
            Assert.NotEqual(0, machine.Collect(paid.State, "freespin", game.Id).Code);
        }
    }

    [Theory]
    [InlineData("RudovAdira")]
    [InlineData("RadazuZovu")]
    public void A_forged_meter_wins_no_more_than_a_full_one(string name)
    {
        var machine = TestMachines.Find(name);
        // Claims 2 to the power of 60 coins for each tier, a number so high that careless
        // multiplying would overflow a long.
        var forged = new JsonObject(
            machine.Jackpots.Tiers.Select(tier => KeyValuePair.Create(tier.Name, (JsonNode?)(1L << 60))));

        Assert.Equal(Paid(machine.Jackpots.At(1, Bet)), Paid(forged));

        long Paid(JsonObject meters) => machine.Spin(
            MachineState.Empty, new SpinRequest(Bet) { Outcome = "grand", JackpotData = meters }, new Random(2)).Credit;
    }

    /// <summary>The client would skip the opening of a series in such a game.</summary>
    [Fact]
    public void RudovAdira_never_awards_exactly_one_free_spin() =>
        Assert.DoesNotContain(1, TestMachines.Find("RudovAdira").Data.FreeSpins.Values);
}
