/*
 * A hold-and-spin machine that departs from the base rules in the number of respins, the counter
 * it writes and the doubled payment, so that tests meet a series with rules of its own.
 */
using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines.Doubles;

/// <summary>Its series has as many respins as bonus symbols started it, and pays its values twice.</summary>
public sealed class CountedRespinsMachine : Machine
{
    public CountedRespinsMachine(MachineData data)
        : base(data) => SeriesRules = new Rules(data);

    private sealed class Rules(MachineData machine) : HoldAndSpin(machine)
    {
        protected override int FirstRespins(SeriesRun run) => run.Held.Count;

        protected override SeriesStep Respin(SeriesRun run)
        {
            // Read before the base plays the respin, so the counter shows how many were left until
            // then.
            var left = run.RespinsLeft;
            return base.Respin(run) with { Write = element => element["counter"] = left };
        }

        protected override Series Finish(SeriesRun run)
        {
            var series = base.Finish(run);
            return series with { BonusCoins = series.BonusCoins * 2, Write = reply => reply["multiplier"] = 2 };
        }
    }
}
