using Velk.addressable;
using VELKAss;
using VELKPS;

namespace VELKCollection;

/// <summary>
/// A hold on the collection's package, which the screen and each run of popups take. While there is one, the package
/// stays loaded and an open machine waits. A hold ends with its scene at the latest.
/// </summary>
public sealed class CollectionAssets : Component
{
    private const string Prefabs = "collection__prefabs__";
    private const string Sounds = "collection__sounds__";

    private static int _holds;

    /// <summary>False too after a failed download, which leaves a loader that is finished but empty.</summary>
    public static bool IsLoaded => ResourcesLoaderPool.Collection?.Contains(Prefabs + "collection") == true;

    public static ResourcesLoader_Theme Loader =>
        ResourcesLoaderPool.Collection
            ?? throw new InvalidOperationException("Nothing holds the collection's package.");

    /// <summary>Ends when the package has come, or has failed to.</summary>
    public Wait Loading => Wait.While(() => this != null && !Loader.IsFinished());

    public static CollectionAssets Hold() => new GameObject(nameof(CollectionAssets)).Add<CollectionAssets>();

    /// <param name="parent">The scene's top view if none is given.</param>
    public static GameObject Create(string prefab, GameObject? parent = null) =>
        PanelHost.Open(Loader.GetGameObject(Prefabs + prefab)!, parent ?? Scenes.Find("TopView"));

    /// <summary>Shows a sprite in its own size.</summary>
    public static void Show(Image image, string key)
    {
        image.Sprite = Loader.GetSprite(key);
        image.SetNativeSize();
        image.GameObject.Active = true;
    }

    /// <summary>
    /// Plays on the object's own source, so that it ends with the object and cuts no other sound short.
    /// </summary>
    public static void PlaySound(string name, GameObject source) =>
        BaseSoundPlayer.Instance?.Play(Loader.GetAudioClip(Sounds + name), source);

    public static void PlayMusic(string name, GameObject screen) =>
        SideGameMusic.Play(Loader.GetAudioClip(Sounds + name), screen);

    public void Release() => GameObject.OrNull()?.DestroyNow();

    protected override void OnCreate()
    {
        Add<MachineHold>();
        if (_holds++ == 0)
        {
            ResourcesLoaderPool.Collection = new ResourcesLoader_Theme(CollectionManager.Label, ["collection_atlas"]);
            CollectionManager.Instance!.StartRoutine(Loader.LoadAll());
        }
    }

    protected override void OnDestroy()
    {
        if (--_holds == 0)
        {
            ResourcesLoaderPool.Collection?.Clear();
            ResourcesLoaderPool.Collection = null;
        }
    }
}
