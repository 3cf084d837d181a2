using Rovav.Engine;
using VELKAss;
using VELKPS;

namespace VELKRovav;

/// <summary>The bar for the tasks of the machine quest, which takes turns with the side bar. It shows no tasks yet.</summary>
public sealed class ThemeTask_Sidebar : Component
{
    private static ThemeTask_Sidebar? _instance;

    /// <summary>The player has closed it.</summary>
    public event Action? Event_OnHideBar;

    /// <summary>The cells are to show what their tasks ask for.</summary>
    public event Action? Event_OnClickDescribeBtn;

    public static ThemeTask_Sidebar? Instance => _instance.OrNull();

    /// <summary>Creates it and the welcome panel; none without the quest's resources.</summary>
    public static ThemeTask_Sidebar? Init(GameObject parent)
    {
        var loader = ResourcesLoaderPool.ZevurOvoda;
        loader?.GetGameObject("quest__prefabs__theme_task")?.Instantiate(Scenes.Find("TopView"))
            .Find("theme_task_bg")?.Add<ThemeTask_Welcome>();
        return loader?.GetGameObject("quest__prefabs__sidebar")?.Instantiate(parent).Add<ThemeTask_Sidebar>();
    }

    public void InitEvent()
    {
        foreach (var entry in PlaySystemThemeSiderBar.Current?.GetQuestEntrances() ?? [])
        {
            entry.Event_OnClick -= OpenContent;
            entry.Event_OnClick += OpenContent;
        }
    }

    // The animator's "hide" is about the side bar, so it is true while this bar is open.
    public void OpenContent() => Get<Animator>()?.SetBool("hide", true);

    public void HideContent() => Get<Animator>()?.SetBool("hide", false);

    public void AutoShowQuestDescribe() => Event_OnClickDescribeBtn?.Invoke();

    protected override void OnCreate()
    {
        _instance = this;
        GameObject.Part<Button>("up_btn").OnClick(() =>
        {
            HideContent();
            Event_OnHideBar?.Invoke();
        });
    }
}
