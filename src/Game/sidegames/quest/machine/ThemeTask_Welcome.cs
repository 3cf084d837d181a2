/*
 * Shows the machine's tasks on a panel and holds the machine in its popup state until the panel is
 * removed. The cells are added by a routine shortly after creation, and each then times its own
 * entrance by its index. Closing hides the cells, plays the panel's closing and removes it after a
 * delay.
 */
using System.Collections;
using VELKModel;

namespace VELKRovav;

/// <summary>Tells the tasks of a machine that was entered from the quest's map. The machine waits meanwhile.</summary>
public sealed class ThemeTask_Welcome : QuestPopup
{
    private const float PortraitScale = .75f;
    private const float ListDelay = .3f;
    private const float CloseSeconds = .75f;

    private readonly List<ThemeTask_Welcome_cell> welcomeCellList = [];

    /// <summary>
    /// The component sits on a child, so closing has to animate, unshade and destroy the parent.
    /// </summary>
    protected override GameObject Root => GameObject.Parent!;

    public void Close()
    {
        welcomeCellList.ForEach(cell => cell.Hide());
        CloseIn(CloseSeconds);
    }

    protected override void OnCreate()
    {
        GameObject.Scale = DynamicAdaptation.GetScaleUniform(GameObject, false)
            * (MachineScreen.IsVertical ? PortraitScale : 1);
        GameObject.ShowMachine("1-1", ThemeManager.current_theme?.Name);
        Listen("play_btn", Close);
        StartRoutine(InitTask());
    }

    protected override void OnStart()
    {
        OpenMachine.SetPopupState(true);
        QuestArt.Play("welcome", GameObject);
    }

    protected override void Remove()
    {
        base.Remove();
        // Undoes what OnStart set, and only after the closing delay, so the popup state lasts
        // through the animation.
        OpenMachine.SetPopupState(false);
    }

    private IEnumerator InitTask()
    {
        yield return Wait.RealSeconds(ListDelay);
        foreach (var (index, quest) in Data.GetTaskList().Index())
        {
            if (QuestArt.Create("quest__prefabs__task",
                GameObject.Part("task_view"))?.Add<ThemeTask_Welcome_cell>() is { } cell)
            {
                cell.Init(index, quest);
                welcomeCellList.Add(cell);
            }
        }
    }
}
