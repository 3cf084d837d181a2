namespace Rovav.Engine;

/// <summary>Assets of one label.</summary>
public interface IAssetPackage
{
    string Label { get; }

    IReadOnlyCollection<AssetEntry> Entries { get; }

    /// <summary>Whether there is an asset of that key, which isn't read for this.</summary>
    bool Has(string key);

    /// <summary>The same object each time; null when there is none of that key and type.</summary>
    IAsset? Get(string key, Type type);
}
