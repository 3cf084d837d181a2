using System.Text.Json.Nodes;

namespace VELKRovav.zaradevavivere;

// These differ from the common classes by a line or two.

public class ZaraDeVavivereAllLineAnimationPlayer : AllLineAnimationPlayer;

public class ZaraDeVavivereFreeSpinBigWinSettlement : FreeSpinBigWinSettlement;

public class ZaraDeVavivereRotationUnitHelper : RotationUnitHelper02
{
    public override bool IsSpeedUp(SpinResult? result, int column) =>
        !ZaraDeVavivereMiniGameController.IsOn && base.IsSpeedUp(result, column);
}

public class ZaraDeVavivereSpinResultList : SpinResultList
{
    public ZaraDeVavivereSpinResultList(JsonNode data)
        : base(data)
    {
    }

    /// <summary>The spins of the mini games. Each counts its own win, so the series has none.</summary>
    public ZaraDeVavivereSpinResultList(List<SpinResult> results)
        : base(results, results.Count, app_version: 1)
    {
    }
}
