using System.Runtime.InteropServices;

namespace Rovav.Engine;

/// <summary>
/// Pictures come and go in megabytes. Linux keeps freed memory in the process, about a hundred megabytes after some
/// machines, unless it is told where large begins and now and then asked to give back the rest.
/// </summary>
internal static class PictureMemory
{
    private const int MapThreshold = -3;
    private const int TrimThreshold = -1;

    /// <summary>Most pictures are larger, and what the software renderer needs anew for every frame is smaller.</summary>
    private const int LargeBytes = 128 * 1024;

    /// <summary>
    /// The software renderer frees so much after each frame. Given back and fetched again every time, it would double
    /// the time of full screens.
    /// </summary>
    private const int KeptBytes = 32 * 1024 * 1024;

    /// <summary>The time that the collector needs to free what was released.</summary>
    private static readonly TimeSpan TrimDelay = TimeSpan.FromSeconds(1);

    public static void ReturnToSystem()
    {
        if (OperatingSystem.IsLinux())
        {
            try
            {
                _ = SetOption(MapThreshold, LargeBytes);
                _ = SetOption(TrimThreshold, KeptBytes);
            }
            catch (EntryPointNotFoundException)
            {
                // Another C library, which has no such habit.
            }
        }
    }

    /// <summary>Gives freed memory back to the system, on another thread.</summary>
    public static void TrimSoon()
    {
        if (OperatingSystem.IsLinux() && Renderer.Gpu is not null)
        {
            Task.Delay(TrimDelay).ContinueWith(_ => Trim(), TaskScheduler.Default);
        }
    }

    private static void Trim()
    {
        try
        {
            _ = Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library, as above.
        }
    }

    [DllImport("libc", EntryPoint = "malloc_trim")]
    private static extern int Trim(nint keptBytes);

    [DllImport("libc", EntryPoint = "mallopt")]
    private static extern int SetOption(int option, int value);
}
