namespace Rovav.Engine;

/// <summary>
/// Everything that is loaded by key. Packages are named by labels; the built-in one is always there, others are
/// downloaded and opened first.
/// </summary>
public static class Assets
{
    private static readonly Dictionary<string, IAssetPackage> Packages = new(StringComparer.OrdinalIgnoreCase);

    public static bool IsReady { get; private set; }

    /// <summary>Reads the list of packages from the server, or the one kept from last time.</summary>
    public static AssetRequest Initialize() => throw new NotImplementedException();

    /// <summary>Bytes still to be downloaded for a label; 0 when it is here.</summary>
    public static AssetRequest<long> GetDownloadSize(string label) => throw new NotImplementedException();

    public static AssetDownload Download(string label) => throw new NotImplementedException();

    /// <summary>Opens a downloaded package, so that <see cref="Get{T}"/> finds its assets.</summary>
    public static AssetRequest Open(string label) => throw new NotImplementedException();

    public static void Release(string label) => Packages.Remove(label);

    public static bool IsOpen(string label) => Packages.ContainsKey(label);

    public static IReadOnlyCollection<AssetEntry> List(string label) =>
        Packages.TryGetValue(label, out var package) ? package.Entries : [];

    /// <summary>Adds a package from elsewhere; tests make theirs in memory.</summary>
    public static void Add(IAssetPackage package) => Packages[package.Label] = package;

    public static bool Has(string key) => Find(key, typeof(IAsset)) is not null;

    /// <summary>An asset by its exact key from any open package; null, with a warning, when it is missing.</summary>
    public static T? Get<T>(string key)
        where T : class, IAsset
    {
        if (Find(key, typeof(T)) is T asset)
        {
            return asset;
        }
        Log.Missing(key);
        return null;
    }

    /// <summary>The same without a warning.</summary>
    public static T? TryGet<T>(string key)
        where T : class, IAsset => Find(key, typeof(T)) as T;

    internal static IAsset? Find(string key, Type type)
    {
        foreach (var package in Packages.Values)
        {
            if (package.Get(key, type) is { } asset)
            {
                return asset;
            }
        }
        return null;
    }
}
