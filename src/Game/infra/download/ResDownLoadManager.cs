using System.Collections;
using VELKRovav;

namespace VELKAssets;

/// <summary>
/// Fetches packages for as long as it takes, from the two resource servers in turn, and tells how far they are.
/// Entering a machine fetches its own; this is for screens that want a package in the background.
/// </summary>
public sealed class ResDownLoadManager : Component
{
    public static ResDownLoadManager? Instance { get; private set; }

    protected override void OnCreate() => Instance = this;

    // The game doesn't use what follows; the names are given.

    /// <summary>A try that hangs for longer is given up.</summary>
    private const double LongestTry = 300;

    private const float PauseBetweenTries = 2;

    private readonly List<DownLoaderItem> _running = [];
    private readonly List<DownLoaderItem> _all = [];

    public DownLoaderItem AddDownLoadTask(IResourcesLoader loader, string prefix, bool isAutoLoad,
        Action? action = null)
    {
        var item = new DownLoaderItem(loader, prefix, isAutoLoad, action);
        _running.Add(item);
        _all.Add(item);
        StartRoutine(Download(item));
        return item;
    }

    /// <summary>The share of everything fetched in this run; 1 when there was nothing.</summary>
    public float GetDownLoadProcess() => _all.Count == 0 ? 1 : _all.Average(item => item.Progress);

    /// <summary>1 for an item that isn't fetched here.</summary>
    public float GetDownLoadProcess(DownLoaderItem? downLoaderItem) =>
        downLoaderItem is null || !_all.Contains(downLoaderItem) ? 1 : downLoaderItem.Progress;

    public bool IsEmpty() => _running.Count == 0;

    private IEnumerator Download(DownLoaderItem item)
    {
        while (true)
        {
            string url = item.Url;
            LumexDebug.LogFormat("Going to download: {0}, save path: {1}", url, item.SavePath);
            using var request = WebRequest.Get(url);
            double start = Time.RealNow;
            while (!request.IsDone && Time.RealNow - start <= LongestTry)
            {
                item.Progress = request.Progress;
                yield return null;
            }
            if (!request.IsDone)
            {
                LumexDebug.LogWarning("Gave up waiting for " + url);
                continue;
            }
            if (request.Error is null && FileUtils.SaveFile(request.Bytes, item.SavePath))
            {
                LumexDebug.LogFormat("Success download: {0}, save path: {1}", url, item.SavePath);
                break;
            }
            LumexDebug.LogError(
                $"Failed to download: {url}, error message: {request.Error ?? "the file can't be saved"}");
            item.SwitchServer();
            yield return Wait.RealSeconds(PauseBetweenTries);
        }
        item.Progress = 1;
        _running.Remove(item);
        if (item.isAutoLoad)
        {
            StartRoutine(item.Loader.LoadAll());
        }
        item.action?.Invoke();
    }
}
