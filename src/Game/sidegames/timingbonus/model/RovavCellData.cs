/*
 * Makes the slot depend on the count of wheel spins, not on a clock: 2 still waits, 3 is ready.
 */
using VELKModel;

/// <summary>Opens with the third wheel.</summary>
public sealed class RovavCellData() : TimingBonusCellData("Rovav")
{
    protected override float Dollars => Config?.rovav_max_dollar ?? 0;

    public override int GetCollectTimes() => Info?.wheel_count ?? 0;

    public override TimeBonusStatus GetStatus() => ReadyWhen(GetCollectTimes() > 2);
}
