namespace Rovav.Engine;

/// <summary>Keeps an error in one call from ending the frame.</summary>
internal static class Guard
{
    public static void Run(Action call, EngineObject? source = null)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Log.Error(error, source);
        }
    }

    /// <summary>Tells all that listen to an event, also those behind one that fails.</summary>
    public static void Tell(Action? listeners, EngineObject? source = null)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            Run(listener, source);
        }
    }

    public static void Tell<T>(Action<T>? listeners, T news, EngineObject? source = null)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            // A closure would cost memory for each step of a bar that fills.
            try
            {
                listener(news);
            }
            catch (Exception error)
            {
                Log.Error(error, source);
            }
        }
    }

    /// <summary>For calls that are frequent: a static lambda costs no memory.</summary>
    public static void Run<T>(T target, Action<T> call)
        where T : EngineObject
    {
        try
        {
            call(target);
        }
        catch (Exception error)
        {
            Log.Error(error, target);
        }
    }
}
