/*
 * Spins the wallet game with wishes that bring respins and compares the first board of each reply
 * with the prize announced for its mystery wallets. Wallets are read as column, row, type and
 * value, and a local function turns both kinds of prize into coins.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.RirEviv;

/// <summary>What the client of Plump Wallet takes for granted, beside the rules of all counted respins.</summary>
public class RirEvivTests
{
    private const long Bet = 200_000;
    private const int Mystery = 30;

    [Theory]
    [InlineData("respin")]
    [InlineData("mystery")]
    [InlineData("mysteryjackpot")]
    public void All_mystery_wallets_hold_the_one_prize_that_the_strip_shows(string wish)
    {
        var machine = TestMachines.Find("RirEviv");
        var random = new Random(5);
        for (var round = 0; round < 25; round++)
        {
            var request = new SpinRequest(Bet) { Outcome = wish, JackpotData = machine.Jackpots.At(.37, Bet) };
            var data = machine.Spin(MachineState.Empty, request, random).Data;
            var steps = data["spin_list"]!.AsArray();
            var mysteries = steps[0]!["bonus_features"]!.AsArray()
                .Where(wallet => (int)steps[0]!["item_list"]![(int)wallet![0]!]![(int)wallet[1]!]! == Mystery)
                .ToList();

            // The prize is announced exactly when the first board holds a mystery wallet.
            Assert.Equal(mysteries.Count > 0, data.ContainsKey("mystery_bonus"));
            // The announced prize is in bets. The whole-number division drops a part of a bet, so
            // 2,050,000 coins at 200,000 count as 10.
            Assert.All(mysteries, wallet => Assert.Equal((long)data["mystery_bonus"]![1]!, Worth(wallet) / Bet));
            Assert.DoesNotContain(
                Mystery, steps.Skip(1).SelectMany(step => step!["item_list"]!.AsArray())
                    .SelectMany(reel => reel!.AsArray()).Select(id => (int)id!));

            // "TB" wallets hold their coins as text; others name a jackpot, whose coins stand in
            // the reply's jackpot list.
            long Worth(JsonNode? wallet) => (string)wallet![2]! == "TB"
                ? long.Parse((string)wallet[3]!)
                : (long)data["jackpot_list"]!.AsArray().First(win => (string)win![0]! == (string)wallet[3]!)![1]!;
        }
    }
}
