namespace Rovav.Server.Machines.Games.RadazuZovu;

/// <summary>The respins start again when they run out before as many symbols are held as would start a series.</summary>
public sealed class UntilSixAreHeld(MachineData machine) : HoldAndSpin(machine)
{
    protected override int RespinsAfter(SeriesRun run) =>
        base.RespinsAfter(run) is var left && left == 0 && run.Held.Count < Data.Trigger ? Data.Respins : left;
}
