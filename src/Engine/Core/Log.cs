namespace Rovav.Engine;

/// <summary>Where the engine reports; the game's logging front listens.</summary>
public static class Log
{
    /// <summary>Called on the thread that logs.</summary>
    public static event Action<LogLevel, string, Exception?>? Written;

    /// <summary>A resource that was asked for in vain, by key; told once per key.</summary>
    public static event Action<string>? ResourceMissing;

    private static readonly HashSet<string> MissingKeys = [];

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Error(Exception error, EngineObject? source = null)
    {
        string place = source switch
        {
            Component component => $"{component.GetType().Name} on {component.GameObject}: ",
            null => "",
            _ => $"{source}: ",
        };
        Write(LogLevel.Error, place + error.Message, error);
    }

    public static void Missing(string key)
    {
        lock (MissingKeys)
        {
            if (!MissingKeys.Add(key))
            {
                return;
            }
        }
        ResourceMissing?.Invoke(key);
        Warning($"missing resource: {key}");
    }

    private static void Write(LogLevel level, string text, Exception? error = null)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(Written))
        {
            try
            {
                listener(level, text, error);
            }
            catch (Exception)
            {
                // The log can't tell that it can't be written, and the game goes on without it.
            }
        }
    }

    internal static void Reset()
    {
        lock (MissingKeys)
        {
            MissingKeys.Clear();
        }
    }
}
