using System.Collections;
using VELKAssets;

namespace VELKAss.Download;

/// <summary>The same for a machine whose scene is a package of its own.</summary>
public sealed class DownLoadSceneTheme : DownLoadTheme
{
    protected override int PackageCount => 2;

    protected override IEnumerator Fetch(int package, Action<Result, WebRequest> action) =>
        package == 0 ? base.Fetch(package, action) : Downloaders[package].DownloadThemeScene(theme!, action);
}
