namespace VELKRovav;

/// <summary>
/// Tells the open machine when to store what it keeps on the device: when the player leaves it, when the window loses
/// or gains the focus, and when the game ends.
/// </summary>
public sealed class MachineSaver : Component
{
    /// <summary>None once the player has left: the session that it would read is another one by then.</summary>
    private Action? _save;

    /// <param name="save">Called for as long as the machine's scene lasts, always with its session still there.</param>
    public static void Add(Action save) => new GameObject(nameof(MachineSaver)).Add<MachineSaver>()._save = save;

    /// <param name="isLeaving">This is the last time.</param>
    public static void SaveAll(bool isLeaving = false)
    {
        foreach (var saver in Scenes.FindComponents<MachineSaver>().ToArray())
        {
            saver.Save();
            if (isLeaving)
            {
                saver._save = null;
            }
        }
    }

    protected override void OnCreate() => Loop.Quitting += Save;

    protected override void OnDestroy() => Loop.Quitting -= Save;

    private void Save()
    {
        try
        {
            _save?.Invoke();
        }
        catch (Exception error)
        {
            // The player must be able to leave all the same.
            LumexDebug.LogException(error);
        }
    }
}
