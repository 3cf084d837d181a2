namespace VELKRovav.dizederur;

public class DizeDerurGridRotationController : GridRotationController
{
    /// <summary>The symbols that stood above the cells go with them.</summary>
    public override void DestroyContainers()
    {
        Scenes.FindComponent<TopViewPort>()?.resultItemImage.Clear();
        base.DestroyContainers();
    }
}
