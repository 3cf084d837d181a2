/*
 * Makes gold collectable by the clock: it is ready once its end is reached, or if none is known.
 */
using VELKModel;

public sealed class GoldCellData() : TimingBonusCellData("Gold")
{
    protected override float Dollars => Config?.gold_max_dollar ?? 0;

    public override long GetTimeLeft() => SecondsTo(Info?.gold_end_seconds);

    public override TimeBonusStatus GetStatus() => ReadyWhen(GetTimeLeft() <= 0);
}
