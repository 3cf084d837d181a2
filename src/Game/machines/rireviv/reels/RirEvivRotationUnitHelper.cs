namespace VELKRovav.rireviv;

/// <summary>
/// Wallets land with a rising sound, and no column is sped up once the banknotes have promised a feature.
/// </summary>
public class RirEvivRotationUnitHelper : RotationUnitHelper02
{
    public static bool IsBonus(int itemId) => itemId == RirEviv.BonusId;

    /// <summary>Several in one column count once.</summary>
    public static int CountBonus(List<Item> items) => items.Exists(item => IsBonus(item.symbol.ItemID)) ? 1 : 0;

    public override bool IsSpeedUp(SpinResult? result, int column) =>
        result is not null && !RirEvivController.BringsFeature(result) && base.IsSpeedUp(result, column);

    public override string? GetScatterSound(SpinResult? spinResult, int column) =>
        base.GetScatterSound(spinResult, column)
        ?? (spinResult is not null && CountBonus(spinResult.GetItemList(column)) > 0
            ? $"bonus_{spinResult.ItemList.Take(column + 1).Sum(CountBonus)}"
            : null);
}
