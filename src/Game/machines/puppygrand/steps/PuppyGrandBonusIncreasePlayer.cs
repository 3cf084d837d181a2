/*
 * Runs the raise in a fixed order: the popup grows, the ring spins to the raised stripe, the fire
 * flies, the stripe takes its raise, and the popup shrinks away before the ring slows down.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>Shows a raise: the ring stops its stripe in the middle, and a fire flies into it.</summary>
public class PuppyGrandBonusIncreasePlayer : PuppyGrandBonusStep
{
    private const float PopSeconds = .5f;
    private const float SpinSeconds = 5;

    public override bool IsReady() => spinResult is PuppyGrandSpinResult { bonusIncrease.IsHit: true };

    public override IEnumerator PlayAnimationCoroutines()
    {
        // Only the first entry is shown, so a hit must come with at least one.
        var (stripe, bets) = puppyGrandSpinResult.bonusIncrease.bonusList[0];
        var popup = PuppyGrandAssets.Create("bonus_increase", PuppyGrandAssets.BasePanel);
        var launcher = popup.Add<PuppyGrandBonusIncreaseAnimationController>();
        popup.Part("label_raise").Get<Text>()!.Value = FormattableString.Invariant($"+{bets} x BET");
        var scale = popup.Scale;
        popup.Scale = Vector2.Zero;
        popup.ScaleTo(scale, PopSeconds, Ease.InQuart);
        yield return Wait.Seconds(PopSeconds);

        Ring.SwitchHighSpeed(stripe, HighSpeedStopType.Center, 3, SpinSeconds);
        PuppyGrandAssets.Play("stripe_reel_increase");
        yield return Wait.Seconds(SpinSeconds);
        // The target is read after the spin, when the stripe has reached its resting place.
        launcher.ShootFire(Ring.GetStripePosition(stripe));
        yield return Wait.Seconds(PuppyGrandShootFireController.SHOOT_TIME);
        // Waiting for SHOOT_TIME first lets the value change as the fire lands.
        Ring.BonusIncreaseHit(stripe, bets);
        yield return Wait.Seconds(2);

        popup.ScaleTo(0, PopSeconds, Ease.InQuart);
        yield return Wait.Seconds(PopSeconds);
        popup.Destroy();
        Ring.SwitchNormalSpeed();
    }
}
