/// <summary>The four steps of the timing bonus.</summary>
public sealed class TimingBonusCellDateManager
{
    /// <summary>
    /// The cells read the ladder's state from TimingBonusData and hold only their own count-up,
    /// which starts at zero with each new manager.
    /// </summary>
    public ITimingBonusCellData silverCellData { get; } = new SilverCellData();

    public ITimingBonusCellData goldCellData { get; } = new GoldCellData();

    public ITimingBonusCellData wheelCellData { get; } = new WheelCellData();

    public ITimingBonusCellData rovavCellData { get; } = new RovavCellData();

    public void Save()
    {
    }
}
