namespace VELKRovav;

/// <summary>A machine's rules for scatters: when a reel builds tension, and how landing ones sound.</summary>
public interface IRotationUnitHelper
{
    bool IsScatter(int itemId);

    bool IsSpeedUp(SpinResult? result, int column);

    string? GetScatterSound(SpinResult? result, int column);

    string? GetFastStopScatterSound(SpinResult? result);

    /// <summary>Scatters count only side by side from the left.</summary>
    bool IsAdjacent();
}
