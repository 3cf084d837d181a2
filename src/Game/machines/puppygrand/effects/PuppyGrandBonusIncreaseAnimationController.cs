using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>The popup of a raise, from which the fire flies to the stripe.</summary>
public class PuppyGrandBonusIncreaseAnimationController : PuppyGrandPopAnimationBase
{
    /// <param name="targetPos">In the world.</param>
    public void ShootFire(Vector2 targetPos) =>
        PuppyGrandShootFireController.Shoot(GameObject.Part("fireStartTarget").WorldPosition, targetPos);
}
