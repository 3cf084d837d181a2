/*
 * Builds the tab by adding a controller to each of three parts: star meter, normal task and super
 * task.
 */
namespace VELKPS.dailytasks;

/// <summary>The tab of the tasks.</summary>
public sealed class DailyTaskSpinDash : Component
{
    protected override void OnCreate()
    {
        GameObject.Part("spin_stars_bar").Add<DailyTaskSpinStars>();
        GameObject.Part("normal_panel").Add<DailyTaskNormalSpinDash>();
        GameObject.Part("super_panel").Add<DailyTaskSuperSpinDash>();
    }
}
