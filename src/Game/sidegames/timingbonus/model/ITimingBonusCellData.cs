using VELKModel;

/// <summary>A step of the timing bonus: silver, gold, wheel or slot.</summary>
public interface ITimingBonusCellData
{
    /// <summary>
    /// In coins: what will be paid. While it isn't ready yet, a little less that grows each time, so that it counts up while
    /// it is watched.
    /// </summary>
    long GetBonusValue();

    TimeBonusStatus GetStatus();

    int GetCollectTimes();

    // The game doesn't use what follows; the names are given.

    long GetTimeLeft();

    void Save();
}
