using Rovav.Engine;

namespace Rovav.Content.Packing;

/// <summary>What the classes of one label have declared.</summary>
internal sealed class PackageEntries(string label, EntryCache cache)
{
    private readonly List<PackageEntry> _entries = [];
    private readonly Dictionary<(string, AssetKind), PackageEntry> _keys = [];
    private readonly List<PackageEntry> _repeated = [];
    private readonly Dictionary<string, Func<byte[]>> _resources = [];
    private readonly Dictionary<string, string[]> _animations = [];
    private readonly List<(string Key, string Source, Func<byte[]> Make)> _missing = [];

    public string Label { get; } = label;

    public IReadOnlyList<PackageEntry> Entries => _entries;

    /// <summary>Pictures that another class has declared already. They must be the same.</summary>
    public IReadOnlyList<PackageEntry> Repeated => _repeated;

    /// <summary>The class that declares its part of the package now.</summary>
    public Type? Writer { get; set; }

    /// <summary>Files by their path.</summary>
    public IReadOnlyDictionary<string, Func<byte[]>> Resources => _resources;

    /// <summary>Keys by the name of the animation.</summary>
    public IReadOnlyDictionary<string, string[]> Animations => _animations;

    /// <summary>The pictures and sounds that the cache lacks. Those of one source are the same.</summary>
    public IReadOnlyList<(string Key, string Source, Func<byte[]> Make)> Missing => _missing;

    public bool HasAnimationTable { get; set; }

    /// <summary>Of several figures with an act of one name, such as "idle", the table names the first.</summary>
    public void NameAnimation(string name, string[] keys) => _animations.TryAdd(name, keys);

    public bool Has(string key) => _entries.Exists(entry => entry.Key == key);

    public void Add(string key, AssetKind kind, Func<byte[]> make)
    {
        var entry = new PackageEntry(key, kind, make, Writer);
        if (!_keys.TryAdd((key, kind), entry))
        {
            throw new InvalidOperationException($"{_keys[(key, kind)].Writer} and {Writer} both write {key}.");
        }
        _entries.Add(entry);
    }

    public void AddDrawn(string key, AssetKind kind, string hash, Func<byte[]> make)
    {
        // Parts such as buttons ask for their picture each time they are used.
        if (!_keys.TryGetValue((key, kind), out var earlier))
        {
            AddCached(key, kind, hash, make);
        }
        else if (earlier.Writer != Writer && !_repeated.Exists(entry => entry.Key == key && entry.Writer == Writer))
        {
            _repeated.Add(new PackageEntry(key, kind, Cached(key, $"{hash} {Label} {key}", make), Writer));
        }
    }

    /// <param name="hash">Of everything that the result depends on, apart from the label and the key.</param>
    public void AddCached(string key, AssetKind kind, string hash, Func<byte[]> make) =>
        Add(key, kind, Cached(key, $"{hash} {Label} {key}", make));

    /// <summary>A sound, which is made once for all the keys that play it.</summary>
    public void AddSound(string key, string source, Func<byte[]> make) =>
        Add(key, AssetKind.Sound, Cached(key, source, make));

    public void AddResource(string path, string hash, Func<byte[]> make) =>
        _resources.Add(path, Cached(path, $"{hash} {Label} {path}", make));

    private Func<byte[]> Cached(string key, string source, Func<byte[]> make)
    {
        Func<byte[]> get = () => cache.Get(source, make);
        if (!cache.Has(source))
        {
            _missing.Add((key, source, get));
        }
        return get;
    }
}
