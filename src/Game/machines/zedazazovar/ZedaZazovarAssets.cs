using System.Numerics;
using System.Runtime.CompilerServices;
using VELKModel;

namespace VELKRovav.zedazazovar;

/// <summary>Finds and shows what the machine's package brings.</summary>
internal static class ZedaZazovarAssets
{
    public const int Endless = int.MaxValue;

    /// <summary>They leave memory together with the machine's loader.</summary>
    private static readonly ConditionalWeakTable<IResourcesLoader, Dictionary<string, Template?>> Passing = [];

    private static string Folder => ThemeManager.GetInstance().GetThemeResourcesName();

    public static string PathOf(string name) => $"{Folder}/{name}";

    /// <summary>Finds a prefab again without a search by name, for what passes by many times a second.</summary>
    public static Template? FindPassing(string prefab)
    {
        var found = Passing.GetOrCreateValue(RovavResourcesLoader.ThemeResourcesLoader!);
        if (!found.TryGetValue(prefab, out var template))
        {
            found[prefab] = template = FindPrefab(prefab);
        }
        return template;
    }

    public static Template? FindPrefab(string name) => RovavResourcesLoader.GetGameObject(PathOf("prefabs/" + name));

    public static GameObject? Create(string prefab, GameObject? parent)
    {
        var created = FindPrefab(prefab)?.Instantiate(parent);
        created?.Name = prefab;
        return created;
    }

    /// <summary>Pictures that take turns for ever, at the image's own scale.</summary>
    /// <param name="seconds">Of one run.</param>
    public static void PlayFrames(Image? image, string animation, float seconds)
    {
        if (SymbolAnimationBuilder.BuildFrameAnimation(image, animation) is { } frames)
        {
            frames.isOriginScale = false;
            // The templates give their lights no size, and the first picture comes only after some frames.
            image?.SetNativeSize();
            frames.Play(seconds, 0, Endless);
        }
    }

    /// <summary>The effect below an object, ready to be played.</summary>
    public static ParticleEffect? FindEffect(GameObject parent, string name)
    {
        var effect = parent.Find(name) is { } place ? ParticleManager.AddParticle(place, 0) : null;
        effect?.Stop();
        return effect;
    }

    /// <summary>Decoration: whatever is wrong with it is logged, and the game goes on without it.</summary>
    public static void Decorate(string failure, Action decorate)
    {
        try
        {
            decorate();
        }
        catch (Exception error)
        {
            LumexDebug.LogError($"{failure}{error}");
        }
    }

    public static void PlaySound(string name) => RovavSoundPlayer.Instance?.Play(name);

    public static void PlaySound(string name, GameObject? source) => RovavSoundPlayer.Instance?.Play(name, source);

    /// <summary>Springs from nothing to its size.</summary>
    public static void PopIn(GameObject? title, float seconds)
    {
        title?.Active = true;
        title?.Scale = Vector2.Zero;
        title?.ScaleTo(1, seconds, Ease.OutBack);
    }
}
