using System.Collections;
using Velk.addressable;
using VELKAss;

/// <summary>The quest's package. It stays loaded from the map into its machines and back.</summary>
internal static class QuestArt
{
    public const string Label = "ZevurOvoda";
    public const string Map = "quest__prefabs__quest";

    private const float Patience = 100;

    /// <summary>A failed download leaves a loader that is finished but empty.</summary>
    private static bool HasFailed => ResourcesLoaderPool.ZevurOvoda is { } art && art.IsFinished() && !art.Contains(Map);

    /// <summary>A routine that loads the package behind the spinner. What has failed before is tried once more.</summary>
    public static IEnumerator Load()
    {
        if (HasFailed)
        {
            Release();
        }
        if (ResourcesLoaderPool.ZevurOvoda is null)
        {
            LoadingImage.Open(false, Patience);
            ResourcesLoaderPool.ZevurOvoda = new ResourcesLoader_Theme(Label, ["quest_atlas"]);
            yield return ResourcesLoaderPool.ZevurOvoda.LoadAll();
            LoadingImage.Close();
        }
    }

    public static void Release()
    {
        ResourcesLoaderPool.ZevurOvoda?.Clear();
        ResourcesLoaderPool.ZevurOvoda = null;
    }

    /// <summary>
    /// Makes an object under the parent, or over the scene without one. It is null without the package.
    /// </summary>
    public static GameObject? Create(string key, GameObject? parent = null) =>
        ResourcesLoaderPool.ZevurOvoda?.GetGameObject(key) is { } template
            ? PanelHost.Open(template, parent ?? Scenes.Find("TopView"))
            : null;

    public static SoundClip? GetSound(string name) =>
        ResourcesLoaderPool.ZevurOvoda?.GetAudioClip("quest__sounds__" + name);

    /// <summary>Plays a clip on the object's own source, so that a click doesn't cut it short.</summary>
    public static void Play(string sound, GameObject target) => BaseSoundPlayer.Instance?.Play(GetSound(sound), target);

    public static void ShowMachine(this GameObject root, string image, string? machine)
    {
        var icon = root.Part<Image>(image);
        icon.Sprite = ResourcesLoaderPool.IconLoader?.GetSprite($"symbol__{machine?.ToLowerInvariant()}_small");
        icon.SetNativeSize();
    }
}
