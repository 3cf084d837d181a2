namespace VELKRovav.zevi;

/// <summary>In free spins two scatters are enough to be heard landing.</summary>
public class ZeviIRotationUnitHelper : RotationUnitHelper02
{
    private const int LeastInFreeSpins = 2;

    public override string? GetScatterSound(SpinResult? spinResult, int column) =>
        GetScatterSound(spinResult, column, ThemeSession.Instance.IsFreeSpin() ? LeastInFreeSpins : GetLeastCount());
}
