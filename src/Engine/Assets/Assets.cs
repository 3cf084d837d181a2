namespace Rovav.Engine;

/// <summary>
/// Everything that is loaded by key. Packages are named by labels; the built-in one is always there, others are
/// downloaded and opened first.
/// </summary>
public static class Assets
{
    /// <summary>The package that comes with the program.</summary>
    public const string BuiltInLabel = "BuiltIn";

    private static readonly Dictionary<string, IAssetPackage> Packages = new(StringComparer.OrdinalIgnoreCase);

    private static readonly Dictionary<string, AssetRequest> Opening = new(StringComparer.OrdinalIgnoreCase);

    private static PackageStore? _store;

    /// <summary>
    /// Tells where packages come from and are kept. Without a store there is only what is added by hand.
    /// </summary>
    public static void Use(PackageStore store) => _store = store;

    public static void OpenBuiltIn(string file) => Open(PackageFile.Open(BuiltInLabel, file));

    /// <summary>Reads the list of packages from the server, or the one kept from last time.</summary>
    public static AssetRequest Initialize() => _store?.Initialize() ?? AssetRequest.Ended();

    /// <summary>
    /// Downloads and opens what will be asked for soon, one after the other, so that the pictures of the first come
    /// first.
    /// </summary>
    public static void OpenEarly(params string[] labels)
    {
        _store?.Initialize().OnDone(() => OpenFrom(0));

        void OpenFrom(int index)
        {
            if (index < labels.Length)
            {
                Open(labels[index]).OnDone(() => OpenFrom(index + 1));
            }
        }
    }

    /// <summary>Bytes still to be downloaded for a label; 0 when it is here.</summary>
    public static AssetRequest<long> GetDownloadSize(string label)
    {
        var request = new AssetRequest<long>();
        request.Succeed(_store?.MissingBytes(label) ?? 0);
        return request;
    }

    public static AssetDownload Download(string label)
    {
        if (_store is not null)
        {
            return _store.Download(label);
        }
        var download = new AssetDownload();
        download.Finish("there is no package store");
        return download;
    }

    /// <summary>
    /// Opens a package, so that <see cref="Get{T}"/> finds its assets; downloads it first when it isn't here or is
    /// damaged.
    /// </summary>
    public static AssetRequest Open(string label)
    {
        if (IsOpen(label))
        {
            return AssetRequest.Ended();
        }
        if (Opening.TryGetValue(label, out var earlier))
        {
            return earlier;
        }
        var request = Opening[label] = new AssetRequest();
        OpenKept(label, isOpen =>
        {
            if (isOpen)
            {
                End(null);
                return;
            }
            var download = Download(label);
            download.OnDone(() =>
            {
                if (download.Error is not null)
                {
                    End(download.Error);
                    return;
                }
                OpenKept(label, isOpen => End(isOpen ? null : $"package {label} can't be opened"));
            });
        });
        return request;

        void End(string? error)
        {
            Opening.Remove(label);
            request.Finish(error);
        }
    }

    /// <summary>An asset by its key, whose package is opened when it isn't yet. Null when there is none.</summary>
    public static AssetRequest<T> Load<T>(string key)
        where T : class, IAsset
    {
        var request = new AssetRequest<T>();
        if (TryGet<T>(key) is null && _store?.FindLabel(key) is { } label)
        {
            Open(label).OnDone(() => request.Succeed(Get<T>(key)));
        }
        else
        {
            request.Succeed(Get<T>(key));
        }
        return request;
    }

    public static void Release(string label) => Packages.Remove(label);

    /// <summary>As at the program's start: no store and no open package.</summary>
    public static void Reset()
    {
        Packages.Clear();
        Opening.Clear();
        _store = null;
    }

    /// <summary>
    /// Gives back the memory of what was released, on another thread. Packages take many megabytes, and left alone they
    /// would stay until several have gathered.
    /// </summary>
    /// <param name="atOnce">All of it, for a loading screen: the game stands still for a few frames.</param>
    public static void FreeMemory(bool atOnce = false)
    {
        if (Renderer.Gpu is null)
        {
            // A simulated play leaves a screen many times in a second; the collector comes often enough by itself.
            return;
        }
        var mode = atOnce ? GCCollectionMode.Aggressive : GCCollectionMode.Forced;
        GC.Collect(GC.MaxGeneration, mode, blocking: atOnce, compacting: atOnce);
        if (atOnce)
        {
            Renderer.FreeMemory();
        }
        PictureMemory.TrimSoon();
    }

    public static bool IsOpen(string label) => Packages.ContainsKey(label);

    /// <summary>An open package, for those that look only there.</summary>
    public static IAssetPackage? GetPackage(string label) => Packages.GetValueOrDefault(label);

    /// <summary>The label of the package that holds a key, whether or not it is open.</summary>
    public static string? FindLabel(string key) => _store?.FindLabel(key);

    public static IReadOnlyCollection<AssetEntry> List(string label) =>
        Packages.TryGetValue(label, out var package) ? package.Entries : [];

    /// <summary>Adds a package from elsewhere; tests make theirs in memory.</summary>
    public static void Add(IAssetPackage package) => Packages[package.Label] = package;

    public static bool Has(string key) => Packages.Values.Any(package => package.Has(key));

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

    /// <summary>Opens a package that is on the disk. Reading it takes longer than a frame, so another thread does.</summary>
    private static void OpenKept(string label, Action<bool> done)
    {
        if (_store is not { } store || store.MissingBytes(label) > 0)
        {
            done(false);
            return;
        }
        Background.Run(Read, (package, error) =>
        {
            if (error is not null)
            {
                Log.Error(error);
            }
            if (package is not null && !IsOpen(label))
            {
                Open(package);
            }
            done(package is not null);
        });

        PackageFile? Read()
        {
            var package = store.Find(label) is { } file ? PackageFile.Open(label, file) : null;
            if (Renderer.Gpu is not null)
            {
                package?.ReadPictures();
            }
            return package;
        }
    }

    /// <summary>Opens the bytes of a package file that didn't come from the store.</summary>
    public static PackageFile OpenFile(string label, ArraySegment<byte> bytes) => Open(PackageFile.Read(label, bytes));

    private static PackageFile Open(PackageFile package)
    {
        // Without a display few pictures are ever drawn, and decoding all would take most of a simulated play's time.
        if (Renderer.Gpu is not null)
        {
            package.FetchPictures();
        }
        Add(package);
        return package;
    }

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
