/*
 * Shows the chain's current task on a card, or a closing message if none is left.
 */
namespace VELKPS.dailytasks;

/// <summary>The current task of the day's chain.</summary>
public sealed class DailyTaskNormalSpinDash() : TaskCard(TimeType.NormalTime, "lefttimeText")
{
    protected override DailyTask? Task => Dash.GetNormalMissions();

    protected override void OnEnable()
    {
        base.OnEnable();
        GameObject.Part("task_plan").Active = Task is not null;
        GameObject.Part("all_done").Active = Task is null;
        // The state counts from 0, so place 1 reads "2/3". With no task left the part is hidden.
        GameObject.SetText("task_plan", $"{Dash.GetState() + 1}/3");
        if (Task is null)
        {
            GameObject.SetText("task_describe", "You completed all errands.\nCome back soon for more\nexcitement!");
        }
    }
}
