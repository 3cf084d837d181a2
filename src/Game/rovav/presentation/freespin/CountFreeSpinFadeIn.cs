/*
 * Finds its parts at the start, then lets "times" spring down to the height of "timesTarget"; the
 * end of that movement calls MoveStop, which hands over to the base.
 */
using Rovav.Engine;

namespace VELKRovav;

/// <summary>A panel with a count of free spins, which drops to its place.</summary>
public class CountFreeSpinFadeIn : FreeSpinPanelFadeIn
{
    private const float DropSeconds = .5f;

    protected override void OnStart()
    {
        base.OnStart();
        times = Find("times");
        timesTarget = Find("timesTarget");
        button = Hide("start");
    }

    public override void TimesFadeIn() => times!.MoveWorldTo(
        times!.WorldPosition with { Y = timesTarget!.WorldPosition.Y }, DropSeconds, Ease.Spring).OnDone(MoveStop);

    public override void MoveStop()
    {
        // The drop changed only Y, so this also takes over the target's X.
        times!.WorldPosition = timesTarget!.WorldPosition;
        base.MoveStop();
    }
}
