/*
 * Looks resources up across the packages of MachineVisit.Current, asking one loader after another
 * until one answers. The loader properties pass straight through to that visit, but the two
 * animation caches are static and outlive it, so they must be emptied when a loader changes. Some
 * lookups use First, which takes the first answer that isn't null; others loop and check a name or
 * a zero themselves. The order after the machine's own package varies by kind, so family and base
 * can't be swapped freely.
 */
namespace VELKRovav;

/// <summary>
/// Finds the open machine's resources: its own first, so that a machine can replace any shared one, then its family's
/// and the shared base's.
/// </summary>
public static class RovavResourcesLoader
{
    /// <summary>
    /// A null value means "searched and not found", which differs from a name that has no entry
    /// yet.
    /// </summary>
    private static readonly Dictionary<string, List<Sprite>?> animationCache = [];
    private static readonly Dictionary<string, Template?> animationSpine = [];

    public static IResourcesLoader? BaseResourcesLoader
    {
        get => MachineVisit.Current.BasePackage;
        set => MachineVisit.Current.BasePackage = value;
    }

    public static IResourcesLoader? ThemeResourcesLoader
    {
        get => MachineVisit.Current.Package;
        set => MachineVisit.Current.Package = value;
    }

    /// <summary>For machines with a scene of their own.</summary>
    public static IResourcesLoader? ThemeSceneResourcesLoader
    {
        get => MachineVisit.Current.ScenePackage;
        set => MachineVisit.Current.ScenePackage = value;
    }

    public static IResourcesLoader? BaseJackpotLoader
    {
        get => MachineVisit.Current.JackpotPackage;
        set => MachineVisit.Current.JackpotPackage = value;
    }

    /// <summary>The machine's family.</summary>
    public static IResourcesLoader? BaseSeriesLoader
    {
        get => MachineVisit.Current.FamilyPackage;
        set => MachineVisit.Current.FamilyPackage = value;
    }

    /// <summary>
    /// The machine and its family are asked with ContainsSounds first, because fetching a missing
    /// sound is logged. The base comes last without that check, so a sound that is nowhere is still
    /// reported.
    /// </summary>
    public static SoundClip? GetSound(string name)
    {
        foreach (var loader in (IResourcesLoader?[])[ThemeResourcesLoader, BaseSeriesLoader])
        {
            if (loader?.ContainsSounds(name) == true)
            {
                return loader.GetSound(name);
            }
        }
        return BaseResourcesLoader?.GetSound(name);
    }

    /// <summary>
    /// Searches the jackpot package, which GetSound leaves out, and doesn't fall back to the shared
    /// base.
    /// </summary>
    public static SoundClip? GetSoundThemeWinSound(string? name) => name is null ? null
        : First(loader => loader.GetSound(name), ThemeResourcesLoader, BaseSeriesLoader, BaseJackpotLoader);

    /// <summary>An animation's frames. The answer is kept, also when there is none.</summary>
    public static List<Sprite>? GetAnimation(string? name)
    {
        if (name is null)
        {
            return null;
        }
        if (!animationCache.TryGetValue(name, out var frames))
        {
            // A null is stored too, so a missing animation is searched and logged only once. The
            // price is that a name asked for before its package is set stays null until
            // ClearCache.
            animationCache[name] = frames = First(
                loader => loader.GetAnimation(name), ThemeResourcesLoader, BaseSeriesLoader, BaseResourcesLoader);
        }
        return frames;
    }

    public static float GetAnimationScale(string? name)
    {
        foreach (var loader in (IResourcesLoader?[])[ThemeResourcesLoader, BaseSeriesLoader, BaseResourcesLoader])
        {
            // A scale of 0 stands for an unknown name, so the search goes on. If the machine gives
            // 0 and the family 1.5, the result is 1.5; if all give 0, as for a null name, it is 1.
            if (loader?.GetAnimationConfig()?.GetScale(name) is { } scale and not 0)
            {
                return scale;
            }
        }
        return 1;
    }

    /// <summary>A figure's template. The answer is kept, also when there is none.</summary>
    public static Template? GetAnimationSpine(string? name)
    {
        if (name is null)
        {
            return null;
        }
        if (!animationSpine.TryGetValue(name, out var template))
        {
            // The base comes before the family here, the reverse of GetAnimation: a figure that
            // both hold is taken from the base.
            animationSpine[name] = template = First(
                loader => loader.GetSpinAnimation(name), ThemeResourcesLoader, BaseResourcesLoader, BaseSeriesLoader);
        }
        return template;
    }

