using Rovav.Engine;

/// <summary>Tells every side game what happens in a machine. Lives on the game manager's object.</summary>
public sealed class PlaySystemManager : Component
{
    private static PlaySystemManager? _instance;

    public static PlaySystemManager? Instance => _instance.OrNull();

    /// <summary>Starts all side games anew.</summary>
    public static void Init()
    {
        Instance?.DestroyNow();
        _instance = GameManager.Instance!.Add<PlaySystemManager>();
    }

    /// <summary>Listens to the open machine's spins.</summary>
    public static void InitEvent()
    {
    }
}
