using System.Collections;

namespace Velk.addressable;

/// <summary>The assets and objects of one screen, which lets go of all of them when it closes.</summary>
/// <param name="spriteAtlasList">Names of the picture collections that belong to the screen.</param>
public class ResourcesLoader(IReadOnlyList<string> spriteAtlasList)
{
    private readonly Dictionary<string, AssetRequest> handleCaches = [];
    private readonly List<GameObject> objHandles = [];
    private readonly HashSet<string> _openedLabels = [];

    protected bool isReady { get; set; }

    /// <summary>
    /// A key asked for again gets the first answer, also while that is on its way; a failed one is tried anew.
    /// </summary>
    /// <param name="path">A key, or a picture in a collection as "collection[key]".</param>
    public virtual AssetRequest<T> LoadAssetAsync<T>(string path)
        where T : class, IAsset
    {
        path = path.EndsWith(']') ? path[(path.IndexOf('[') + 1)..^1] : path;
        if (handleCaches.TryGetValue(path, out var known) && known is AssetRequest<T> earlier)
        {
            return earlier;
        }
        if (Assets.TryGet<T>(path) is null && Assets.FindLabel(path) is { } label)
        {
            _openedLabels.Add(label);
        }
        var request = Assets.Load<T>(path);
        handleCaches[path] = request;
        request.OnDone(() =>
        {
            if (request.Result is null)
            {
                handleCaches.Remove(path);
                LumexDebug.LogErrorFormat("{0} Load Failed ", path);
            }
        });
        return request;
    }

    /// <summary>The new object, which <see cref="ReleaseAll"/> removes; none when there is no such template.</summary>
    public virtual AssetRequest<GameObject> InstantiateGameObjectAsync(string path, GameObject? parent) =>
        LoadAssetAsync<Template>(path).Then(template =>
        {
            // The screen may have closed meanwhile.
            if (template is null || (parent is not null && parent == null))
            {
                return null;
            }
            var created = template.Instantiate(parent);
            objHandles.Add(created);
            LumexDebug.LogFormat("{0} Load Succeed", path);
            return created;
        });

    /// <summary>A routine that loads an asset and hands it over.</summary>
    public virtual IEnumerator GetAsset<T>(string path, Action<T?>? action)
        where T : class, IAsset
    {
        var request = LoadAssetAsync<T>(path);
        yield return request;
        action?.Invoke(request.Result);
    }

    public virtual void ReleaseAll()
    {
        foreach (var created in objHandles)
        {
            created.DestroyNow();
        }
        objHandles.Clear();
        handleCaches.Clear();
        foreach (string label in _openedLabels)
        {
            Assets.Release(label);
        }
        _openedLabels.Clear();
    }

    /// <summary>Bytes still to be fetched.</summary>
    public virtual AssetRequest<long> GetDownloadSizeAsync(string label)
    {
        var size = Assets.GetDownloadSize(label);
        size.OnDone(() => isReady |= size.Result == 0);
        return size;
    }

    /// <summary>
    /// However it ends, <see cref="IsResReady"/> is true then; the download tells whether it succeeded.
    /// </summary>
    public virtual AssetDownload DownloadDependenciesAsync(string label)
    {
        var download = Assets.Download(label);
        download.OnDone(() => isReady = true);
        return download;
    }

    // The game doesn't use what follows; the names are given.

    public IReadOnlyList<string> spriteAtlasList { get; } = spriteAtlasList;

    /// <summary>The packages that the screen has used so far.</summary>
    protected virtual IEnumerable<string> Labels =>
        handleCaches.Keys.Select(Assets.FindLabel).OfType<string>().Distinct();

    /// <summary>
    /// Hands over the pictures of a collection that belongs to the screen. Requests for others are left to their
    /// loaders.
    /// </summary>
    /// <param name="callback">Gets all pictures of the screen's packages, which don't keep collections apart.</param>
    public void RequestAtlas(string tag, Action<IReadOnlyList<Sprite>>? callback)
    {
        if (spriteAtlasList.Contains(tag))
        {
            LumexDebug.Log("Load sprite atlas  : " + tag);
            callback?.Invoke([.. Labels.Select(Assets.GetPackage).OfType<IAssetPackage>().SelectMany(GetSprites)]);
        }
    }

    public virtual bool IsResReady() => isReady;

    private static IEnumerable<Sprite> GetSprites(IAssetPackage package) => package.Entries
        .Where(entry => entry.Type == typeof(Sprite))
        .Select(entry => (Sprite)package.Get(entry.Key, entry.Type)!);
}
