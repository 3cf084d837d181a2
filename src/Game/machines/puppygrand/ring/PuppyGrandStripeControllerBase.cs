using System.Numerics;

namespace VELKRovav.puppygrand;

/// <summary>One stripe of the ring.</summary>
public abstract class PuppyGrandStripeControllerBase : Component
{
    public PuppyGrandStripeData stripeData { get; private set; } = null!;

    /// <summary>Called again for another bet.</summary>
    public virtual void Init(PuppyGrandStripeData stripeData) => this.stripeData = stripeData;

    /// <param name="multipler">In total bets.</param>
    public abstract void BonusIncreaseHit(int multipler);

    public void RecoveryStripe() => Init(stripeData with { value_growth = 0 });

    public void Hide() => GameObject.Scale = Vector2.Zero;

    /// <summary>Hangs it onto the drifting ring or onto the carrier of a fast spin, and shows it again.</summary>
    public void SwitchSpeed(GameObject parent)
    {
        // The places stay whole numbers, which the way through the world would not guarantee.
        var place = parent.ToLocal(GameObject.WorldPosition);
        GameObject.SetParent(parent);
        (GameObject.Position, GameObject.Scale) = (new Vector2(MathF.Round(place.X), 0), Vector2.One);
    }
}
