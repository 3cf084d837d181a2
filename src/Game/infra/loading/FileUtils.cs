using System.Text.Json.Nodes;

namespace VELKAssets;

/// <summary>
/// One view of the places where a file can lie: stored files first, then those that come with the program, then its
/// built-in resources.
/// </summary>
public static class FileUtils
{
    /// <summary>The packages' folder; the same for every platform.</summary>
    private const string PlatformFolder = "android/";

    private static FileChecker resourceChecker => FileChecker.GetInstance("resources.txt");

    private static FileChecker streamingChecker => FileChecker.GetInstance("streamingassets.txt");

    public static string GetCacheRootPath() => StorageHelper.persistentDataPath + "/android";

    /// <param name="isWwWLoad">As an address for a <see cref="WebRequest"/> in place of a path.</param>
    public static string? GetFullPath(string localPath, FileStorageLocation storage, bool isWwWLoad)
    {
        switch (storage)
        {
            case FileStorageLocation.Resources:
                return localPath;
            case FileStorageLocation.StreamingAssets:
                return ToAddress($"{AppContext.BaseDirectory}/StreamingAssets/{PlatformFolder}{localPath}", isWwWLoad);
            case FileStorageLocation.LocalStorage:
                return StorageHelper.GetStorageFullFile(localPath) is { } path ? ToAddress(path, isWwWLoad) : null;
            default:
                throw new ArgumentException("Invalid Storage: " + storage, nameof(storage));
        }
    }

    /// <summary>Where to read a file from; a stored one hides the copy that came with the program.</summary>
    public static string? GetWWWFullPath(string localPath, bool isWwWLoad)
    {
        if (StorageHelper.IsFileExists(localPath))
        {
            return GetFullPath(localPath, FileStorageLocation.LocalStorage, true);
        }
        if (IsStreamingAssetsFile(localPath))
        {
            LumexDebug.Log("路径" + PlatformFolder + localPath);
            return GetFullPath(localPath, FileStorageLocation.StreamingAssets, isWwWLoad);
        }
        if (IsResourceFile(localPath))
        {
            return localPath;
        }
        LumexDebug.LogWarning("File not found:" + localPath);
        return null;
    }

    public static bool IsFileExist(string localPath) =>
        IsStorageFile(localPath) || IsStreamingAssetsFile(localPath) || IsResourceFile(localPath);

    public static bool IsStorageFile(string localPath) => StorageHelper.IsFileExists(localPath);

    public static bool IsStreamingAssetsFile(string localPath) => streamingChecker.Contains(PlatformFolder + localPath);

    public static bool IsResourceFile(string localPath) => resourceChecker.Contains(localPath);

    public static JsonNode LoadJsonFromResources(string localPath) =>
        JsonNode.Parse(GetRulesFileContent(localPath)
            ?? throw new FileNotFoundException("(Resources)Resource File Not Found: " + localPath))!;

    public static string? GetRulesFileContent(string path) =>
        Assets.TryGet<TextAsset>(RemoveFileExtension(path))?.Value;

    public static string RemoveFileExtension(string path) =>
        path.LastIndexOf('.') is var dot and >= 0 ? path[..dot] : path;

    /// <summary>False when no storage root took the file.</summary>
    public static bool SaveFile(byte[] data, string localPath) => StorageHelper.SaveData(localPath, data);

    public static void RemoveFile(string removePath)
    {
        LumexDebug.Log("remove path:" + removePath);
        if (File.Exists(removePath))
        {
            File.Delete(removePath);
        }
    }

    private static string ToAddress(string path, bool asAddress) => asAddress ? "file:///" + path : path;

    // The game doesn't use what follows; the names are given.

    public static string GetPlatformPath() => PlatformFolder;

    /// <summary>Writes to the first storage root only. Errors go to the caller.</summary>
    public static bool SaveFile(byte[] array, int start, int count, string localPath)
    {
        string path = StorageHelper.persistentDataPath is { } root && AtomicFile.Inside(root, localPath) is { } inside
            ? inside
            : throw new IOException("refused to save data outside the storage: " + localPath);
        AtomicFile.Write(path, array.AsSpan(start, count).ToArray());
        LumexDebug.Log("Save File: " + path);
        return true;
    }

    public static void CheckAndCreateDir(string filePath)
    {
        string directory = filePath[..(filePath.LastIndexOf('/') + 1)];
        if (directory.Length > 0 && !Directory.CreateDirectory(directory).Exists)
        {
            LumexDebug.LogError("Create Directory failed: " + directory);
        }
    }

    /// <summary>Deletes the matching files of one directory, not of those below it.</summary>
    public static void RemoveFile(string directoryPath, string searchPattern)
    {
        LumexDebug.Log("directoryPath:" + directoryPath);
        foreach (string file in GetFileNames(directoryPath, searchPattern, false) ?? [])
        {
            RemoveFile(ValidatePath(file));
        }
    }

    public static string[]? GetFileNames(string directoryPath, string searchPattern, bool isSearchChild)
    {
        try
        {
            return Directory.GetFiles(
                directoryPath, searchPattern,
                isSearchChild ? SearchOption.AllDirectories : SearchOption.TopDirectoryOnly);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return null;
        }
    }

    public static string ValidatePath(string path) => path.Replace('\\', '/');
}
