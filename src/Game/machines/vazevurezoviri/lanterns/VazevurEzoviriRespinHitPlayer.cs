namespace VELKRovav.vazevurezoviri;

/// <summary>No symbol wins the lantern bonus, so it is only heard.</summary>
public class VazevurEzoviriRespinHitPlayer : RespinHitPlayerV2
{
    public override bool IsReady() => spinResult is VazevurEzoviriSpinResult { bonus_spins: not null };

    public override float GetMinimumPlayingTime() => 0;

    public override float GetMaximumPlayingTime() => 0;

    public override void PlayAnimation()
    {
        base.PlayAnimation();
        VazevurEzoviriHelper.Instance!.Play("respin_hit");
    }
}
