/*
 * Makes silver collectable by the clock: an end of 0 leaves a negative time, which counts as
 * ready.
 */
using VELKModel;

public sealed class SilverCellData() : TimingBonusCellData("Silver")
{
    protected override float Dollars => Config?.silver_max_dollar ?? 0;

    public override long GetTimeLeft() => SecondsTo(Info?.silver_end_seconds);

    public override TimeBonusStatus GetStatus() => ReadyWhen(GetTimeLeft() <= 0);
}
