using System.Globalization;

namespace Rovav.Engine;

/// <summary>Files that are there whole or not at all.</summary>
public static class AtomicFile
{
    /// <summary>Downloads are saved by several threads, and two of them may bring the same file.</summary>
    private static readonly Lock Gate = new();

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    /// <param name="waitForDisk">Needless for what can be fetched again.</param>
    public static void Write(string path, byte[] bytes, bool waitForDisk = true)
    {
        lock (Gate)
        {
            WriteAlone(path, bytes, waitForDisk);
        }
    }

    /// <summary>Writes the file and keeps what it held before as another one.</summary>
    public static void Write(string path, string text, string previous)
    {
        lock (Gate)
        {
            WriteAlone(path, System.Text.Encoding.UTF8.GetBytes(text), waitForDisk: true, previous);
        }
    }

    /// <summary>Renames a damaged file, so that nothing overwrites what may still be saved from it.</summary>
    /// <returns>The new name.</returns>
    public static string SetAside(string path)
    {
        string aside = string.Create(CultureInfo.InvariantCulture, $"{path}.damaged-{DateTime.Now:yyyyMMdd-HHmmss}");
        File.Move(path, aside, overwrite: true);
        return aside;
    }

    /// <summary>A path from outside, below a folder; null when it would leave it.</summary>
    public static string? Inside(string folder, string path)
    {
        string root = Path.GetFullPath(folder + Path.DirectorySeparatorChar);
        string full = Path.GetFullPath(Path.Combine(root, path));
        return full.StartsWith(root, StringComparison.Ordinal) ? full : null;
    }

    private static void WriteAlone(string path, byte[] bytes, bool waitForDisk, string? previous = null)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        string partial = path + ".partial";
        try
        {
            using (var stream = new FileStream(partial, FileMode.Create, FileAccess.Write))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: waitForDisk);
            }
            if (previous is not null && File.Exists(path))
            {
                File.Replace(partial, path, previous);
            }
            else
            {
                File.Move(partial, path, overwrite: true);
            }
        }
        catch (IOException)
        {
            // A full disk needs the room.
            File.Delete(partial);
            throw;
        }
    }
}
