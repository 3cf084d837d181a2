namespace VELKRovav;

/// <summary>A panel with a count of free spins, which drops to its place.</summary>
public class CountFreeSpinFadeIn : FreeSpinPanelFadeIn
{
    private const float DropSeconds = .5f;

    public override void TimesInit() => (times, timesTarget) = (Find("times"), Find("timesTarget"));

    public override void ButtonInit() => button = Hide("start");

    public override void TimesFadeIn() => times!.MoveWorldTo(
        times!.WorldPosition with { Y = timesTarget!.WorldPosition.Y }, DropSeconds, Ease.Spring).OnDone(MoveStop);

    public override void MoveStop()
    {
        times!.WorldPosition = timesTarget!.WorldPosition;
        base.MoveStop();
    }
}
