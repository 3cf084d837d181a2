using BestQuillo.numbers;
using VELKCommon;
using VELKModel;

/// <summary>What the four steps have in common.</summary>
public abstract class TimingBonusCellData(string name) : ITimingBonusCellData
{
    /// <summary>The coins by which a value grows while the player waits for it and watches.</summary>
    private const long Growth = 2000;

    private long _increase;

    protected static FravoBonusConfig? Config => TimingBonusData.GetInstance().fravoBonusConfig;

    protected static FravoBonusInfo? Info => TimingBonusData.GetInstance().fravoBonusInfo;

    protected abstract float Dollars { get; }

    public long GetBonusValue()
    {
        long paid = (long)(Dollars * InflationController.Instance.GetLevelInflationCoins());
        _increase += Chance.Next(3, 12);
        return GetStatus() == TimeBonusStatus.Collect ? paid : Math.Min(paid, Math.Max(0, paid - Growth) + _increase);
    }

    public virtual long GetTimeLeft() => 0;

    public abstract TimeBonusStatus GetStatus();

    public virtual int GetCollectTimes() => 0;

    protected static TimeBonusStatus ReadyWhen(bool isReady) =>
        isReady ? TimeBonusStatus.Collect : TimeBonusStatus.Timing;

    protected static long SecondsTo(long? end) => (end ?? 0) - TimeUtils.GetCurrentTimeUnix();

    // The game doesn't use what follows; the names are given.

    public void Save() =>
        Settings.SetLong($"TimingBonus{name}Increase", _increase);
}