    public static int GetAnimationType(string name)
    {
        foreach (var loader in (IResourcesLoader?[])[ThemeResourcesLoader, BaseResourcesLoader, BaseSeriesLoader])
        {
            // 0 means that this package doesn't know the name. With 0 from the machine, 2 from the
            // base and 1 from the family, the answer is 2.
            if (loader?.GetAnimationType(name) is { } type and not 0)
            {
                return type;
            }
        }
        return 0;
    }

    /// <summary>
    /// Symbols come from the machine's package alone, which must be set before this is called. An
    /// unknown id is an error, not a null.
    /// </summary>
    public static Symbol GetSymbol(int itemId) => ThemeResourcesLoader!.GetSymbol(itemId);

    public static Sprite? GetSymbolSprite(int itemId) => ThemeResourcesLoader!.GetSprite(GetSymbol(itemId).Image);

    /// <summary>
    /// Once the machine's package contains the name, its answer is final, even if that is null.
    /// Otherwise the base is asked before the family.
    /// </summary>
    public static Sprite? GetSprite(string name) => ThemeResourcesLoader?.Contains(name) == true
        ? ThemeResourcesLoader.GetSprite(name)
        : First(loader => loader.GetSprite(name), BaseResourcesLoader, BaseSeriesLoader);

    public static FontAsset? GetFont(string? name) => name is null ? null : First(
        loader => loader.GetFont(name), ThemeResourcesLoader, BaseSeriesLoader, BaseJackpotLoader, BaseResourcesLoader);

    public static Template? GetGameObject(string name) =>
        First(loader => loader.GetGameObject(name), ThemeResourcesLoader, BaseResourcesLoader, BaseSeriesLoader);

    public static Material? GetMaterial(string name) =>
        First(loader => loader.GetMaterial(name), ThemeResourcesLoader, BaseResourcesLoader, BaseSeriesLoader);

    /// <summary>Cleans up after an entry that was given up.</summary>
    public static void OnExitThemeClear()
    {
        // The loaders are emptied while the properties still hold them; after the next statement
        // they couldn't be reached from here. The jackpot package is left alone, and
        // ClearOnExitTheme deals with it.
        foreach (var loader in (IResourcesLoader?[])
            [ThemeResourcesLoader, BaseSeriesLoader, BaseResourcesLoader, ThemeSceneResourcesLoader])
        {
            loader?.Clear();
        }
        ThemeResourcesLoader = BaseSeriesLoader = BaseResourcesLoader = ThemeSceneResourcesLoader = null;
        ClearCache();
    }

    /// <summary>Cleans up after a machine was left.</summary>
    public static void ClearOnExitTheme()
    {
        OnExitThemeClear();
        BaseJackpotLoader?.Clear();
        BaseJackpotLoader = null;
    }

    /// <summary>Needed whenever a loader changes.</summary>
    public static void ClearCache()
    {
        animationCache.Clear();
        animationSpine.Clear();
    }

    /// <summary>
    /// Asks the loaders in the order given, skipping null ones, and stops at the first match. The
    /// later ones aren't asked, so the order of the arguments decides which package wins.
    /// </summary>
    private static T? First<T>(Func<IResourcesLoader, T?> find, params ReadOnlySpan<IResourcesLoader?> loaders)
        where T : class
    {
        foreach (var loader in loaders)
        {
            if (loader is not null && find(loader) is { } match)
            {
                return match;
            }
        }
        return null;
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>Not from the shared base.</summary>
    public static SoundClip? GetSoundTheme(string name)
    {
        // Without the machine's own package the family isn't asked either.
        if (ThemeResourcesLoader is null)
        {
            return null;
        }
        return ThemeResourcesLoader.ContainsSounds(name) ? ThemeResourcesLoader.GetSound(name)
            : BaseSeriesLoader?.ContainsSounds(name) == true ? BaseSeriesLoader.GetSound(name)
            : null;
    }

    /// <summary>
    /// The name alone picks the package: the first that contains it answers, whether or not its
    /// asset is of the kind T.
    /// </summary>
    public static T? Find<T>(string name)
        where T : class
    {
        foreach (var loader in (IResourcesLoader?[])[ThemeResourcesLoader, BaseSeriesLoader])
        {
            if (loader?.Contains(name) == true)
            {
                return loader.Find<T>(name);
            }
        }
        return BaseResourcesLoader?.Find<T>(name);
    }

    public static void ClearAll() => OnExitThemeClear();
}
