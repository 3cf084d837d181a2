/*
 * Serves declared entries like a loaded package: Get makes an entry's bytes, reads them into an
 * asset and keeps it for later requests.
 */
using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>Makes each asset when it is asked for, to look at some without building all.</summary>
internal sealed class DeclaredPackage(PackageEntries declared) : IAssetPackage
{
    private readonly Dictionary<PackageEntry, IAsset> _assets = [];

    public string Label => declared.Label;

    public IReadOnlyCollection<AssetEntry> Entries =>
        [.. declared.Entries.Select(entry => new AssetEntry(entry.Key, PackedAsset.TypeOf(entry.Kind)))];

    public bool Has(string key) => declared.Entries.Any(entry => entry.Key == key);

    public IAsset? Get(string key, Type type)
    {
        // One key can stand for several kinds, such as a figure and its template, so the wanted
        // type decides. Null is possible even where Has is true.
        var entry = declared.Entries.FirstOrDefault(
            entry => entry.Key == key && type.IsAssignableFrom(PackedAsset.TypeOf(entry.Kind)));
        if (entry is null)
        {
            return null;
        }
        if (!_assets.TryGetValue(entry, out var asset))
        {
            _assets[entry] = asset = PackedAsset.Read(key, entry.Kind, entry.Make());
        }
        return asset;
    }
}
