namespace VELKPS.dailytasks;

/// <summary>One task on the page: its text, progress and time, and a gift from which its rewards drop down.</summary>
/// <param name="timeLabel">The name of the countdown's text.</param>
public abstract class TaskCard(TimeType timer, string timeLabel) : Component
{
    protected static SpinDashMission Dash => TaskScreens.Mission.spin_dash;

    protected abstract DailyTask? Task { get; }

    private GameObject task_rewards => GameObject.Part("task_rewards");

    protected override void OnCreate()
    {
        TaskScreens.CountDown(GameObject.Part<Text>(timeLabel), timer);
        GameObject.Bind("gift_btn", DropRewards);
    }

    protected override void OnEnable()
    {
        task_rewards.Active = false;
        GameObject.Part("process_bar").Active = GameObject.Part("gift_btn").Active = Task is not null;
        if (Task is { } task)
        {
            GameObject.SetText("task_describe", task.text);
            InitProcess(task);
            InitTaskRewards(task);
        }
    }

    private void InitProcess(DailyTask task) =>
        TaskScreens.ShowProgress(GameObject, task.GetFinishedPercentage(), task.GetProgramBar());

    private void InitTaskRewards(DailyTask task)
    {
        var content = task_rewards.Part("Content");
        content.DestroyChildrenNow();
        TaskScreens.AddRewards(content, task.coins, task.stars);
    }

    /// <summary>The animator begins anew each time that the list is shown.</summary>
    private void DropRewards()
    {
        var list = task_rewards;
        list.Active = false;
        var animator = list.GetOrAdd<Animator>();
        animator.Data = TaskScreens.Loader.GetAnimationClip("dailytask__particle__animation__xiatiao_controller");
        list.Active = true;
        TaskScreens.CatchPress(GameObject, () => animator.SetBool("finished", true));
    }
}
