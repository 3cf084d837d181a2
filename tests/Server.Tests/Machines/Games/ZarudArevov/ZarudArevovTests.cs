/*
 * Checks the machine's replies against the sums and rules by which a client would show them. The
 * series test and the scatter test read single spins through Bonuses and Symbols, which flatten a
 * result's JSON, while the pyramid test lets a ClientModel play whole rounds with their free
 * spins. The last test claims a huge jackpot meter and expects the ceiling. Random seeds are
 * fixed, so a failure comes back on the next run.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.ZarudArevov;

/// <summary>What the client of Dune Squall takes for granted.</summary>
public class ZarudArevovTests
{
    private const long Bet = 120_000;

    private static readonly Machine Machine = TestMachines.Find("ZarudArevov");

    [Theory]
    [InlineData("respin")]
    [InlineData("alldouble")]
    [InlineData("jackpot")]
    public void A_series_fits_three_marks_and_pays_what_the_client_adds_up(string wish)
    {
        var random = new Random(3);
        for (var round = 0; round < 60; round++)
        {
            var reply = Machine.Spin(MachineState.Empty, new SpinRequest(Bet) { Outcome = wish }, random);
            // A result lists the bonuses that are new in its step, so all steps together make up
            // what is held at the end.
            var steps = reply.Results().Select(result => Bonuses(result).ToList()).ToList();
            var held = steps.SelectMany(step => step).ToList();
            var marks = held.Count(bonus => bonus.Factor == 2);
            var jackpots = reply.Data["jackpot_list"]!.AsArray();

            Assert.DoesNotContain(steps[0], bonus => bonus.Factor == 2);
            // Three marks and twelve other bonuses come to 15, the full grid.
            Assert.True(steps[0].Count >= 6 && marks <= 3 && held.Count - marks <= 12);
            // A series ends either with all 15 held or after three steps in a row that bring
            // nothing.
            Assert.True(held.Count == 15 || steps[^3..].TrueForAll(step => step.Count == 0));
            Assert.Equal(steps.Select(step => step.Count),
                reply.Results().Select(result => result.Count("bonus_count")));
            Assert.DoesNotContain(2, reply.Results().SelectMany(Symbols));
            Assert.Equal(
                held.Count switch { 15 => ["grand"], 14 => ["major"], 13 => ["minor"], _ => (string[])[] },
                jackpots.Select(win => (string)win!["jackpot_type"]!));
            // With three marks everything held is doubled; with fewer, a marked bonus doubles
            // itself alone. Coins of 100 and a marked 200 come to 500.
            Assert.Equal(
                held.Sum(bonus => bonus.Coins * (marks == 3 ? 2 : bonus.Factor)) + jackpots.Sum(win =>
                    win!.Coins("jackpot_coins")),
                reply.Data.Coins());
        }
    }

    [Fact]
    public void A_pyramid_comes_alone_in_a_free_spin_and_multiplies_only_the_lines_through_it()
    {
        var client = ClientModel.For(Machine, Bet);
        var lines = DataFile.Read<int[][]>("Data/lines50.json");
        for (var round = 0; round < 40; round++)
        {
            client.PlayRound("pyramid");
            Assert.Null(client.Replies[0].Data["pyramid"]);
            foreach (var result in client.Replies.SelectMany(reply => reply.Results()).Where(result =>
                result["pyramid"] is not null))
            {
                var pyramid = result["pyramid"]!.AsArray().Select(number => (int)number!).ToArray();
                // Lines, symbols' lengths and pay columns count from 1, reels and rows from 0. The
                // pyramid multiplies a line that is long enough to reach its reel and crosses it
                // at its row: on reel 2 it can't touch a line of length 2, but may touch one of
                // length 3.
                var reward = (result["hit_lines"]?.AsArray() ?? []).Sum(line =>
                    Machine.Data.Pays[(int)line![1]!][(int)line[2]! - 1]
                    * (pyramid[0] < (int)line[2]!
                        && lines[(int)line[0]! - 1][pyramid[0]] == pyramid[1] ? pyramid[2] : 1));

                Assert.Empty(Bonuses(result));
                // Rewards are worth a 120th of the bet, so at this bet a reward of 5 pays 5,000
                // coins.
                Assert.Equal(reward * Bet / 120, result.Coins());
            }
        }
    }

    [Fact]
    public void Scatters_and_wilds_win_free_spins_by_their_reels_from_the_left()
    {
        var random = new Random(4);
        for (var spin = 0; spin < 5000; spin++)
        {
            var result = Machine.Spin(MachineState.Empty, new SpinRequest(Bet), random).Results().First();
            // A reel counts while its lowest symbol is 0 or 1. The first reel with neither ends
            // the run, whatever lies to its right.
            var reels = Symbols(result).Chunk(3).TakeWhile(column => column.Min() <= 1).Count();

            Assert.Equal(Machine.Data.FreeSpins.GetValueOrDefault(reels), result.Count("free_spin_count"));
        }
    }

    [Theory]
    [InlineData("grand", 306)]
    [InlineData("major", 83.3)]
    [InlineData("minor", 15)]
    public void A_forged_meter_wins_no_more_than_a_full_one(string tier, decimal most)
    {
        var request = new SpinRequest(Bet) { Outcome = tier, JackpotData = new JsonObject { [tier] = 1L << 60 } };

        var reply = Machine.Spin(MachineState.Empty, request, new Random(2));

        // An exact match, not a range: the claim of 2^60 is cut to the ceiling itself, for the
        // grand 306 * 120,000 = 36,720,000 coins.
        Assert.Equal(most * Bet, reply.Data["jackpot_list"]![0]!.Coins("jackpot_coins"));
    }

    private static IEnumerable<(long Coins, int Factor)> Bonuses(JsonNode result) =>
        (result["bonus_features"]?.AsArray() ?? []).Select(pair => ((long)pair![0]!, (int)pair[1]!));

    private static IEnumerable<int> Symbols(JsonNode result) =>
        result["item_list"]!.AsArray().SelectMany(column => column!.AsArray()).Select(symbol => (int)symbol!);
}
