namespace VELKRovav.vadavideza;

/// <summary>A run towards the free game begins with a scatter and goes on over scatters and wilds.</summary>
public class VadavIdezaRotationUnitHelper : RotationUnitHelper01
{
    public override bool IsScatter(int itemId) => VadavIdezaSymbols.IsScatterOrWild(itemId);

    public override bool IsSpeedUp(SpinResult? result, int column) =>
        result is not null && column >= 2 && result.Holds(0, VadavIdezaSymbols.IsScatter)
            && result.CountRun() >= column;

    public override string? GetScatterSound(SpinResult? spinResult, int column) =>
        spinResult is not null && spinResult.CountRun() > column
            && spinResult.Holds(column, VadavIdezaSymbols.IsScatter)
            ? "scatter_land"
            : null;
}
