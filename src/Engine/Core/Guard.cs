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
}
