/*
 * Checks the held symbols, the free spins and the coin collection that grows from spin to spin.
 * Worth recomputes what a result's bonus symbols are worth, and the tests compare it with both the
 * paid total and the CoinCollection kept in the machine's state. The collection test passes that
 * state from one spin to the next by hand, then claims the coffer with a forged amount.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.ZazodezuViduvoz;

namespace Rovav.Server.Tests.Machines.Games.ZazodezuViduvoz;

/// <summary>What the client of Comet Coffer takes for granted, and what a forger can't get.</summary>
public class ZazodezuViduvozTests
{
    private const long Bet = 10_000;

    private static readonly Machine Machine = TestMachines.Find("ZazodezuViduvoz");

    /// <summary>Without a claim the jackpots stand at their bases.</summary>
    private static readonly Dictionary<string, long> JackpotBets =
        new() { ["mini"] = 5, ["minor"] = 10, ["major"] = 100, ["grand"] = 1000 };

    [Theory]
    [InlineData("respin")]
    [InlineData("jackpot")]
    [InlineData("fullscreen")]
    public void A_series_labels_every_held_symbol_pays_their_sum_and_feeds_the_collection_once(string wish)
    {
        var random = new Random(3);
        for (var round = 0; round < 40; round++)
        {
            var reply = Machine.Spin(MachineState.Empty, new SpinRequest(Bet) { Outcome = wish }, random);
            var results = reply.Results().ToList();

            // Both sides are sorted, because the order in which the reply lists its symbols
            // doesn't matter, just that none is missing or extra.
            Assert.All(results, result => Assert.Equal(
                Grid(result).Cells(symbol => symbol == 2).Order(),
                result["bonus_features"]!.AsArray().Select(bonus => ((int)bonus![0]!, (int)bonus[1]!)).Order()));
            // The last result lists all held symbols again, so its worth alone is the total;
            // adding up the steps would count symbols repeatedly.
            Assert.Equal(Worth(results[^1]), reply.Data.Coins());
            Assert.Equal(results[0].Coins(), results[0].Coins("hitline_win"));
            // The collection takes a hundredth of the first result: a single mini of 5 * 10,000
            // adds 500 coins. Times stays at 1 however many steps follow.
            Assert.Equal(new CoinCollection { Coins = Worth(results[0]) / 100, Times = 1 },
                reply.State.Get<CoinCollection>());
        }
    }

    [Fact]
    public void Free_spins_need_full_reels_have_only_bonus_symbols_on_the_fifth_and_collect_nothing()
    {
        var client = ClientModel.For(Machine, Bet);
        for (var round = 0; round < 30; round++)
        {
            client.PlayRound("freespin");
            var spins =
                client.Replies.Where(
                    reply => reply.Data.ContainsKey("item_list") || reply.Data.ContainsKey("spin_list")).ToList();

            // Three to five reels full of symbol 0 must stand in the spin that wins the free
            // spins.
            Assert.InRange(Grid(spins[0].Data).Count(column => column.All(symbol => symbol == 0)), 3, 5);
            Assert.All(spins[1..], spin => Assert.Equal([2, 2, 2], Grid(spin.Results().First())[4]));
            // The state after the first spin and the state at the end must hold the same
            // collection.
            Assert.Equal(spins[0].State.Get<CoinCollection>(), client.State.Get<CoinCollection>());
        }
    }

    [Fact]
    public void The_collection_pays_what_was_shown_at_each_bet_once_and_only_when_it_is_full()
    {
        var random = new Random(5);
        var forged = new ActionRequest("collect", new JsonObject { ["coins"] = long.MaxValue, ["md5"] = "0" });
        var (state, shown) = (MachineState.Empty, 0L);
        // Counts the spins that showed bonus symbols, not all spins, so the loop has no step of
        // its own.
        for (var times = 0; times < 200;)
        {
            // The claim is tried before every spin and refused until the count reaches 200.
            Assert.Equal(MachineReply.Refused, Machine.Act(state, forged, random).Code);

            // The player raises his bet just before the coffer opens.
            var bet = times < 199 ? Bet : 100 * Bet;
            var reply = Machine.Spin(state, new SpinRequest(bet), random);
            var worth = Worth(reply.Results().First(), bet);
            // Free games are dropped so that the next spin is again a plain bet. Worth is divided
            // spin by spin, as rounding the sum once could give another number, and Sign adds 1
            // for a spin with bonus symbols and 0 for one without.
            state = reply.State with { FreeGames = [] };
            (shown, times) = (shown + (worth / 100), times + Math.Sign(worth));
        }

        var paid = Machine.Act(state, forged, random);

        Assert.Equal(shown, (long)Machine.Enter(state).Data["coin_collection"]!["coins"]!);
        // The credit is what was shown, not the claimed maximum. Had it been reckoned at the
        // latest bet, the raise at the end would show here.
        Assert.Equal((shown, shown), (paid.Credit, paid.Data.Coins("coins")));
        Assert.Equal(0, Machine.Act(paid.State, forged, random).Credit);
    }

    private static int[][] Grid(JsonNode result) =>
        [.. result["item_list"]!.AsArray()
            .Select(column => column!.AsArray().Select(symbol => (int)symbol!).ToArray())];

    /// <summary>
    /// A jackpot symbol carries a tier's name, worth its base times the bet; any other carries its
    /// coins as text.
    /// </summary>
    private static long Worth(JsonNode result, long bet = Bet) => result["bonus_features"]!.AsArray().Sum(bonus =>
        (string)bonus![2]! == "JP" ? JackpotBets[(string)bonus[3]!] * bet : long.Parse((string)bonus[3]!));
}
