namespace VELKRovav.zozavideva;

/// <summary>What scatters have won. The server has drawn it before the player picks a horse.</summary>
/// <param name="Spins">Free spins; 1 stands for a respin series, 0 for nothing.</param>
/// <param name="Wilds">Added to the reels of the free game.</param>
public sealed record ZozaviDevaAward(int Spins, int Wilds)
{
    private const int SeriesSpins = 1;

    /// <summary>What the free game that is played or waits to be played has been given.</summary>
    public static ZozaviDevaAward Current
    {
        get
        {
            var data = ThemeSession.Instance._FreeSpinInfo.GetCurFreeSpinExtraData();
            return new ZozaviDevaAward(JsonUtil.GetInt(data, "free_spin_count"), JsonUtil.GetInt(data, "wild_count"));
        }
    }

    public bool IsFreeGame => Spins > SeriesSpins;

    public bool IsSeries => Spins == SeriesSpins;
}
