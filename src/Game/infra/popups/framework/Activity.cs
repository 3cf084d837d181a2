namespace VELKPopup;

/// <summary>A popup that waits for its turn in the <see cref="ActivityManager"/>.</summary>
public class Activity(string _Name, Action<Dictionary<string, object?>>? ac_open = null)
{
    public string _Name { get; } = _Name;

    public Dictionary<string, object?> dataDic { get; } = [];

    public Action<Dictionary<string, object?>>? ac_open { get; set; } = ac_open;

    public virtual void OnCreate() => ac_open?.Invoke(dataDic);

    // The game doesn't use what follows; the names are given.

    public virtual void Pause()
    {
    }

    public virtual void Resume()
    {
    }

    public virtual void OnActivityDestory()
    {
    }
}
