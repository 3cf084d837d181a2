namespace VELKRovav.zarudarevov;

/// <summary>The base game begins on reels with the symbols of the desert.</summary>
public class ZarudArevovNormalUILogicController : NormalUILogicController
{
    protected override void OnEnable()
    {
        base.OnEnable();
        ZarudArevovClassicRotationController.Current?.Redraw();
        if (Session.HitFreeSpinResult is not null)
        {
            ThunderStorm.Instance?.RestoreHitFreeSpin();
            ShowWinningSpin();
        }
    }
}
