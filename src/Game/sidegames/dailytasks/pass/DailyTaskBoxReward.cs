namespace VELKPS.dailytasks;

/// <summary>Explains the chest at the end of the pass.</summary>
public sealed class DailyTaskBoxReward : TaskPopup
{
    protected override void OnShown() => GameObject.Bind("button_3", Close);
}
