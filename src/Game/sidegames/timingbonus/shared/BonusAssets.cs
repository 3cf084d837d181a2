using System.Collections;
using System.Numerics;
using Velk.addressable;
using VELKAss;

namespace VELKPS.timingbonus;

/// <summary>
/// The package of one of the ladder's three games. It lives in a slot of the pool, which entering a machine empties.
/// </summary>
/// <param name="Prefix">What its keys begin with.</param>
public sealed record BonusAssets(
    string Label, string Atlas, string Prefix, Func<ResourcesLoader_Theme?> GetLoader,
    Action<ResourcesLoader_Theme?> SetLoader)
{
    public static readonly BonusAssets Ladder = new(
        "TimingBonus", "timingbonus_atlas", "timingbonus__",
        () => ResourcesLoaderPool.TimingBonus, loader => ResourcesLoaderPool.TimingBonus = loader);

    public static readonly BonusAssets Wheel = new(
        "FravoWheel", "fravowheel_atlas", "fravowheel__",
        () => ResourcesLoaderPool.FravoWheel, loader => ResourcesLoaderPool.FravoWheel = loader);

    public static readonly BonusAssets Slot = new(
        "FravoRovav", "fravoslots_atlas", "fravolots__",
        () => ResourcesLoaderPool.FravoRovav, loader => ResourcesLoaderPool.FravoRovav = loader);

    public ResourcesLoader_Theme Loader =>
        GetLoader() ?? throw new InvalidOperationException($"{Label} is not loaded.");

    /// <summary>False too after a failed download, which leaves a loader that is finished but empty.</summary>
    public bool IsLoaded => GetLoader()?.Contains(MusicKey) == true;

    private string MusicKey => Prefix + "sounds__bgm";

    /// <summary>Puts a new loader in the place of the present one.</summary>
    public ResourcesLoader_Theme Renew()
    {
        GetLoader()?.Clear();
        SetLoader(new ResourcesLoader_Theme(Label, [Atlas]));
        return Loader;
    }

    /// <summary>A routine that loads the package behind the spinner. It tells the player if that fails.</summary>
    public IEnumerator Load()
    {
        if (IsLoaded)
        {
            yield break;
        }
        LoadingImage.Open(false, 100);
        while (GetLoader()?.IsFinished() == false)
        {
            yield return null;
        }
        if (!IsLoaded)
        {
            yield return Renew().LoadAll();
        }
        LoadingImage.Close();
        if (!IsLoaded)
        {
            PlatformHelper.GetPlatformHelper().Toast("The bonus can't be opened now. Please try again.");
        }
    }

    /// <param name="parent">The scene's top view if none is given.</param>
    public GameObject Create(string prefab, GameObject? parent = null) =>
        PanelHost.Open(Loader.GetGameObject($"{Prefix}prefabs__{prefab}")!, parent ?? Scenes.Find("TopView"));

    /// <summary>Plays particles in the middle of an object.</summary>
    /// <param name="seconds">After which they are removed; none keeps them for as long as their parent.</param>
    public GameObject Particle(string name, GameObject parent, float? seconds = null)
    {
        var effect = ParticleManager.AddParticle(
            Loader.GetGameObject($"{Prefix}particles__prefabs__{name}")!, parent, Vector2.Zero).GameObject;
        if (seconds is { } life)
        {
            effect.Destroy(life);
        }
        return effect;
    }

    /// <summary>
    /// Plays on the object's own source, so that it ends with the object and cuts no other sound short.
    /// </summary>
    public void PlaySound(string name, GameObject source) =>
        BaseSoundPlayer.Instance?.Play(Loader.GetAudioClip($"{Prefix}sounds__{name}"), source);

    public void PlayMusic(GameObject screen) => SideGameMusic.Play(Loader.GetAudioClip(MusicKey), screen);
}
