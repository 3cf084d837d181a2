/*
 * Puts a light image on each bonus symbol of the spin result and remembers it in a list, from
 * which Stop destroys it.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>Lights the bonus symbols until the chain stops. A machine that wants it says when it is due.</summary>
public class RaviduDudiSpecialFeaturePlayer : SpecialFeaturePlayer
{
    private readonly List<Image> light_images = [];

    protected virtual int bonus_id => 1;

    /// <summary>
    /// Without a result the list is empty; cells that have no image drop out.
    /// </summary>
    public override List<ItemImage> GetAnimationImages() =>
    [
        .. (spinResult?.FindItemPositions(bonus_id) ?? [])
            .Select(cell => RotationController.Instance?.GetItemImage(cell)).OfType<ItemImage>(),
    ];

    /// <summary>
    /// Appends, so a second call before Stop would light the same symbols twice.
    /// </summary>
    public override void PlayAnimation() => light_images.AddRange(GetAnimationImages().Select(CreateLight));

    public override void Stop()
    {
        // A light hangs under its symbol and may already be gone with it, hence OrNull.
        light_images.ForEach(light => light.OrNull()?.GameObject.Destroy());
        light_images.Clear();
        base.Stop();
    }

    private static Image CreateLight(ItemImage symbol) => RaviduDudi.CreateImage(
        "light", symbol.Image.GameObject, Vector2.Zero, RaviduDudi.Instance!.Key("animation__light_8__light_00"));
}
