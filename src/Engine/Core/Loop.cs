namespace Rovav.Engine;

/// <summary>The frame: whoever owns the window, or a test, calls <see cref="Frame"/> again and again.</summary>
public static class Loop
{
    /// <summary>Raised when the program is about to end; components' destruction calls don't run then.</summary>
    public static event Action? Quitting;

    public static bool IsQuitting { get; private set; }

    public static void Frame(double realSeconds)
    {
        Time.Advance(realSeconds);
        MainThread.Run();
        Pointer.Dispatch();
        Scenes.RunPendingLoad();
        Lifecycle.RunStarts();
        Lifecycle.RunFixedUpdates(Time.Delta);
        Lifecycle.RunUpdates();
        DelayedCalls.Run();
        Routines.Run();
        Tween.RunAll();
        // What this frame has added is drawn in it, too, and must not look as its template left it.
        Lifecycle.RunStarts();
        Lifecycle.RunLateUpdates();
        Layout.ArrangeAll();
        Lifecycle.RunDestroys();
        // So must what a destruction has added, such as the scene that follows a popup.
        Lifecycle.RunStarts();
    }

    public static void Quit()
    {
        if (!IsQuitting)
        {
            IsQuitting = true;
            Guard.Tell(Quitting);
        }
    }

    /// <summary>Back to an empty world; for tests and tools that play several games in one process.</summary>
    public static void Reset()
    {
        IsQuitting = false;
        Quitting = null;
        Scenes.Reset();
        Lifecycle.Reset();
        Routines.Reset();
        DelayedCalls.Reset();
        Tween.Reset();
        OutsideWork.Reset();
        MainThread.Reset();
        Mixer.Reset();
        Pointer.Reset();
        Time.Reset();
        Log.Reset();
    }
}
