/*
 * Leaves free spins by clearing the session's flag first, then rebuilding the reels and switching
 * the scene; on its end the play bar is told.
 */
namespace VELKRovav.zarudarevov2;

/// <summary>Free spins, which start no series.</summary>
public class ZarudArevov2FreeUILogicController : FreeUILogicController
{
    public override void SwitchNormalScene()
    {
        Session._IsFreeSpin = false;
        ZarudArevov2NormalUILogicController.RebuildReels();
        base.SwitchNormalScene();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ZarudArevov2PlayBarUIController.Instance?.FreeUIDestory();
    }
}
