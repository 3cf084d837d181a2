/*
 * Checks a series with lightning, the extra rules of free spins, and the ceilings of the jackpots.
 * The series test recomputes the total from the reply's JSON, as a client would, while the other
 * two read lines and jackpots from the machine's outcome. All of them draw from one seeded random
 * source per instance, so the order of the spins decides what they meet.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.Zevi;

public sealed class ZeviTests
{
    private const long Bet = 100_000;

    private readonly Machine _machine = TestMachines.Find("Zevi");
    private readonly Random _random = new(1);

    [Theory]
    [InlineData("lightning")]
    [InlineData("roller")]
    [InlineData("grand")]
    public void A_series_pays_what_its_symbols_show_and_lightning_takes_the_queue_in_order(string wish)
    {
        for (var round = 0; round < 20; round++)
        {
            var reply = _machine.Spin(MachineState.Empty, new(Bet) { Outcome = wish }, _random);
            var symbols = reply.Results().SelectMany(result => result["bonus_features"] as JsonArray ?? [])
                .Select(entry => (Kind: $"{entry![2]}", Reward: $"{entry[3]}")).ToList();
            var queue = reply.Data["lightning_list"]!.AsArray().Select(prize => $"{prize}").ToList();
            var struck = symbols.Where(symbol => symbol.Kind == "LK").Select(symbol => symbol.Reward).ToList();
            var jackpots = reply.Data["jackpot_list"]!.AsArray();
            // Coins are written as digits, so a reward that begins with a letter names a jackpot.
            var named = symbols.Select(symbol => symbol.Reward).Where(reward => char.IsLetter(reward[0])).ToList();

            // Its length must not tell how much lightning is to come.
            Assert.Equal(20, queue.Count);
            // The rewards of the LK symbols, in the order they landed, must be the first ones of
            // the queue.
            Assert.Equal(struck, queue.Take(struck.Count));

            // The client shows the grand before all symbols, so one on a symbol would count twice.
            Assert.DoesNotContain("grand", queue.Concat(named));
            // Fifteen symbols add a grand, which no symbol names. The order counts as well:
            // jackpots follow their symbols and the grand comes last.
            Assert.Equal(
                symbols.Count == 15 ? [.. named, "grand"] : named, jackpots.Select(win => $"{win!["jackpot_type"]}"));
            Assert.Equal(
                symbols.Sum(symbol => long.TryParse(symbol.Reward, out var coins) ? coins : 0)
                + jackpots.Sum(win => win!.Coins("jackpot_coins")),
                reply.Data.Coins());
        }
    }

    [Fact]
    public void Only_free_spins_double_lines_with_wilds_and_add_spins_for_two_scatters()
    {
        // The 7 must match the FreeSpinId of the requests below.
        var free = MachineState.Empty.With(new FreeGame(7, Bet, 8, 8, 0, 0));
        var seen = new HashSet<(bool IsFree, int Multiplier)>();
        for (var spin = 0; spin < 4000; spin++)
        {
            var isFree = spin % 2 == 0;
            var request = new SpinRequest(Bet) { IsFreeSpin = isFree, FreeSpinId = 7 };
            var outcome = _machine.Play(isFree ? free : MachineState.Empty, request, _random)!.Outcome;

            // Two scatters are enough in a free spin, while a paid one needs three.
            Assert.Equal(outcome.Scatters >= (isFree ? 2 : 3), outcome.WinsFreeSpins);
            foreach (var line in outcome.Lines)
            {
                // A wild is symbol 1, and one in the line is enough. More of them don't double
                // again, so a pay of 10 becomes 20 with two wilds as with one.
                var factor = isFree && line.Cells.Any(cell => outcome.Grid[cell.Column][cell.Row] == 1) ? 2 : 1;
                Assert.Equal(factor * _machine.Data.Pays[line.Symbol][line.Length - 1], line.Reward);
                seen.Add((isFree, factor));
            }
        }
        // The three are a paid line at factor 1 and free lines at 1 and 2, so each case was met; a
        // paid line at 2 is ruled out by the factor above.
        Assert.Equal(3, seen.Count);
    }

    [Fact]
    public void A_forged_meter_raises_no_prize_of_any_kind_of_symbol_above_its_ceiling()
    {
        var forged = new JsonObject { ["mini"] = long.MaxValue, ["minor"] = "9e17", ["major"] = long.MaxValue };
        for (var round = 0; round < 100; round++)
        {
            var request = new SpinRequest(Bet) { Outcome = "jackpot", JackpotData = forged };
            // AllJackpots gathers the wins of a whole outcome, so the range is checked for each of
            // them, with the tier's limits scaled by the bet.
            Assert.All(
                _machine.Play(MachineState.Empty, request, _random)!.Outcome.AllJackpots,
                win => Assert.InRange(
                    win.Coins, Bet * _machine.Jackpots[win.Tier].Min, Bet * _machine.Jackpots[win.Tier].Max!.Value));
        }
    }
}
