/*
 * Plays the same seeded spin with different jackpot meters and compares the credits, to show that
 * a meter the client overstates wins no more than a full one.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>The client tells how far its jackpots have grown; a series of these machines can win them.</summary>
public class ForgedMeterTests
{
    private const long Bet = 200_000;

    [Theory]
    [InlineData("RirEviv", "mini")]
    [InlineData("RirEviv", "maxi")]
    [InlineData("RirEviv", "grand")]
    [InlineData("DuvidazOdor", "minor")]
    [InlineData("DuvidazOdor", "major")]
    [InlineData("DuvidazOdor", "grand")]
    [InlineData("VazovevuDizur", "mini")]
    [InlineData("VazovevuDizur", "major")]
    [InlineData("VazovevuDizur", "grand")]
    [InlineData("DizeDerur", "mini")]
    [InlineData("DizeDerur", "major")]
    [InlineData("DizeDerur", "grand")]
    public void A_forged_meter_wins_no_more_than_a_full_one(string name, string tier)
    {
        var machine = TestMachines.Find(name);
        // Each call seeds a new Random(3), so the meters are all that differs between two spins.
        long Paid(JsonObject meters) =>
            machine.Spin(MachineState.Empty, new SpinRequest(Bet) { Outcome = tier, JackpotData = meters },
                new Random(3)).Credit;

        // Empty meters still earn the tier's minimum, a multiple of the bet: a Min of 10 would
        // mean at least 2,000,000 coins.
        Assert.True(Paid([]) >= Bet * machine.Jackpots[tier].Min);
        Assert.Equal(Paid(machine.Jackpots.At(1, Bet)), Paid(machine.Jackpots.At(1000, Bet)));
    }
}
