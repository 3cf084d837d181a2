namespace Rovav.Engine;

/// <summary>The only way for other threads to reach game objects.</summary>
public static class MainThread
{
    private static readonly Lock Gate = new();
    private static List<Action> _posted = [];
    private static List<Action> _running = [];

    /// <summary>Runs the action at the start of the next frame, in the order of posting.</summary>
    public static void Post(Action action)
    {
        lock (Gate)
        {
            _posted.Add(action);
        }
    }

    internal static void Run()
    {
        lock (Gate)
        {
            if (_posted.Count == 0)
            {
                return;
            }
            (_posted, _running) = (_running, _posted);
        }
        foreach (var action in _running)
        {
            Guard.Run(action);
        }
        _running.Clear();
    }

    internal static void Reset()
    {
        lock (Gate)
        {
            _posted.Clear();
        }
    }
}
