/*
 * Downloads up to four pictures at once, leaving out those already stored, and waits for them all.
 * Then it calls the action given to SetTheme and destroys itself, which is what DownLoadTheme
 * waits for.
 */
using System.Collections;
using VELKAssets;
using VELKModel;

namespace VELKAss.Download;

/// <summary>
/// Fetches the pictures of a machine's loading screen and removes itself when it is done, well or not.
/// </summary>
public sealed class DownLoadLoading : Component
{
    private Theme? theme;
    private Action? action;

    public void SetTheme(Theme theme, Action? action = null) => (this.theme, this.action) = (theme, action);

    public void StartDownload() => StartRoutine(DownloadAll());

    public static bool IsResourceReady(string path) => FileUtils.IsFileExist(path);

    private IEnumerator DownloadAll()
    {
        string name = theme!.Name.ToLowerInvariant();
        // ToArray starts every download before the first is awaited. Each picture gets its own
        // downloader, because one downloader fetches only one file at a time.
        var downloads = ((string[])[".jpg", "_1.png", "_2.png", "_3.png"])
            .Select(ending => $"loading/loading_{name}{ending}")
            .Where(path => !IsResourceReady(path))
            .Select(path => StartRoutine(new AssetsDownloader().Download(
                GameConfig.GetResourcePathValue() + path, path, (result, _) => OnDownloaded(name, result))))
            .ToArray();
        foreach (var download in downloads)
        {
            yield return download;
        }
        // Called after failures too, so it doesn't mean that the pictures are there.
        action?.Invoke();
        Destroy();
    }

    private static void OnDownloaded(string name, Result result)
    {
        if (result == Result.Succeed)
        {
            LumexDebug.Log(name + "  loading下载成功");
        }
    }
}
