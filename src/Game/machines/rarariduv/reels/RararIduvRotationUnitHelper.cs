/*
 * Decides which reel may not speed up and which scatter sound a stop plays.
 */
namespace VELKRovav.rarariduv;

/// <summary>Scatters come on the three middle reels, so the last reel can't complete them.</summary>
public class RararIduvRotationUnitHelper : RotationUnitHelper02
{
    private const int LastColumn = 4;

    public override bool IsColumnNeverSpeedUp(int column) => column == LastColumn;

    public override string? GetScatterSound(SpinResult? spinResult, int column) =>
        GetScatterSound(spinResult, column, GetLeastCount() + 1);

    public override string? GetFastStopScatterSound(SpinResult? spinResult)
    {
        if (ThemeSession.Instance.IsFreeSpin())
        {
            return base.GetFastStopScatterSound(spinResult);
        }
        // Counts columns 1 to 3 up to the first without a sound: sounds on 1 and 2 but not on 3
        // give "scatter_2", and none on 1 gives null whatever follows.
        int count = Enumerable.Range(1, LastColumn - 1)
            .TakeWhile(column => GetScatterSound(spinResult, column) is not null).Count();
        return count > 0 ? "scatter_" + count : null;
    }
}
