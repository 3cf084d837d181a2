using System.Collections;
using VELKModel;

namespace VELKAssets;

public enum Result
{
    Failed = 0,
    Succeed = 1,
}

public enum DownLoadStatus
{
    NORMAL = 0,

    /// <summary>The file is fetched from the second server.</summary>
    BACKUP = 1,
}

/// <summary>
/// Fetches one file at a time; its operations are routines that the caller runs. Whoever asks while a download is on
/// its way hears how that one ends. Whether to try again, and from which server, is the caller's business.
/// </summary>
public sealed class AssetsDownloader
{
    private Action<Result, WebRequest>? _action;
    private WebRequest? www;
    private bool isDownloading;

    public DownLoadStatus downLoadeStatus { get; set; }

    /// <summary>A machine's package.</summary>
    public IEnumerator Download(Theme theme, Action<Result, WebRequest> action) =>
        Fetch(GetDownloadUrl(theme), 0, action, theme.GetLocalPath() + ".bytes", SaveMachine);

    /// <summary>The scene package of a machine that has one.</summary>
    public IEnumerator DownloadThemeScene(Theme theme, Action<Result, WebRequest> action) =>
        Fetch(GetSceneDownloadUrl(theme), 0, action, theme.GetSceneLocalPath() + ".bytes", SaveMachine);

    public IEnumerator Download(string url, string relativePath, Action<Result, WebRequest> action) =>
        Fetch(url, 0, action, relativePath, FileUtils.SaveFile);

    public string GetDownloadUrl(Theme theme) =>
        (downLoadeStatus == DownLoadStatus.BACKUP ? theme.GetBackupDownLoadPath() : theme.GetDownLoadPath()) + ".bytes";

    public string GetSceneDownloadUrl(Theme theme) =>
        (downLoadeStatus == DownLoadStatus.BACKUP ? theme.GetBackupDownLoadScenePath() : theme.GetDownLoadScenePath())
        + ".bytes";

    /// <summary>0 to 1.</summary>
    public float GetDownLoadPercentage() => www is null || (www.IsDone && www.Status != 200) ? 0 : www.Progress;

    private IEnumerator Fetch(
        string url, float timeout, Action<Result, WebRequest> action, string? savePath, Func<byte[], string, bool> save)
    {
        _action = action;
        if (isDownloading)
        {
            LumexDebug.LogWarning("It's already downloading: " + url);
            yield break;
        }
        isDownloading = true;
        LumexDebug.LogFormat("Going to download: {0}, save path: {1}", url, savePath);
        var request = www = WebRequest.Get(url, timeout);
        yield return request;
        LumexDebug.Log("下载返回code：" + request.Status);
        var result = Result.Failed;
        bool? isSaved = null;
        if (request is { Status: 200, Error: null })
        {
            // Another thread waits for the disk, which may take longer than a frame.
            Background.Run(() => save(request.Bytes, savePath ?? ""), (saved, error) =>
            {
                if (error is not null)
                {
                    LumexDebug.LogException(error);
                }
                isSaved = saved && error is null;
            });
            yield return Wait.While(() => isSaved is null);
        }
        if (request.Status != 200 || request.Error is not null)
        {
            LumexDebug.LogError($"Failed to download: {url}, error message: {request.Error}");
        }
        else if (isSaved == true)
        {
            LumexDebug.LogFormat("Success download: {0}, save path: {1}", url, savePath);
            result = Result.Succeed;
        }
        else
        {
            LumexDebug.LogError($"Failed to save: {url}");
        }
        // Before the listeners: one of them may start the next try.
        isDownloading = false;
        _action?.Invoke(result, request);
    }

    /// <summary>Saves a machine's file and removes the one of a version without a folder of its own.</summary>
    private static bool SaveMachine(byte[] bytes, string path)
    {
        if (!FileUtils.SaveFile(bytes, path))
        {
            return false;
        }
        string old = "rovav/" + Path.GetFileName(path);
        FileUtils.RemoveFile($"{FileUtils.GetCacheRootPath()}/{old}");
        if (old != path && StorageHelper.GetStorageFullFile(old) is { } stored)
        {
            FileUtils.RemoveFile(stored);
        }
        return true;
    }

    // The game doesn't use what follows; the names are given.

    private const float PictureTimeout = 5;

    /// <summary>The same for small files, which come soon or not at all.</summary>
    public IEnumerator DownloadNotMD5(string url, string savePath, Action<Result, WebRequest> action) =>
        Fetch(url, PictureTimeout, action, savePath, FileUtils.SaveFile);

    /// <summary>Saves nothing: the listener reads the answer.</summary>
    public IEnumerator Download(string url, Action<Result, WebRequest> action) =>
        Fetch(url, PictureTimeout, action, null, (_, _) => true);

    /// <summary>Lets one more hear how the present download ends.</summary>
    public void AddAction(Action<Result, WebRequest> action)
    {
        _action -= action;
        _action += action;
    }
}
