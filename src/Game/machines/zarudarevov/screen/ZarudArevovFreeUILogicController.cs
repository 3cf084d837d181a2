namespace VELKRovav.zarudarevov;

/// <summary>The free game begins on reels with the symbols of the tomb.</summary>
public class ZarudArevovFreeUILogicController : FreeUILogicController
{
    protected override void OnEnable()
    {
        base.OnEnable();
        ZarudArevovClassicRotationController.Current?.Redraw();
    }

    /// <summary>The base game does, with its own symbols.</summary>
    protected override void BringReelsBack()
    {
    }
}
