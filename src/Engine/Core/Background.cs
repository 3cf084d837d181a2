namespace Rovav.Engine;

/// <summary>Work on other threads whose result comes back to the main thread.</summary>
public static class Background
{
    private static int _running;

    /// <summary>Whether something is under way. A simulated clock stands still meanwhile.</summary>
    public static bool IsBusy => Volatile.Read(ref _running) > 0;

    /// <param name="done">Gets the result, or the error that ended the work.</param>
    public static void Run<T>(Func<T> work, Action<T?, Exception?> done)
    {
        Interlocked.Increment(ref _running);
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
            MainThread.Post(() => done(result, error));
            Interlocked.Decrement(ref _running);
        });
    }
}
