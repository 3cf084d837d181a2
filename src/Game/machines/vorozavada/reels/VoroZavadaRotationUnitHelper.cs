/*
 * Picks the landing sound of a column or of a fast stop: the base scatter sound wins, and only
 * when it is null does a bonus feature in the result supply one, which differs inside a respin
 * series.
 */
namespace VELKRovav.vorozavada;

/// <summary>Where no scatter is heard, a bonus symbol is.</summary>
public class VoroZavadaRotationUnitHelper : RotationUnitHelper02
{
    private static string BonusSound => ThemeSession.Instance.IsInRespin() ? "respin_bonusluodi" : "bonus_land";

    public override string? GetScatterSound(SpinResult? spinResult, int column) => base.GetScatterSound(
        spinResult, column)
        ?? (spinResult is HoldSpinResult result && result.GetColumnBonusFeature(column).Count > 0 ? BonusSound : null);

    public override string? GetFastStopScatterSound(SpinResult? spinResult) => base.GetFastStopScatterSound(spinResult)
        ?? (spinResult is HoldSpinResult { Bonus_Feature.Count: > 0 } ? BonusSound : null);
}
