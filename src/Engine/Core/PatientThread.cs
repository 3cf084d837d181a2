using System.Runtime.InteropServices;

namespace Rovav.Engine;

/// <summary>
/// A thread that runs when the others leave it a processor. Drawing without a graphics card uses all of them, and each
/// frame would wait for one that is busy with something else.
/// </summary>
public static class PatientThread
{
    private const int OfThread = 0;
    private const int MostPatient = 19;

    public static Thread Start(string name, Action work)
    {
        var thread = new Thread(() =>
        {
            // On Linux the runtime leaves all priorities equal. Elsewhere this call would hold for the whole process.
            if (OperatingSystem.IsLinux())
            {
                _ = SetPriority(OfThread, 0, MostPatient);
            }
            work();
        })
        {
            Name = name,
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    [DllImport("libc", EntryPoint = "setpriority")]
    private static extern int SetPriority(int kind, int who, int patience);
}
