namespace VELKAssets;

/// <summary>Files that the game writes, in the first of its storage roots that takes them.</summary>
public static class StorageHelper
{
    private const string FullMessage = "The disk is full or can't be written to. Please make some room!";

    private static string[] _roots = [];

    public static string? persistentDataPath => _roots.FirstOrDefault();

    /// <summary>
    /// Tells the storage roots; the program does so before anything is stored. Those that can't be written to are left
    /// out, except for the last one.
    /// </summary>
    public static void SetRoots(params string[] roots) =>
        _roots = [.. roots.Select(Path.GetFullPath)
            .Where((root, index) => index == roots.Length - 1 || Qualifies(root))];

    /// <summary>
    /// Where a file lies or, when there is none yet, where it belongs. None for an empty path and for one that leads
    /// out of the storage.
    /// </summary>
    public static string? GetStorageFullFile(string? relativePath) =>
        FindFile(relativePath) ?? InRoot(persistentDataPath, relativePath);

    public static bool IsFileExists(string? relativePath) => FindFile(relativePath) is not null;

    /// <summary>Writes the file whole or not at all, in the first root that takes it.</summary>
    /// <param name="pathIndex">The first root to try.</param>
    /// <param name="waitForDisk">Without it the file survives a kill, but perhaps not a power cut.</param>
    public static bool SaveData(string relativePath, byte[] data, int pathIndex = 0, bool waitForDisk = true)
    {
        for (int index = pathIndex; index < _roots.Length; index++)
        {
            if (InRoot(_roots[index], relativePath) is not { } path)
            {
                LumexDebug.LogWarning("refused to save data outside the storage: " + relativePath);
                return false;
            }
            try
            {
                AtomicFile.Write(path, data, waitForDisk);
                return RemoveCopiesBefore(index, relativePath);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                LumexDebug.LogWarning("couldn't save data to: " + path);
                LumexDebug.LogException(error);
            }
        }
        LumexDebug.LogError("couldn't save data to any persistent data path");
        // Downloads are saved by other threads.
        MainThread.Post(() => PlatformHelper.GetPlatformHelper().Toast(FullMessage));
        return false;
    }

    /// <summary>Tells the player why a download has failed.</summary>
    /// <param name="lacksRoom">It has come, but couldn't be stored.</param>
    public static void TellDownloadFailed(bool lacksRoom) => PlatformHelper.GetPlatformHelper().Toast(
        lacksRoom ? FullMessage : "Downloading fails, Please check your network!");

    public static bool IsDirectoryWritable(string path)
    {
        string file = Path.Combine(path, Path.GetRandomFileName());
        try
        {
            Directory.CreateDirectory(path);
            File.Create(file).Dispose();
            File.Delete(file);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static bool Qualifies(string root)
    {
        if (IsDirectoryWritable(root))
        {
            return true;
        }
        LumexDebug.LogWarning("persistent data path not writable: " + root);
        return false;
    }

    /// <summary>An older copy in an earlier root would be read in place of the new one.</summary>
    private static bool RemoveCopiesBefore(int rootIndex, string relativePath)
    {
        try
        {
            foreach (string root in _roots.Take(rootIndex))
            {
                File.Delete(InRoot(root, relativePath)!);
            }
            return true;
        }
        catch (DirectoryNotFoundException)
        {
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            LumexDebug.LogException(error);
            return false;
        }
    }

    private static string? FindFile(string? relativePath) =>
        _roots.Select(root => InRoot(root, relativePath)).FirstOrDefault(File.Exists);

    private static string? InRoot(string? root, string? relativePath) =>
        root is null || string.IsNullOrEmpty(relativePath) ? null : AtomicFile.Inside(root, relativePath);

    // The game doesn't use what follows; the names are given.

    /// <summary>In order of preference.</summary>
    public static IReadOnlyList<string> persistentDataPaths => _roots;

    public static bool FileExists(string path, string relativePath) => File.Exists(InRoot(path, relativePath));
}
