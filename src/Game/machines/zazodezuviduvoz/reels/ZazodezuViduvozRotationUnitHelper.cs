using VELKCom;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>Only a column that is full of scatters counts, but any scatter builds tension.</summary>
public class ZazodezuViduvozRotationUnitHelper : RotationUnitHelper02
{
    /// <summary>In free spins the fifth reel has nothing but bonus symbols.</summary>
    public static bool IsBonusColumn(int column) => column == 4 && ThemeSession.Instance.IsFreeSpin();

    public override bool IsSpeedUp(SpinResult? result, int column) =>
        !IsBonusColumn(column) && base.IsSpeedUp(result, column);

    public override string? GetScatterSound(SpinResult? spinResult, int column)
    {
        if (spinResult is null || CountScatter(spinResult, column) == 0)
        {
            return null;
        }
        int count = Enumerable.Range(0, column + 1).Sum(each => CountScatter(spinResult, each));
        int remaining = ThemeConfigPool.GetCurrentConfig()!.Columns - column - 1
            - (ThemeSession.Instance.IsFreeSpin() ? 1 : 0);
        return count + remaining >= GetLeastCount() ? $"scatter_{count}" : null;
    }

    private static int CountScatter(SpinResult spinResult, int column) =>
        spinResult.IsFullItemInColumn(column, Constants.ITEM_SCATTER_ID) ? 1 : 0;
}
