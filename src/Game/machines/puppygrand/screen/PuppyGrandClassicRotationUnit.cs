namespace VELKRovav.puppygrand;

/// <summary>A bonus symbol lands with a sound, unless a scatter has one.</summary>
public class PuppyGrandClassicRotationUnit : ClassicRotationUnit
{
    public override string? GetLandSound(SpinResult spinResult) => base.GetLandSound(spinResult)
        ?? (spinResult.IsHaveItemInColumn(current_column, PuppyGrandHelper.BonusSymbol) ? "bonus_land" : null);
}
