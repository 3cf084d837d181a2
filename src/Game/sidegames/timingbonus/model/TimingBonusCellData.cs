using System.Globalization;
using BestQuillo.numbers;
using Rovav.Engine;
using VELKCommon;
using VELKModel;

/// <summary>What the four steps have in common.</summary>
public abstract class TimingBonusCellData(string name) : ITimingBonusCellData
{
    private long _increase;

    protected static FravoBonusConfig? Config => TimingBonusData.GetInstance().fravoBonusConfig;

    protected static FravoBonusInfo? Info => TimingBonusData.GetInstance().fravoBonusInfo;

    protected abstract float Dollars { get; }

    public long GetBonusValue()
    {
        _increase += Chance.Next(3, 12);
        return (long)(Dollars * InflationController.Instance.GetLevelInflationCoins()) + _increase;
    }

    public virtual long GetTimeLeft() => 0;

    public abstract TimeBonusStatus GetStatus();

    public virtual int GetCollectTimes() => 0;

    public void Save() =>
        Settings.SetString($"TimingBonus{name}Increase", _increase.ToString(CultureInfo.InvariantCulture));

    protected static TimeBonusStatus ReadyWhen(bool isReady) =>
        isReady ? TimeBonusStatus.Collect : TimeBonusStatus.Timing;

    protected static long SecondsTo(long? end) => (end ?? 0) - TimeUtils.GetCurrentTimeUnix();
}
