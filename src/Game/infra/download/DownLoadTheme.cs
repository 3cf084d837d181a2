/*
 * Drives the download of a machine's packages and the icon's view of it. StartDownload runs
 * DownloadAll, which starts FetchTwice for each package side by side and waits for them all, while
 * OnUpdate shows their average progress. The downloaders that succeeded are collected in
 * _succeeded, and their number decides between Finish and GiveUp. SetTheme has to be called before
 * a download starts.
 */
using System.Collections;
using VELKAssets;
using VELKMod;
using VELKModel;
using VELKNet;

namespace VELKAss.Download;

/// <summary>
/// The overlay of a machine's icon while the machine isn't on this computer: a badge, then a bar that fills. What fails
/// is tried once more from the second server.
/// </summary>
public class DownLoadTheme : Component
{
    /// <summary>
    /// Emptied at the start of each DownloadAll, so that successes of an earlier attempt don't
    /// count.
    /// </summary>
    private readonly HashSet<AssetsDownloader> _succeeded = [];
    private AssetsDownloader[] _downloaders = [];
    private GameObject? downLoadImage;
    private GameObject? downLoadBg;
    private GameProcess? process;
    private Routine? _download;
    private double start_download_time;
    /// <summary>
    /// Written by each result, so the last one to arrive decides what TellDownloadFailed is told.
    /// </summary>
    private bool _lacksRoom;

    public Theme? theme { get; private set; }

    /// <summary>The machine's own package first.</summary>
    public IReadOnlyList<AssetsDownloader> Downloaders => _downloaders;

    /// <summary>Files of a machine.</summary>
    protected virtual int PackageCount => 1;

    public void SetTheme(Theme theme) => this.theme = theme;

    protected override void OnCreate()
    {
        downLoadImage = TransformHelper.FindTransformWithName(GameObject, "DownLoadImage");
        downLoadBg = TransformHelper.FindTransformWithName(GameObject, "DownLoadBg");
        process = TransformHelper.GetComponentWithName<GameProcess>(GameObject, "DownLoadProcessBg");
        // The place in this array is the package number that Fetch and FetchTwice take.
        _downloaders = [.. Enumerable.Range(0, PackageCount).Select(_ => new AssetsDownloader())];
        ShowDownloading(false);
    }

    /// <summary>The player has pressed the icon. A routine: the loading screen's pictures come first.</summary>
    public IEnumerator StartDownload(DownLoadLoading? downLoadLoading)
    {
        // Taken before the wait for the pictures, so the reported duration includes it.
        start_download_time = Time.RealNow;
        ShowDownloading(true);
        // Ends when the picture loader has destroyed itself; without one it goes on at once.
        yield return Wait.While(() => downLoadLoading != null);
        StartDownload();
    }

    /// <summary>Fetches now.</summary>
    public void StartDownload()
    {
        ShowDownloading(true);
        // Two runs of DownloadAll would share _succeeded and both report an end, so the earlier
        // one is stopped first.
        StopRoutine(_download);
        _download = StartRoutine(DownloadAll());
    }

    protected override void OnUpdate()
    {
        if (process.OrNull() is { GameObject.IsVisible: true } view)
        {
            // With two packages, one complete and one not begun, the bar stands at one half.
            view.Show(_downloaders.Average(downloader => downloader.GetDownLoadPercentage()));
        }
    }

    /// <summary>
    /// A subclass with more packages overrides this together with PackageCount, so that each number
    /// leads to the right file.
    /// </summary>
    protected virtual IEnumerator Fetch(int package, Action<Result, WebRequest> action) =>
        _downloaders[package].Download(theme!, action);

    private IEnumerator DownloadAll()
    {
        _succeeded.Clear();
        // ToArray starts all the routines here; a lazy sequence would start each only after the
        // one before had ended.
        var fetching = _downloaders.Select((_, package) => StartRoutine(FetchTwice(package))).ToArray();
        foreach (var routine in fetching)
        {
            yield return routine;
        }
        // One missing package makes the whole download a failure, as the machine needs them all.
        bool isComplete = _succeeded.Count == _downloaders.Length;
        string result = isComplete ? "success" : "failed";
        MessageSender.Instance.UserEvent($"download.{result}.{theme!.GetThemeNameNotVIP()}",
            (float)(Time.RealNow - start_download_time));
        if (isComplete)
        {
            GameManager.SetCurStep(16);
            PlatformHelper.GetPlatformHelper().Toast("Downloaded!");
            BaseSoundPlayer.Instance?.PlayDownLoadFinished();
            Finish();
        }
        else
        {
            GameManager.SetCurStep(15);
            StorageHelper.TellDownloadFailed(_lacksRoom);
            GiveUp();
        }
    }

    private IEnumerator FetchTwice(int package)
    {
        var downloader = _downloaders[package];
        foreach (var server in (DownLoadStatus[])[DownLoadStatus.NORMAL, DownLoadStatus.BACKUP])
        {
            // Set before Fetch, because the downloader builds the address from it at the time of
            // the call.
            downloader.downLoadeStatus = server;
            yield return Fetch(package, (result, request) =>
            {
                // A file that arrived but couldn't be saved ends like this: Failed, with no error
                // in the request.
                _lacksRoom = result == Result.Failed && request.Error is null;
                if (result == Result.Succeed)
                {
                    _succeeded.Add(downloader);
                }
            });
            if (_succeeded.Contains(downloader))
            {
                yield break;
            }
        }
        // Reached only when both servers have failed; the next attempt begins with the first
        // server again.
        downloader.downLoadeStatus = DownLoadStatus.NORMAL;
    }

    private void Finish()
    {
        EnableIcon();
        // Hides the object that holds the bar, not just the bar, so the overlay parts inside it go
        // as well.
        if (process.OrNull()?.GameObject.Parent is { } holder)
        {
            holder.Active = false;
        }
    }

    /// <summary>
    /// Brings the badge back and frees the icon, so that the player can press it for another try.
    /// </summary>
    private void GiveUp()
    {
        process.OrNull()?.Show(1);
        ShowDownloading(false);
        EnableIcon();
    }

    private void EnableIcon()
    {
        // The button belongs to the icon, which is the parent of this overlay.
        if (GameObject.Parent?.Get<Button>() is { } button)
        {
            button.IsInteractable = true;
        }
    }

    private void ShowDownloading(bool isDownloading)
    {
        // Badge and bar exclude each other: the badge shows while nothing is loading, the bar and
        // its background while something is. Parts the icon lacks are skipped.
        foreach (var (part, isShown) in ((GameObject?, bool)[])
            [(downLoadImage, !isDownloading), (downLoadBg, isDownloading), (process?.GameObject, isDownloading)])
        {
            if (part is not null)
            {
                part.Active = isShown;
            }
        }
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>Shows a download that another view of the same machine has started.</summary>
    public void StartSynchroDownload(AssetsDownloader downloader)
    {
        // Replaces this view's own downloader, so that OnUpdate draws the progress of the other
        // view's download.
        _downloaders = [downloader];
        downloader.AddAction(OnSynchroDownloaded);
        ShowDownloading(true);
    }

    private void OnSynchroDownloaded(Result result, WebRequest request)
    {
        // The download belongs to another view and may outlast this one, whose parts must not be
        // touched once it is destroyed.
        if (this == null)
        {
            return;
        }
        if (result == Result.Succeed)
        {
            Finish();
        }
        else
        {
            GiveUp();
        }
    }
}
