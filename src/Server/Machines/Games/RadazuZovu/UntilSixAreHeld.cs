namespace Rovav.Server.Machines.Games.RadazuZovu;

/// <summary>
/// The respins start again when they run out before as many symbols are held as would start a series.
/// </summary>
public sealed class UntilSixAreHeld(MachineData machine) : HoldAndSpin(machine)
{
    /// <summary>Six come in any case, and at the usual chance the player would wait a minute for them.</summary>
    private const double EarlyLanding = .12;

    protected override double LandingIn(SeriesRun run) =>
        Math.Max(base.LandingIn(run), run.Held.Count < Data.Trigger - 1 ? EarlyLanding : 0);

    protected override int RespinsAfter(SeriesRun run) =>
        base.RespinsAfter(run) is var left && left == 0 && run.Held.Count < Data.Trigger ? Data.Respins : left;
}
