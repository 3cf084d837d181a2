using System.Collections;
using VELKPS;

namespace VELKRovav;

/// <summary>The bar with a cell for each task of the machine, which takes turns with the side bar.</summary>
public sealed class ThemeTask_Sidebar : Component
{
    private static ThemeTask_Sidebar? _instance;

    private readonly List<SidebarCell> taskInfo = [];
    private Routine? _describing;

    /// <summary>The player has closed it.</summary>
    public event Action? Event_OnHideBar;

    public static ThemeTask_Sidebar? Instance => _instance.OrNull();

    /// <summary>
    /// Creates it in line with the side bar, and the welcome panel. It is null without the quest's package.
    /// </summary>
    public static ThemeTask_Sidebar? Init(GameObject parent, IReadOnlyList<Quest> themeQuests)
    {
        QuestArt.Create("quest__prefabs__theme_task")?.Part("theme_task_bg").Add<ThemeTask_Welcome>();
        if (QuestArt.Create("quest__prefabs__sidebar", parent) is not { } bar)
        {
            return null;
        }
        var sideBar = parent.Part("Siderbar");
        bar.Position = bar.Position with { X = sideBar.Position.X + (.5f - sideBar.Pivot.X) * sideBar.Size.X };
        var tasks = bar.Add<ThemeTask_Sidebar>();
        tasks.InitTasks(themeQuests);
        return tasks;
    }

    public void InitEvent()
    {
        foreach (var entry in PlaySystemThemeSiderBar.Current?.GetQuestEntrances() ?? [])
        {
            entry.Event_OnClick -= OpenContent;
            entry.Event_OnClick += OpenContent;
            entry.Event_OnRefreshProcess -= RefreshProcess;
            entry.Event_OnRefreshProcess += RefreshProcess;
        }
    }

    // The animator's "hide" is about the side bar, so it is true while this bar is open.
    public void OpenContent() => Get<Animator>()!.SetBool("hide", true);

    public void HideContent() => Get<Animator>()!.SetBool("hide", false);

    /// <summary>The cells tell what they ask for, one after another.</summary>
    public void AutoShowQuestDescribe()
    {
        StopRoutine(_describing);
        _describing = StartRoutine(Describe());
    }

    /// <summary>The descriptions lie over the reels, so a spin puts them away.</summary>
    public void HideDescribe()
    {
        StopRoutine(_describing);
        taskInfo.ForEach(cell => cell.HideDescribe());
    }

    public void RefreshProcess() => taskInfo.ForEach(cell => cell.RefreshProgress());

    protected override void OnCreate()
    {
        _instance = this;
        GameObject.Bind("up_btn", () =>
        {
            HideContent();
            Event_OnHideBar?.Invoke();
        });
    }

    private void InitTasks(IReadOnlyList<Quest> themeQuests)
    {
        LumexDebug.Log("InitTasks,count=" + themeQuests.Count);
        foreach (var quest in themeQuests)
        {
            if (QuestArt.Create("quest__prefabs__task_cell",
                GameObject.Part("task_view"))?.Add<SidebarCell>() is { } cell)
            {
                cell.SetTask(quest, opensLeft: GameObject.Position.X > 0);
                taskInfo.Add(cell);
            }
        }
    }

    private IEnumerator Describe()
    {
        foreach (var cell in taskInfo)
        {
            yield return Wait.RealSeconds(SidebarCell.delayTime);
            cell.OnClickDescribeBtn(true);
        }
    }
}
