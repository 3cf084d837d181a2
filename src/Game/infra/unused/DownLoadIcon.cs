using VELKAssets;
using VELKModel;

namespace VELKAss.Download;

/// <summary>Fetches a machine's icon, which isn't in the lobby's package, and shows it on the image of its object.</summary>
public sealed class DownLoadIcon : Component
{
    public void StartDownload(Theme theme)
    {
        string name = theme.GetIconName();
        StartRoutine(new AssetsDownloader().Download(
            GameConfig.GetResourcePath() + "icons/" + name, (result, request) => Show(name, result, request)));
    }

    private void Show(string name, Result result, WebRequest request)
    {
        if (result == Result.Failed)
        {
            LumexDebug.LogError("Downloading fails!");
            return;
        }
        if (Get<Image>() is { } image)
        {
            image.OverrideSprite = PackageFile.Read(name, request.Bytes).Get(name, typeof(Sprite)) as Sprite;
        }
    }
}
