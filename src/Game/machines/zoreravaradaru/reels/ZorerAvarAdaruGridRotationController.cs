/*
 * Empties the top view's list of result symbols before the base class destroys the containers.
 */
namespace VELKRovav.zoreravaradaru;

public class ZorerAvarAdaruGridRotationController : GridRotationController
{
    public override void DestroyContainers()
    {
        Scenes.FindComponent<TopViewPort>()?.resultItemImage.Clear();
        base.DestroyContainers();
    }
}
