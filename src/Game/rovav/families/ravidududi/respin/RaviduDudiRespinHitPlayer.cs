namespace VELKRovav;

/// <summary>Is due on the spin that starts a series.</summary>
public class RaviduDudiRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => Session.IsHitRespin();
}
