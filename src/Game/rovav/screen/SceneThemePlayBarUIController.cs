namespace VELKRovav;

/// <summary>The frame of the reels of a machine of the older framework with a scene of its own.</summary>
public class SceneThemePlayBarUIController : PlayBarUIController
{
    public override void InitUIHolder()
    {
        base.InitUIHolder();
        if (view_4 is not null && ThemeConfigPool.GetCurrentConfig()!.rotationType != RotationType.Grid)
        {
            view_4.Active = false;
        }
    }
}
