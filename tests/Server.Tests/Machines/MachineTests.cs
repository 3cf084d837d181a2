/*
 * Checks one paid spin from an empty state: the seeded reply must charge the bet, credit exactly
 * the total_wins it reports, and carry an item_list of five entries.
 */
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

public class MachineTests
{
    private readonly MachineCatalogue catalogue = new();

    [Fact]
    public void A_paid_spin_takes_the_bet_and_adds_what_the_reply_says()
    {
        var machine = catalogue.Find("vedererud")!;
        var reply = machine.Spin(MachineState.Empty, new SpinRequest(100_000) { Outcome = "win" }, new Random(1));

        Assert.Equal(100_000, reply.Charge);
        Assert.True(reply.Credit > 0);
        Assert.Equal(reply.Credit, (long)reply.Data["total_wins"]!);
        Assert.Equal(5, reply.Data["item_list"]!.AsArray().Count);
    }
}
