using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>
/// The user logs off or shuts the computer down. Windows tells the window and ends the program as soon as that has
/// answered. On Linux the display goes away without a word, and its library ends the program from within.
/// </summary>
internal static unsafe partial class SessionEnd
{
    private const int WindowProcedure = -4;
    private const uint SessionEnds = 0x16;

    private static Action? _save;
    private static int _thread;
    private static nint _answerOthers;

    /// <param name="save">The last that the program does, on this thread.</param>
    public static void Expect(SDL_Window* window, Action save)
    {
        (_save, _thread) = (save, Environment.CurrentManagedThreadId);
        if (OperatingSystem.IsWindows())
        {
            nint handle = SDL_GetPointerProperty(
                SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
            delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint> listen = &Listen;
            _answerOthers = SetWindowLongPtr(handle, WindowProcedure, (nint)listen);
        }
        else if (SDL_GetCurrentVideoDriver() == "x11")
        {
            XSetIOErrorHandler(&LoseDisplay);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    private static nint Listen(nint window, uint message, nint isCertain, nint reason)
    {
        if (message == SessionEnds && isCertain != 0)
        {
            _save?.Invoke();
        }
        return CallWindowProc(_answerOthers, window, message, isCertain, reason);
    }

    /// <summary>The program ends when this returns.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int LoseDisplay(nint display)
    {
        if (Environment.CurrentManagedThreadId == _thread)
        {
            _save?.Invoke();
        }
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int place, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
}
