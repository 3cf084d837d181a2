namespace VELKRovav;

/// <summary>A fanfare for the spin that starts a series.</summary>
public class VodizeRuzaRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override void PlayAnimation()
    {
        PlayBarUIController.Instance?.SetBottomText("FIRE RESPIN FEATURE WON!");
        base.PlayAnimation();
    }
}
