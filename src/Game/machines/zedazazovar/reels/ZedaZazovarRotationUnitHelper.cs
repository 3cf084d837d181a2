namespace VELKRovav.zedazazovar;

/// <summary>The machine has no scatters, so no reel builds tension.</summary>
public sealed class ZedaZazovarRotationUnitHelper : IRotationUnitHelper
{
    public bool IsScatter(int itemId) => false;

    public bool IsSpeedUp(SpinResult? result, int column) => false;

    public string GetScatterSound(SpinResult? result, int column) => "";

    public string GetFastStopScatterSound(SpinResult? result) => "";

    public bool IsAdjacent() => false;
}
