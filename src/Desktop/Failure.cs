using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text.Json;
using Rovav.Server;
using Rovav.Server.Accounts;
using SDL;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>Whatever ends the game is told in one sentence, which names the file and the remedy.</summary>
internal static unsafe partial class Failure
{
    private const string MissingFiles =
        "Some of the game's files are missing: please unpack its whole folder, and start it from there.";

    /// <summary>Windows' mark for a message box with an OK button and the sign of an error.</summary>
    private const uint ErrorBox = 0x10;

    /// <summary>The system's codes for a full disk: two of Windows, one of Linux and macOS.</summary>
    private static readonly int[] FullDisk = [39, 112, 28];

    /// <summary>Tells it on the console and, where there is a display, in a message box.</summary>
    /// <param name="isAttended">False when nobody is there to close the box.</param>
    public static void Tell(Exception error, string dataFolder, bool isAttended)
    {
        string text = Explain(error, dataFolder);
        Terminal.WriteError(text);
        if (isAttended)
        {
            ShowBox(Shorten(text));
        }
    }

    /// <summary>A program that was started inside of an archive, or copied without its folder, lacks them.</summary>
    public static void CheckContent()
    {
        try
        {
            if (File.Exists(BuiltInPackage.Find()))
            {
                return;
            }
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException or JsonException)
        {
            // The list of packages isn't there, or not all of it.
        }
        throw new StartException(MissingFiles);
    }

    /// <summary>Finds out at the start, and not in the middle of play, whether anything can be kept there.</summary>
    public static void CheckFolder(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            using var trial = new FileStream(Path.Combine(folder, Path.GetRandomFileName()), new FileStreamOptions
            {
                Mode = FileMode.CreateNew,
                Access = FileAccess.Write,
                Options = FileOptions.DeleteOnClose,
            });
            trial.Write(new byte[64 * 1024]);
            trial.Flush();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new StartException(Describe(error, folder));
        }
    }

    private static void ShowBox(string text)
    {
        try
        {
            // A window that opened halfway would stay behind the box.
            SDL_Quit();
            if (!SystemLibraries.CanShowBox)
            {
                ShowDesktopBox(text);
                return;
            }
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Rovav", text, null);
        }
        catch (DllNotFoundException)
        {
            // SDL itself is one of the missing files.
            if (OperatingSystem.IsWindows())
            {
                _ = ShowWindowsBox(0, text, "Rovav", ErrorBox);
            }
            else
            {
                ShowDesktopBox(text);
            }
        }
    }

    /// <summary>Each of Linux' desktops has a program of its own for it.</summary>
    private static void ShowDesktopBox(string text)
    {
        string[][] boxes =
        [
            ["zenity", "--error", "--no-markup", "--title=Rovav", "--text=" + text],
            ["kdialog", "--title", "Rovav", "--error", text],
            ["xmessage", "-center", text],
        ];
        foreach (string[] box in boxes)
        {
            try
            {
                using var program = Process.Start(box[0], box[1..]);
                program.WaitForExit();
                return;
            }
            catch (Win32Exception)
            {
                // It isn't installed.
            }
        }
    }

    /// <summary>Leaves out the middle of long paths, which would push the remedy off the screen.</summary>
    private static string Shorten(string text)
    {
        const int half = 45;
        return string.Join(' ', text.Split(' ')
            .Select(word => word.Length > 2 * half ? $"{word[..half]}...{word[^half..]}" : word));
    }

    private static string Explain(Exception error, string dataFolder) => error switch
    {
        StartException or AccountFileException => error.Message,
        _ when LacksLibrary(error) => MissingFiles,
        IOException or UnauthorizedAccessException => Describe(error, FindPath(error) ?? dataFolder),
        _ => $"The game has stopped because of an error of its own ({error.Message}): please start it again"
            + (CrashReporter.Save(dataFolder, error) is { } report ? $", and send {report} to its makers." : "."),
    };

    /// <summary>Each type that needs the library while it is set up wraps the error once more.</summary>
    private static bool LacksLibrary(Exception? error) =>
        error is DllNotFoundException || (error is not null && LacksLibrary(error.InnerException));

    private static string Describe(Exception error, string path) => error switch
    {
        PathTooLongException => $"The path {path} is too long: please choose another folder with --data FOLDER.",
        IOException when FullDisk.Contains(error.HResult & 0xFFFF) =>
            $"There is no room left on the disk for {path}: please free some and start the game again.",
        _ => $"The game can't write to {path}: please allow it, or choose another folder with --data FOLDER.",
    };

    /// <summary>The system's messages name the file in quotes. Its path may hold some, too.</summary>
    private static string? FindPath(Exception error)
    {
        string text = error.Message;
        int start = text.IndexOf('\'') + 1;
        int end = text.LastIndexOf('\'');
        return start > 0 && end > start ? text[start..end] : null;
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowWindowsBox(nint owner, string text, string title, uint kind);
}
