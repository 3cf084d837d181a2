/*
 * Follows one download, its own or another view's, and empties the picture as that download
 * advances. SetTheme comes first, then StartDownload or StartSynchroDownload; OnUpdate reads the
 * progress in every frame until End closes either path. Success destroys the banner's object,
 * while failure refills and hides the picture for another try.
 */
using VELKAssets;
using VELKModel;
using VELKRovav;

namespace VELKAss.Download;

/// <summary>A banner's picture that drains while the banner's machine is being fetched.</summary>
public sealed class DownLoadThemePromotionBar : Component
{
    private AssetsDownloader downloader = new();
    private Image? process;
    private Theme? theme;
    private bool downloading;

    private Button? ParentButton => GameObject.Parent?.Get<Button>();

    public void SetTheme(Theme theme) => this.theme = theme;

    protected override void OnCreate()
    {
        process = Get<Image>();
        Painter.FadeOutSelf(this, 0);
    }

    public void StartDownload()
    {
        Painter.FadeInSelf(this, 1, 0);
        downloading = true;
        StartRoutine(downloader.Download(theme!, (result, request) => End(result, request, isOwn: true)));
    }

    /// <summary>Shows a download that another view has started, if it is of the same machine.</summary>
    public void StartSynchroDownload(string themeName, AssetsDownloader downloader)
    {
        if (!string.Equals(theme?.Name, themeName, StringComparison.OrdinalIgnoreCase))
        {
            return;
        }
        // Only a foreign download locks the parent's button; End unlocks it on both paths.
        EnableButton(false);
        // OnUpdate reads this field, so it has to hold the foreign downloader before downloading
        // is set.
        this.downloader = downloader;
        downloader.AddAction((result, request) => End(result, request, isOwn: false));
        Painter.FadeInSelf(this, 1, 0);
        downloading = true;
    }

    protected override void OnUpdate()
    {
        if (downloading && process is not null)
        {
            // With 0.25 fetched, 0.75 of the picture is left.
            process.FillAmount = 1 - downloader.GetDownLoadPercentage();
        }
    }

    private void End(Result result, WebRequest request, bool isOwn)
    {
        // The callback may come after this component has been destroyed.
        if (this == null)
        {
            return;
        }
        downloading = false;
        EnableButton(true);
        if (result == Result.Succeed)
        {
            if (isOwn)
            {
                PlatformHelper.GetPlatformHelper().Toast("Downloaded!");
                BaseSoundPlayer.Instance?.PlayDownLoadFinished();
            }
            GameObject.Destroy();
            return;
        }
        // A foreign download's failure isn't reported from here.
        if (isOwn)
        {
            StorageHelper.TellDownloadFailed(request.Error is null);
        }
        process!.FillAmount = 1;
        Painter.FadeOutSelf(this, 0);
    }

    private void EnableButton(bool isEnabled)
    {
        if (ParentButton is { } button)
        {
            button.IsInteractable = isEnabled;
        }
    }
}
