/*
 * Plays the two panels of a finished task and then the tip, in a coroutine that the caller runs.
 * Celebrate creates one panel at a time and waits until it is gone before it goes on. The two
 * public methods read the next task at the moment they are called, so the model must already have
 * moved on by then.
 */
using System.Collections;
using System.Numerics;

namespace VELKPS.dailytasks;

/// <summary>
/// Celebrates a confirmed task in the machine: a tick, the reward, and a tip that names the next task.
/// </summary>
public sealed class DailyTaskPopupHelper : Component
{
    private const float TipSeconds = 2;

    private static DailyTaskPopupHelper? _instance;

    public static DailyTaskPopupHelper? Instance => _instance.OrNull();

    /// <param name="coins">They are the player's already; <see cref="DailyTaskThemeUI"/> holds their prize.</param>
    /// <param name="state">The finished task's place in the chain.</param>
    public IEnumerator FinshNormalTasks(long coins, int stars, int state) =>
        Celebrate(state, coins, stars, TaskScreens.Mission.spin_dash.GetNormalMissions());

    public IEnumerator FinshSuperTasks(long coins, int stars) =>
        Celebrate(CurrentTaskPanel.SuperState, coins, stars, TaskScreens.Mission.spin_dash.super_mission);

    protected override void OnCreate() => _instance = this;

    private static IEnumerator Celebrate(int state, long coins, int stars, DailyTask? next)
    {
        // Without the button or the resources, the routine ends before it creates anything.
        if (DailyTaskThemeUI.Instance is not { } widget || !DailyTaskManager.IsResReady())
        {
            yield break;
        }
        var mark = TaskScreens.Create("completed").Add<CompletedTaskPanel>();
        // The panel destroys itself, after which the reference compares equal to null and the wait
        // ends.
        yield return Wait.While(() => mark != null);
        var panel = TaskScreens.Create("completed_first").Add<CurrentTaskPanel>();
        panel.Init(state, coins, stars, next);
        yield return Wait.While(() => panel != null);
        // The button may have gone while the panels were up, so it is checked again before the tip
        // is attached to it.
        if (next is not null && widget != null)
        {
            ShowTip(widget.GameObject, next, state == CurrentTaskPanel.SuperState);
        }
    }

    private static void ShowTip(GameObject dailyTaskIconBt, DailyTask task, bool isSuper)
    {
        var tip = TaskScreens.Create((isSuper ? "superdashtask" : "spindashtask") + TaskScreens.Upright,
            dailyTaskIconBt);
        var (half, icon) = (tip.Size / 2, dailyTaskIconBt.Size / 2);
        // For a tip 200 wide, half.X is 100: x is 105 in landscape, and in portrait -25 for the
        // super task or -90 for a normal one. Half the button's width is then taken off.
        float x = !DynamicAdaptation.IsVertical() ? half.X + 5 : isSuper ? 75 - half.X : half.X + 5 - 195;
        tip.Position = new Vector2(x - icon.X, icon.Y + half.Y);
        tip.SetText("Info", task.text);
        tip.Destroy(TipSeconds);
    }
}
