using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Games.RirEviv;

/// <summary>What the client of Plump Wallet takes for granted.</summary>
public class RirEvivTests
{
    private const long Bet = 200_000;

    private readonly Machine machine = TestMachines.Find("RirEviv");

    [Theory]
    [InlineData("respin")]
    [InlineData("extra")]
    [InlineData("mystery")]
    [InlineData("mysteryjackpot")]
    [InlineData("wheel")]
    [InlineData("wheeljackpot")]
    public void TheClientsOwnCountAndSumAgreeWithTheSeries(string wish)
    {
        var random = new Random(5);
        for (var round = 0; round < 25; round++)
        {
            var request = new SpinRequest(Bet) { Outcome = wish, JackpotData = machine.Jackpots.At(.37, Bet) };
            var data = machine.Spin(MachineState.Empty, request, random).Data;
            var steps = data["spin_list"]!.AsArray();
            var wallets = steps.SelectMany(step => step!["bonus_features"] as JsonArray ?? []).ToList();
            var (first, extra, respins) = ((int)steps[0]!["bonus_count"]!, (int)data["random_spins"]!, (int)data["respin_count"]!);
            var wheel = data["wheel_result"];
            long Jackpot(string tier) => (long)data["jackpot_list"]!.AsArray().First(win => (string)win![0]! == tier)![1]!;
            long Worth(JsonNode? wallet) => (string)wallet![2]! == "TB" ? long.Parse((string)wallet[3]!) : Jackpot((string)wallet[3]!);

            Assert.Equal(wallets.Count, wallets.DistinctBy(wallet => ((int)wallet![0]!, (int)wallet[1]!)).Count());
            Assert.Equal(wallets.Count == 20, wheel is not null);
            Assert.InRange(respins, wheel is null ? first + extra : 1, first + extra);
            Assert.Equal(respins > first, extra > 0);
            Assert.Equal(
                (wallets.Sum(Worth) * ((int?)wheel?["multipler"] ?? 1)) + ((string?)wheel?["jackpot"] is { Length: > 0 } tier ? Jackpot(tier) : 0),
                (long)data["total_wins"]!);

            var mysteries = wallets.Where(wallet => (int)steps[0]!["item_list"]![(int)wallet![0]!]![(int)wallet[1]!]! == 30).ToList();
            Assert.Equal(mysteries.Count > 0, data.ContainsKey("mystery_bonus"));
            Assert.All(mysteries, wallet => Assert.Equal((long)data["mystery_bonus"]![1]!, Worth(wallet) / Bet));
            Assert.DoesNotContain(30, steps.Skip(1).SelectMany(step => step!["item_list"]!.AsArray()).SelectMany(reel => reel!.AsArray()).Select(id => (int)id!));
        }
    }

    [Theory]
    [InlineData("mini")]
    [InlineData("maxi")]
    [InlineData("grand")]
    public void AForgedMeterWinsNoMoreThanAFullOne(string tier)
    {
        long Paid(JsonObject meters) =>
            machine.Spin(MachineState.Empty, new SpinRequest(Bet) { Outcome = tier, JackpotData = meters }, new Random(3)).Credit;

        Assert.True(Paid([]) >= Bet * machine.Jackpots[tier].Min);
        Assert.Equal(Paid(machine.Jackpots.At(1, Bet)), Paid(machine.Jackpots.At(1000, Bet)));
    }
}
