/*
 * Makes the wheel depend on the count of gold collections, not on a clock: 4 still waits, 5 is
 * ready.
 */
using VELKModel;

/// <summary>Opens with the fifth gold.</summary>
public sealed class WheelCellData() : TimingBonusCellData("Wheel")
{
    protected override float Dollars => Config?.wheel_max_dollar ?? 0;

    public override int GetCollectTimes() => Info?.gold_count ?? 0;

    public override TimeBonusStatus GetStatus() => ReadyWhen(GetCollectTimes() > 4);
}
