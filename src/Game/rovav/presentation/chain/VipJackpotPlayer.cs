/*
 * Takes the VIP win out of the spin result for the shared jackpot player; without a result or such
 * a win it isn't ready.
 */
namespace VELKRovav;

/// <summary>Shows a jackpot that only VIPs win.</summary>
public class VipJackpotPlayer : JackpotAnimationPlayer
{
    public override bool IsReady() => spinResult?.VipJackpotWin is not null;

    public override AnimationState GetAnimationState() => AnimationState.VIPJackpot;

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        SetJackPotWin(spinResult.VipJackpotWin);
    }
}
