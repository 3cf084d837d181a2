namespace VELKPS;

/// <summary>The machine quest's entry in the side bar. The quest has no tasks yet, so its meter stays empty.</summary>
public sealed class QuestEntrance : SideBarEntrance
{
    public event Action? Event_OnClick;

    protected override string Logo => "logo_03";

    protected override float Progress => 0;

    public override void OnClick() => Event_OnClick?.Invoke();
}
