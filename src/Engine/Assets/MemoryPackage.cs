/*
 * Keeps a list of assets for each key, so that assets of different types can share one; Add fills
 * the lists and Get searches them.
 */
namespace Rovav.Engine;

/// <summary>A package made in memory.</summary>
public sealed class MemoryPackage(string label) : IAssetPackage
{
    private readonly Dictionary<string, List<IAsset>> _assets = [];

    public string Label { get; } = label;

    public IReadOnlyCollection<AssetEntry> Entries =>
        [.. _assets.SelectMany(pair => pair.Value.Select(asset => new AssetEntry(pair.Key, asset.GetType())))];

    public MemoryPackage Add(string key, IAsset asset)
    {
        if (!_assets.TryGetValue(key, out var assets))
        {
            _assets[key] = assets = [];
        }
        assets.Add(asset);
        return this;
    }

    public bool Has(string key) => _assets.ContainsKey(key);

    /// <summary>
    /// The earliest added asset that fits wins, and a base type or interface fits too.
    /// </summary>
    public IAsset? Get(string key, Type type) =>
        _assets.TryGetValue(key, out var assets) ? assets.Find(type.IsInstanceOfType) : null;
}
