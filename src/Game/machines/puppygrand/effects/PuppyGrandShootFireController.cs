/*
 * Flies a flame to the place where a hidden burst already waits, then swaps the two when a timer
 * as long as the flight runs out.
 */
using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>A ball of fire that flies to a target, bursts there and removes itself.</summary>
public class PuppyGrandShootFireController : Component
{
    public const float SHOOT_TIME = .38f;

    private GameObject Upward = null!;
    private GameObject Blast = null!;

    /// <summary>Both places are in the world.</summary>
    public static GameObject Shoot(Vector2 from, Vector2 to)
    {
        var fire = PuppyGrandAssets.Create("bonus_increase_fire", PuppyGrandAssets.TopView, from);
        // Blast is set only in OnCreate, so that must have run inside Add; OnStart must come
        // later, since it reads this place as its goal.
        fire.Add<PuppyGrandShootFireController>().Blast.WorldPosition = to;
        return fire;
    }

    protected override void OnCreate()
    {
        (Upward, Blast) = (GameObject.Part("Upward"), GameObject.Part("Blast"));
        Blast.Active = false;
        Upward.PlayParticles();
        CallLater(BlastAnimation, SHOOT_TIME);
    }

    protected override void OnStart() => Upward.MoveWorldTo(Blast.WorldPosition, SHOOT_TIME);

    private void BlastAnimation()
    {
        Upward.Active = false;
        Blast.PlayParticles();
        GameObject.Destroy(1);
    }
}
