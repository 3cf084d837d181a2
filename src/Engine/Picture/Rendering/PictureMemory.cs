using System.Runtime.InteropServices;

namespace Rovav.Engine;

/// <summary>
/// Pictures come and go in megabytes. Linux keeps such freed memory in the process after a while, tens of megabytes,
/// unless it is told where large begins.
/// </summary>
internal static class PictureMemory
{
    private const int MapThreshold = -3;
    private const int LargeBytes = 1024 * 1024;

    public static void ReturnToSystem()
    {
        if (OperatingSystem.IsLinux())
        {
            try
            {
                _ = SetOption(MapThreshold, LargeBytes);
            }
            catch (EntryPointNotFoundException)
            {
                // Another C library, which has no such habit.
            }
        }
    }

    [DllImport("libc", EntryPoint = "mallopt")]
    private static extern int SetOption(int option, int value);
}
