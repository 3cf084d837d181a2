using VELKModel;
using VELKRovav;

namespace VELKAssets;

/// <summary>A package that is being fetched for its loader.</summary>
public sealed class DownLoaderItem(IResourcesLoader loader, string prefix, bool isAutoLoad, Action? action)
{
    private bool _usesBackup;
    private float _progress;

    public IResourcesLoader Loader { get; } = loader;

    public string AssetsName { get; } = loader.AssetsPath;

    /// <summary>Where the package is kept, within the storage.</summary>
    public string SavePath { get; } = prefix + loader.AssetsPath;

    /// <summary>Load the package as soon as it is here.</summary>
    public bool isAutoLoad { get; } = isAutoLoad;

    public Action? action { get; } = action;

    public string Url => (_usesBackup ? GameConfig.GetBackupResourcePath() : GameConfig.GetResourcePath()) + SavePath;

    /// <summary>0 to 1; a new try doesn't set it back.</summary>
    public float Progress
    {
        get => _progress;
        set => _progress = Math.Max(_progress, value);
    }

    public void SwitchServer() => _usesBackup = !_usesBackup;
}
