namespace Rovav.Engine;

/// <summary>Where the engine reports; the game's logging front listens.</summary>
public static class Log
{
    /// <summary>Called on the thread that logs.</summary>
    public static event Action<LogLevel, string, Exception?>? Written;

    /// <summary>A resource that was asked for in vain, by key; told once per key.</summary>
    public static event Action<string>? ResourceMissing;

    private static readonly HashSet<string> MissingKeys = [];

    public static void Info(string text) => Written?.Invoke(LogLevel.Info, text, null);

    public static void Warning(string text) => Written?.Invoke(LogLevel.Warning, text, null);

    public static void Error(string text) => Written?.Invoke(LogLevel.Error, text, null);

    public static void Error(Exception error, EngineObject? source = null)
    {
        string place = source switch
        {
            Component component => $"{component.GetType().Name} on {component.GameObject}: ",
            null => "",
            _ => $"{source}: ",
        };
        Written?.Invoke(LogLevel.Error, place + error.Message, error);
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

    internal static void Reset()
    {
        lock (MissingKeys)
        {
            MissingKeys.Clear();
        }
    }
}
