namespace VELKRovav.zarudarevov2;

/// <summary>Reels that the player stops early are heard for their pearls too.</summary>
public class ZarudArevov2RotationUnitHelper02 : RotationUnitHelper02
{
    public override string? GetFastStopScatterSound(SpinResult? spinResult) =>
        base.GetFastStopScatterSound(spinResult)
        ?? (spinResult is ZarudArevov2SpinResult { Bonus_Feature.Count: > 0 } ? "bonus_land" : null);
}
