using System.Diagnostics;

namespace Rovav.Engine;

/// <summary>
/// Lets one window of the game at a time through a few lines, when several share a folder. A killed one lets go, too.
/// </summary>
public sealed class FileLock : IDisposable
{
    /// <summary>Whoever holds a lock for longer hangs, and the others go on without it.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private readonly FileStream? _file;

    private FileLock(FileStream? file) => _file = file;

    /// <summary>For whoever goes on without one.</summary>
    public static FileLock None { get; } = new(null);

    /// <summary>
    /// Waits for its turn. The empty file stays, since removing it could let two through. Where none can be made,
    /// nobody waits.
    /// </summary>
    public static FileLock Take(string path)
    {
        var waited = Stopwatch.StartNew();
        while (waited.Elapsed < Patience)
        {
            if (TryTake(path) is { } taken)
            {
                return taken;
            }
            Thread.Sleep(10);
        }
        return None;
    }

    /// <returns>Null while another window holds it.</returns>
    public static FileLock? TryTake(string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            return new FileLock(new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException error) when (IsHeld(error))
        {
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return None;
        }
    }

    public void Dispose() => _file?.Dispose();

    /// <summary>The codes of Windows, Linux and macOS.</summary>
    private static bool IsHeld(IOException error) => (error.HResult & 0xFFFF) is 32 or 11 or 35;
}
