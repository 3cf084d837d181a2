using System.Collections;
using VELKPopup.NetError;

namespace Velk.addressable;

/// <summary>
/// The process's way to downloaded assets: makes the packages ready at the start, fetches some ahead in the background
/// and loads single assets by key.
/// </summary>
public sealed class AddressableLoader : Component
{
    private string[]? downLoadAssets;

    /// <summary>The list of packages is known.</summary>
    public static bool Initialized { get; private set; }

    public static AddressableLoader? Instance { get => field.OrNull(); private set; }

    protected override void OnCreate()
    {
        Instance = this;
        Initialized = false;
        StartRoutine(Initialize());
    }

    /// <summary>Labels to be fetched ahead.</summary>
    public void SetDownLoadArray(string[]? downLoadAssets) => this.downLoadAssets = downLoadAssets;

    /// <summary>
    /// Fetches what is missing of the labels, one after another. A failed one waits for the next call.
    /// </summary>
    public void StartDownLoad()
    {
        if (downLoadAssets is not null)
        {
            StartRoutine(DownLoad(downLoadAssets));
        }
    }

    private static IEnumerator Initialize()
    {
        NetErrorPop? problem = null;
        while (!Initialized)
        {
            var request = Assets.Initialize();
            yield return request;
            Initialized = request.HasSucceeded;
            if (!Initialized)
            {
                LumexDebug.LogError("The list of packages can't be read: " + request.Error);
                if (GameManager.registered && problem == null)
                {
                    problem = NetErrorPop.Open("NO PICTURES",
                        "This game server answers, but it hands out no pictures and sounds. Please tell its owner.");
                }
                yield return Wait.RealSeconds(1);
            }
        }
        problem.OrNull()?.Close();
        LumexDebug.Log("Asset packages are initialized");
    }

    private static IEnumerator DownLoad(string[] labels)
    {
        foreach (string label in labels)
        {
            LumexDebug.Log("downLoad : " + label);
            var size = Assets.GetDownloadSize(label);
            yield return size;
            if (size.Result > 0)
            {
                yield return Assets.Download(label);
            }
        }
    }

    // The game doesn't use what follows; the names are given.

    private static readonly ResourcesLoader Loader = new([]);

    public static AssetRequest<T> LoadAssetAsync<T>(string path)
        where T : class, IAsset
    {
        var request = Loader.LoadAssetAsync<T>(path);
        request.OnDone(() =>
        {
            if (request.Result is not null)
            {
                LumexDebug.LogFormat("{0} Load Succeed", path);
            }
        });
        return request;
    }

    public static AssetRequest<GameObject> InstantiateGameObjectAsync(string path, GameObject? parent) =>
        Loader.InstantiateGameObjectAsync(path, parent);

    /// <summary>A routine that loads an asset and hands it over.</summary>
    public static IEnumerator GetAsset<T>(string path, Action<T?>? action)
        where T : class, IAsset => Loader.GetAsset(path, action);

    public static void ReleaseAll() => Loader.ReleaseAll();
}
