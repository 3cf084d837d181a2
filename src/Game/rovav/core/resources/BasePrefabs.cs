using VELKAss;

namespace VELKRovav;

/// <summary>Templates that every screen uses, from the shared package that stays loaded.</summary>
public static class BasePrefabs
{
    /// <summary>Holds one column's panels.</summary>
    public static Template? ColumnContainer { get; private set; }

    public static Template? ColumnPanel { get; private set; }

    /// <summary>A window that cuts off what lies outside.</summary>
    public static Template? Viewport { get; private set; }

    public static Template? Viewport2 { get; private set; }

    public static Template? image { get; private set; }

    public static Template? label { get; private set; }

    public static Template? button { get; private set; }

    public static void Init()
    {
        var loader = ResourcesLoaderPool.GameBase;
        ColumnContainer = GetRovavCommonPrefab(loader, "ColumnContainer");
        ColumnPanel = GetRovavCommonPrefab(loader, "ColumnPanel");
        Viewport = GetRovavCommonPrefab(loader, "Viewport");
        Viewport2 = GetRovavCommonPrefab(loader, "Viewport_2");
        image = GetRovavCommonPrefab(loader, "image");
        label = GetRovavCommonPrefab(loader, "text");
        button = GetRovavCommonPrefab(loader, "button");
    }

    public static Template? GetRovavCommonPrefab(IResourcesLoader? loader, string name) =>
        loader?.GetGameObject("publicbase__prefabs__" + name.ToLowerInvariant());

    /// <summary>A plain image. Without the shared package, such as in tests, it is made from nothing.</summary>
    public static Image NewImage(GameObject? parent) => New(image, parent, "image").GetOrAdd<Image>();

    /// <summary>A copy of a template, or an empty object while the template is missing.</summary>
    public static GameObject New(Template? template, GameObject? parent, string name)
    {
        var created = template?.Instantiate(parent) ?? new GameObject(name, parent);
        created.Name = name;
        return created;
    }

    // The game doesn't use what follows; the names are given.

    public static void Clear() =>
        ColumnContainer = ColumnPanel = Viewport = Viewport2 = image = label = button = null;
}
