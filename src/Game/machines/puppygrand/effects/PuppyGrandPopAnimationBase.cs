/*
 * Starts a frame loop on the popup's center, corner and left_right images, each with the animation
 * named after its group.
 */
namespace VELKRovav.puppygrand;

/// <summary>Lets the lamps around a popup run.</summary>
public class PuppyGrandPopAnimationBase : Component
{
    protected override void OnStart()
    {
        foreach (string piece in (string[])["center", "corner", "left_right"])
        {
            Array.ForEach(GameObject.ImagesOf(piece), image => image.Loop("increase_frame_" + piece));
        }
    }
}
