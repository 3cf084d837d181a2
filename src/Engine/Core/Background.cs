namespace Rovav.Engine;

/// <summary>Work on other threads whose result comes back to the main thread.</summary>
public static class Background
{
    /// <param name="done">Gets the result, or the error that ended the work.</param>
    public static void Run<T>(Func<T> work, Action<T?, Exception?> done)
    {
        var outside = OutsideWork.Begin("work in the background");
        _ = Task.Run(() =>
        {
            T? result = default;
            Exception? error = null;
            try
            {
                result = work();
            }
            catch (Exception exception)
            {
                error = exception;
            }
            outside.End(() => done(result, error));
        });
    }
}
