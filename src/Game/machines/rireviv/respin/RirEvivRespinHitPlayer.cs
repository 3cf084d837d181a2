namespace VELKRovav.rireviv;

/// <summary>Leaves the side games in sight while the wallets are still being shown.</summary>
public class RirEvivRespinHitPlayer : RaviduDudiRespinHitPlayer
{
    public override void HideSliderBar()
    {
    }
}
