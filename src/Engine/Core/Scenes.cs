namespace Rovav.Engine;

/// <summary>
/// One scene at a time, plus the objects kept across scenes. A load takes effect at the start of the next frame: the
/// caller's remaining lines still run in the old scene. Names ignore case.
/// </summary>
public static class Scenes
{
    private static readonly Dictionary<string, Action> Builders = new(StringComparer.OrdinalIgnoreCase);
    private static readonly List<GameObject> Roots = [];
    private static readonly List<GameObject> Kept = [];
    private static SceneLoad? _pending;

    /// <summary>Told with the new scene's name once its objects exist.</summary>
    public static event Action<string>? Loaded;

    /// <summary>The scene's objects are gone, and the next one's don't exist yet.</summary>
    public static event Action? Unloaded;

    public static string CurrentName { get; private set; } = "";

    /// <summary>Another one for each scene, also when the same is shown again.</summary>
    internal static int Number { get; private set; }

    /// <summary>Every root object, the kept ones first.</summary>
    public static IEnumerable<GameObject> AllRoots => Kept.Concat(Roots);

    internal static int RootCount => Kept.Count + Roots.Count;

    /// <summary>One of <see cref="AllRoots"/>, for those who look in every frame and must not allocate.</summary>
    internal static GameObject GetRoot(int index) => index < Kept.Count ? Kept[index] : Roots[index - Kept.Count];

    /// <summary>Tells how to build a scene in code. A scene without a builder is the template "scenes/NAME".</summary>
    public static void Register(string name, Action build) => Builders[name] = build;

    public static bool Exists(string name) =>
        Builders.ContainsKey(name) || Assets.Has("scenes/" + name.ToLowerInvariant());

    public static void Load(string name) => Prepare(name, activate: true);

    /// <summary>
    /// Loads a scene that waits for <see cref="SceneLoad.Activate"/>. It reports that it is prepared before that.
    /// </summary>
    public static SceneLoad Prepare(string name, bool activate = false)
    {
        _pending = new SceneLoad(name) { IsActivated = activate };
        return _pending;
    }

    public static GameObject? Find(string name)
    {
        foreach (var root in AllRoots)
        {
            if (FindVisible(root, name) is { } match)
            {
                return match;
            }
        }
        return null;
    }

    private static GameObject? FindVisible(GameObject at, string name)
    {
        if (!at.IsVisible)
        {
            return null;
        }
        if (at.Name == name)
        {
            return at;
        }
        foreach (var child in at.Children)
        {
            if (FindVisible(child, name) is { } match)
            {
                return match;
            }
        }
        return null;
    }

    /// <summary>The first component of a class on a visible object.</summary>
    public static T? FindComponent<T>()
        where T : class => FindComponent<T>(Kept) ?? FindComponent<T>(Roots);

    public static IEnumerable<T> FindComponents<T>()
        where T : class => AllRoots.ToArray().SelectMany(root => root.GetInChildren<T>());

    private static T? FindComponent<T>(List<GameObject> roots)
        where T : class
    {
        foreach (var root in roots)
        {
            if (root.FindInChildren<T>() is { } match)
            {
                return match;
            }
        }
        return null;
    }

    internal static void RunPendingLoad()
    {
        if (_pending is { IsActivated: true } load)
        {
            _pending = null;
            Show(load);
        }
    }

    private static void Show(SceneLoad load)
    {
        var components = Roots.SelectMany(root => root.GetInChildren<Component>(includeHidden: true)).ToArray();
        foreach (var root in Roots.ToArray())
        {
            root.DestroyNow();
        }
        Array.ForEach(components, component => component.ForgetAssets());
        Roots.Clear();
        Guard.Tell(Unloaded);
        CurrentName = load.Name;
        Number++;
        Guard.Run(() => Build(load.Name));
        load.IsDone = true;
        Guard.Tell(Loaded, load.Name);
    }

    private static void Build(string name)
    {
        if (Builders.TryGetValue(name, out var build))
        {
            build();
        }
        else
        {
            Assets.Get<Template>("scenes/" + name.ToLowerInvariant())?.Instantiate(null);
        }
    }

    internal static void AddRoot(GameObject root) => Roots.Add(root);

    internal static List<GameObject> RootsOf(GameObject root) => Kept.Contains(root) ? Kept : Roots;

    internal static void Keep(GameObject root)
    {
        if (Roots.Remove(root))
        {
            Kept.Add(root);
        }
    }

    internal static void Reset()
    {
        foreach (var root in AllRoots.ToArray())
        {
            root.DestroyNow();
        }
        Roots.Clear();
        Kept.Clear();
        Guard.Tell(Unloaded);
        Builders.Clear();
        _pending = null;
        CurrentName = "";
        Number++;
        Loaded = null;
        Unloaded = null;
    }
}
