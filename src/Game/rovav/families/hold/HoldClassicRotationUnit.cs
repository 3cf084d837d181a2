using VELKCom;

namespace VELKRovav;

/// <summary>A column whose bonus symbols are heard landing for as long as they can still start a series.</summary>
public class HoldClassicRotationUnit : ClassicRotationUnit
{
    protected const string BonusLand = "bonus_land";

    /// <summary>How many bonus symbols start a series.</summary>
    private const int TriggerCount = 6;

    protected virtual int BonusId => Constants.ITEM_BONUS_ID;

    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult) is { Length: > 0 } scatter ? scatter : GetBonusSound(spinResult, GetColumn());

    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(spinResult) is { Length: > 0 } scatter ? scatter : GetFastBonusSound(spinResult);

    public virtual string? GetBonusSound(SpinResult result, int column)
    {
        int needed = (themeConfig.Columns - column) switch
        {
            1 => TriggerCount,
            2 => TriggerCount / 2,
            _ => 0,
        };
        return CountInColumn(result, column) > 0 && GetBonusCount(column, result) >= needed ? BonusLand : null;
    }

    public virtual string? GetFastBonusSound(SpinResult result) =>
        GetBonusCount(themeConfig.Columns - 3, result) >= 1
            || GetBonusCount(themeConfig.Columns - 2, result) >= TriggerCount / 2
            ? BonusLand
            : null;

    /// <summary>The bonus symbols from the first column up to this one.</summary>
    public int GetBonusCount(int column, SpinResult result) =>
        Enumerable.Range(0, Math.Max(0, column + 1)).Sum(each => CountInColumn(result, each));

    protected virtual int CountInColumn(SpinResult result, int column) =>
        result.GetItemList(column).Count(item => item.symbol.ItemID == BonusId);
}
