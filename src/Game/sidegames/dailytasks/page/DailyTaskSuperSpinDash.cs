/*
 * Shows the model's super task on a card that uses the super timer.
 */
namespace VELKPS.dailytasks;

public sealed class DailyTaskSuperSpinDash() : TaskCard(TimeType.SuperTime, "righttimeText")
{
    protected override DailyTask? Task => Dash.super_mission;
}
