/*
 * Adds up a series of counted respins as a client would and compares the results with the totals
 * in the same reply. Each case wishes for one outcome on one machine and plays 25 rounds, each
 * from the empty state, while one seeded generator runs on through them. The symbols of all steps
 * are gathered first, since the checks on the board, the wheel and the sum rest on them.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.CountedRespins;

namespace Rovav.Server.Tests.Machines.Games.CountedRespins;

/// <summary>What the clients of machines with counted respins take for granted.</summary>
public class CountedRespinsTests
{
    private const long Bet = 200_000;

    [Theory]
    [InlineData("RirEviv", "respin")]
    [InlineData("RirEviv", "extra")]
    [InlineData("RirEviv", "mystery")]
    [InlineData("RirEviv", "mysteryjackpot")]
    [InlineData("RirEviv", "wheel")]
    [InlineData("RirEviv", "wheeljackpot")]
    [InlineData("DuvidazOdor", "respin")]
    [InlineData("DuvidazOdor", "pick")]
    [InlineData("DuvidazOdor", "wheel")]
    [InlineData("DuvidazOdor", "wheeljackpot")]
    public void The_clients_own_count_and_sum_agree_with_the_series(string name, string wish)
    {
        var machine = TestMachines.Find(name);
        var rules = (CountedRespinsData)machine.Data;
        var random = new Random(5);
        for (var round = 0; round < 25; round++)
        {
            var request = new SpinRequest(Bet) { Outcome = wish, JackpotData = machine.Jackpots.At(.37, Bet) };
            var data = machine.Spin(MachineState.Empty, request, random).Data;
            var steps = data["spin_list"]!.AsArray();
            var symbols = steps.SelectMany(step => step!["bonus_features"] as JsonArray ?? []).ToList();
            var (first, extra, respins) = ((int)steps[0]!["bonus_count"]!, (int)data["random_spins"]!,
                (int)data["respin_count"]!);
            var wheel = data["wheel_result"];
            // Without a wheel the multiplier is 1 and the jackpot empty, so the sum below is just
            // that of the symbols.
            var (multiplier, jackpot) = ((int?)wheel?[rules.MultiplierMember] ?? 1, (string?)wheel?["jackpot"] ?? "");

            // A cell may be listed once in the whole series, so a step must not repeat symbols
            // held from earlier steps.
            Assert.Equal(symbols.Count, symbols.DistinctBy(symbol => ((int)symbol![0]!, (int)symbol[1]!)).Count());
            Assert.Equal(symbols.Count == 5 * rules.Rows, wheel is not null);
            // A full board brings the wheel and may end the series early; otherwise every respin
            // is played.
            Assert.InRange(respins, wheel is null ? first + extra : 1, first + extra);
            Assert.Equal(respins > first, extra > 0);
            // The multiplier applies to the symbols and not to the wheel's own jackpot: symbols of
            // 600,000, a multiplier of 2 and a jackpot of 1,000,000 make 2,200,000.
            Assert.Equal((symbols.Sum(Worth) * multiplier) + (jackpot.Length > 0 ? Jackpot(jackpot) : 0),
                (long)data["total_wins"]!);

            long Jackpot(string tier) =>
                (long)data["jackpot_list"]!.AsArray().First(win => (string)win![0]! == tier)![1]!;
            long Worth(JsonNode? symbol) =>
                (string)symbol![2]! == "TB" ? long.Parse((string)symbol[3]!) : Jackpot((string)symbol[3]!);
        }
    }
}
