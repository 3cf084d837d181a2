namespace VELKPopup;

public enum ActivityType
{
    GlobalSystemPopup = 0,
    PlaySystemPopup = 1,
    SecondsPopup = 2,
    LuckCardPopup = 3,
}

/// <summary>A popup to come, described by data. For those who queue one that has no class; nobody does now.</summary>
public class ActivityData
{
    public event Action? OnFinished;

    public string ActivityName { get; set; } = "";

    public ActivityType ActivityType { get; set; }

    public Action<object?>? OpenAction { get; set; }

    public object? ParamsObj { get; set; }

    public void Finish() => OnFinished?.Invoke();
}
