using VELKRovav;

/// <summary>A fanfare for the spin that starts a series.</summary>
public class ThunderStormRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => Session.IsHitRespin();
}
