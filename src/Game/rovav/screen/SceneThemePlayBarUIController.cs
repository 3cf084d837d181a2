using VELKAss;
using VELKModel;

namespace VELKRovav;

/// <summary>The frame of the reels of a machine of the older framework with a scene of its own.</summary>
public class SceneThemePlayBarUIController : PlayBarUIController
{
    private const float PortraitScale = 0.9f;

    /// <summary>A machine entered from the machine quest shows its tasks.</summary>
    public override void Init()
    {
        if (ThemeManager.GetInstance().enterThemeType != ThemeManager.EnterThemeType.ZevurOvoda
            || ResourcesLoaderPool.ZevurOvoda is not { } loader)
        {
            return;
        }
        loader.GetGameObject("quest__prefabs__theme_task")?.Instantiate(TopView)
            .Find("theme_task_bg")?.Add<ThemeTask_Welcome>();
        if (loader.GetGameObject("quest__prefabs__sidebar")?.Instantiate(GameObject) is { } sideBar)
        {
            sideBar.Add<ThemeTask_Sidebar>();
            if (ThemeManager.current_theme?.IsVertical() == true)
            {
                sideBar.Scale *= PortraitScale;
            }
        }
    }

    public override void InitUIHolder()
    {
        base.InitUIHolder();
        if (view_4 is not null && ThemeConfigPool.GetCurrentConfig()!.rotationType != RotationType.Grid)
        {
            view_4.Active = false;
        }
    }
}
