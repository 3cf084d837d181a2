/*
 * Checks a machine whose coin stripes gain value over many spins and are paid when a board hits
 * them. The server keeps the raised rings by bet, and the client sends its own copy as a claim
 * with each spin. The tests start from a state with known raises, send a matching, an inflated, a
 * negative or an outdated claim, and recompute the win from the reply. A spin can raise a stripe
 * itself, and that raise counts in its own board.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.PuppyGrand;

namespace Rovav.Server.Tests.Machines.Games.PuppyGrand;

public sealed class PuppyGrandTests
{
    private const long Bet = 10_000;

    private static readonly Machine Pup = TestMachines.Find("PuppyGrand");

    /// <summary>Every stripe of coins has gained seven bets.</summary>
    private static readonly Ring Raised =
        Ring.CoinStripes.Aggregate(Ring.Plain, (ring, stripe) => ring.Raised(stripe, 7));

    [Theory]
    [InlineData("respin")]
    [InlineData("jackpot")]
    [InlineData("grand")]
    public void A_board_ends_after_three_misses_and_pays_each_stripe_that_it_hits_once(string outcome)
    {
        for (var seed = 0; seed < 40; seed++)
        {
            var reply = Spin(outcome, Raised.ToClaim(), seed);
            var respins = RespinsOf(reply.Data);
            int[] hits = [.. respins.SelectMany(respin => respin)];
            // Writes the series as text, x for a respin that hits and - for one that misses: hits
            // in the first and third respins and none in the next three read x-x---.
            var misses = string.Concat(respins.Select(respin => respin.Length == 0 ? '-' : 'x'));
            // Jackpots are listed in the order of their hits, with the grand last when all ten
            // stripes are hit.
            string[] jackpots =
                [.. hits.Select(Ring.JackpotOf).OfType<string>(), .. hits.Length == 10 ? ["grand"] : (string[])[]];

            Assert.Distinct(hits);
            // The board shows ten neighbouring stripes of a ring of 30. Adding 30 handles the
            // wrap: from index 25, stripe 3 is at (3 - 25 + 30) % 30 = 8.
            Assert.All(hits, stripe => Assert.InRange((stripe - reply.Data.Count("wheel_index") + 30) % 30, 0, 9));
            Assert.Matches(hits.Length == 10 ? "^(-{0,2}x)+$" : "^(-{0,2}x)+---$", misses);
            Assert.Equal(jackpots, reply.Data["jackpot_list"]!.AsArray().Select(win => (string?)win!["jackpot_type"]));
            Assert.Equal(Worth(reply.Data, Raised), reply.Data.Coins());
            // The board uses up the raises at its bet, so nothing is kept.
            Assert.Empty(reply.State.Get<KeptRings>().ByBet);
            // The claim matched the server's ring, so there is nothing to correct.
            Assert.False(reply.Data.ContainsKey("stripe_raises"));
        }
    }

    /// <summary>
    /// A claim that is too high is cut to the raises at the bet played, which are none if they were
    /// made at another bet. A negative one falls back to the plain ring.
    /// </summary>
    [Theory]
    [InlineData(1_000_000, Bet, true)]
    [InlineData(1_000_000, 2 * Bet, false)]
    [InlineData(-5, Bet, false)]
    public void A_claim_never_pays_more_than_was_raised_at_that_bet(int claimed, long raisedAt, bool paysRaises)
    {
        var reply = Spin("respin", new JsonArray([.. Enumerable.Repeat(claimed, 30).Select(value => (JsonNode)value)]),
            1, raisedAt);

        Assert.Equal(Worth(reply.Data, paysRaises ? Raised : Ring.Plain), reply.Data.Coins());
        Assert.Equal(paysRaises ? 7 : 0, (int?)reply.Data["stripe_raises"]!["1"] ?? 0);
        // Raises at the bet played are spent even if the claim gave them up, while those at
        // another bet stay.
        Assert.Equal(raisedAt != Bet, reply.State.Get<KeptRings>().ByBet.ContainsKey(raisedAt));
    }

    [Fact]
    public void A_client_that_has_lost_its_raises_is_told_them_and_the_new_one_is_kept()
    {
        var reply = Spin("raise", Ring.Plain.ToClaim(), 1);
        var (stripe, bets) = RaiseOf(reply.Data);

        // The correction holds the 7 from before the spin, without the raise that the spin itself
        // brings; entering again shows both.
        Assert.Equal(7, (int)reply.Data["stripe_raises"]![$"{stripe}"]!);
        Assert.Equal(7 + bets, (int)Pup.Enter(reply.State).Data["stripe_raises_by_bet"]![$"{Bet}"]![$"{stripe}"]!);
        Assert.Equal(Raised.ValueOf(stripe) + bets,
            MachineState.Parse(reply.State.ToJson()).Get<KeptRings>().At(Bet).ValueOf(stripe));
    }

    private static MachineReply Spin(string outcome, JsonNode claim, int seed, long raisedAt = Bet) => Pup.Spin(
        new MachineState { Own = new KeptRings().With(raisedAt, Raised) },
        new SpinRequest(Bet) { Outcome = outcome, Extra = claim },
        new Random(seed));

    private static int[][] RespinsOf(JsonObject reply) =>
        [.. reply["bonus_features"]!.AsArray()
            .Select(respin => respin!.AsArray().Select(stripe => (int)stripe!).ToArray())];

    /// <summary>
    /// Going through text reads the pair whether its values are sent as numbers or as strings.
    /// </summary>
    private static (int Stripe, int Bets) RaiseOf(JsonObject reply) =>
        (int.Parse($"{reply["bonus_increase"]![0]}", null), int.Parse($"{reply["bonus_increase"]![1]}", null));

    /// <summary>What the client shows for a spin with a board, whose own raise counts already.</summary>
    private static long Worth(JsonObject reply, Ring before)
    {
        var (raised, bets) = RaiseOf(reply);
        // Stripes are worth multiples of the bet, so they are multiplied by it, while line wins
        // and jackpots are already in coins.
        return reply.Coins("hit_line_wins")
            + (RespinsOf(reply).SelectMany(respin => respin).Sum(before.Raised(raised, bets).ValueOf) * Bet)
            + reply["jackpot_list"]!.AsArray().Sum(win => win!.Coins("jackpot_coins"));
    }
}
