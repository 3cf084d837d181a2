using VELKModel;

/// <summary>A step of the timing bonus: silver, gold, wheel or slot.</summary>
public interface ITimingBonusCellData
{
    /// <summary>In coins; a little more each time, so that it counts up while it is watched.</summary>
    long GetBonusValue();

    long GetTimeLeft();

    TimeBonusStatus GetStatus();

    int GetCollectTimes();

    void Save();
}
