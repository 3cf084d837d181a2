namespace Rovav.Engine;

/// <summary>
/// The frame: whoever owns the window calls <see cref="Play"/> again and again, and a test <see cref="Frame"/>.
/// </summary>
public static class Loop
{
    private const double StepSeconds = 1 / 60.0;

    /// <summary>Raised when the program is about to end; components' destruction calls don't run then.</summary>
    public static event Action? Quitting;

    public static bool IsQuitting { get; private set; }

    /// <summary>
    /// A frame that somebody sees. One that takes long passes in steps of the usual length, so that the game plays alike on
    /// all computers: without drawing, a step takes no time worth mentioning.
    /// </summary>
    /// <param name="stepped">Called after each step.</param>
    public static void Play(double realSeconds, Action? stepped = null)
    {
        int steps = Math.Max(1, (int)Math.Round(realSeconds / StepSeconds));
        for (int step = 0; step < steps; step++)
        {
            Step(realSeconds / steps, isNewFrame: step == 0);
            stepped?.Invoke();
        }
    }

    /// <summary>All the time passes at once, however long it is.</summary>
    public static void Frame(double realSeconds) => Step(realSeconds, isNewFrame: true);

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

    private static void Step(double realSeconds, bool isNewFrame)
    {
        Time.Advance(realSeconds, isNewFrame);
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
}
