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

    /// <summary>
    /// Waits for its turn. The empty file stays, since removing it could let two through. Where none can be made,
    /// nobody waits.
    /// </summary>
    public static FileLock Take(string path)
    {
        var waited = Stopwatch.StartNew();
        while (waited.Elapsed < Patience)
        {
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
                return new FileLock(new FileStream(
                    path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
            }
            catch (IOException error) when (IsHeld(error))
            {
                Thread.Sleep(10);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                break;
            }
        }
        return new FileLock(null);
    }

    public void Dispose() => _file?.Dispose();

    /// <summary>The codes of Windows, Linux and macOS.</summary>
    private static bool IsHeld(IOException error) => (error.HResult & 0xFFFF) is 32 or 11 or 35;
}
