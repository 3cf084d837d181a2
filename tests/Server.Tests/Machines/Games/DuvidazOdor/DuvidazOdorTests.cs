using Rovav.Server.Machines;
using Rovav.Server.Machines.Games.CountedRespins;

namespace Rovav.Server.Tests.Machines.Games.DuvidazOdor;

/// <summary>What the client of Lion Parade takes for granted, beside the rules of all counted respins.</summary>
public class DuvidazOdorTests
{
    /// <summary>The strip of prizes has a picture for nothing else.</summary>
    [Fact]
    public void Every_prize_is_on_the_strip()
    {
        var machine = (CountedRespinsData)TestMachines.Find("DuvidazOdor").Data;

        Assert.All(machine.Wheel, prize => Assert.InRange(prize.Multiplier, prize.Jackpot is null ? 2 : 1, 3));
        Assert.All(machine.Wheel, prize => Assert.Contains(prize.Jackpot, new[] { null, "maxi", "major", "grand" }));
    }

    /// <summary>Three envelopes hold 1 to 3 respins in a series of seven, and 2 to 4 in a longer one.</summary>
    [Fact]
    public void The_envelopes_can_hold_what_the_pick_adds()
    {
        var machine = TestMachines.Find("DuvidazOdor");
        var random = new Random(2);
        for (var round = 0; round < 100; round++)
        {
            var data = machine.Spin(MachineState.Empty, new SpinRequest(20_000) { Outcome = "pick" }, random).Data;
            Assert.InRange((int)data["random_spins"]!, (int)data["respin_count"]! > 7 ? 2 : 1, 4);
        }
    }
}
