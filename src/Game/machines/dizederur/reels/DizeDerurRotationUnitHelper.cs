/*
 * Column index 2 is wild during free spins only; the reel unit fills it by the same test that bars
 * its speed-up here.
 */
namespace VELKRovav.dizederur;

/// <summary>The wild column never builds tension.</summary>
public class DizeDerurRotationUnitHelper : RotationUnitHelper02
{
    private const int Middle = 2;

    public static bool IsWildColumn(int column) => column == Middle && ThemeSession.Instance.IsFreeSpin();

    public override bool IsColumnNeverSpeedUp(int column) => IsWildColumn(column) || base.IsColumnNeverSpeedUp(column);
}
