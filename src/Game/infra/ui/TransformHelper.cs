/// <summary>Finds objects by name, moves and clears children.</summary>
public static class TransformHelper
{
    /// <summary>
    /// A direct child by name or slash path, else the same below each descendant in order, hidden ones included.
    /// </summary>
    public static GameObject? FindTransformWithName(GameObject transform, string? name) =>
        string.IsNullOrEmpty(name) ? null : transform.Find(name);

    /// <summary>The same from the top of the object's tree.</summary>
    public static GameObject? FindFromRoot(GameObject transform, string name)
    {
        while (transform.Parent is { } parent)
        {
            transform = parent;
        }
        return transform.Find(name);
    }

    public static T? GetComponentWithName<T>(GameObject transform, string? name)
        where T : class => FindTransformWithName(transform, name)?.Get<T>();

    /// <summary>A child by name or path, else the same search in each direct child, depth first.</summary>
    public static GameObject? FindChildByName(GameObject? currentTF, string childName)
    {
        if (currentTF == null)
        {
            LumexDebug.LogWarning("FindChildByName<T> currentTF == null, please check!");
            return null;
        }
        return currentTF.Find(childName);
    }

    /// <summary>The component of that child, or the child itself when T is <see cref="GameObject"/>.</summary>
    public static T? FindChildByName<T>(GameObject? currentTF, string childName)
        where T : class
    {
        var found = FindChildByName(currentTF, childName);
        if (found is null)
        {
            if (currentTF != null)
            {
                LumexDebug.LogWarning($"T FindChildByName<T>-------[{currentTF!.Name}] 下的子对象: type= [{typeof(T)}] "
                    + $"name= [{childName}] Error = [未找到]");
            }
            return null;
        }
        if ((found as T ?? found.Get<T>()) is { } match)
        {
            return match;
        }
        if (currentTF!.FindChild(childName) is null)
        {
            LumexDebug.LogWarning($"T FindChildByName<T>----[{currentTF.Name}] 下的子对象: type= [{typeof(T)}] "
                + $"name= [{childName}] Error = [类型转换失败]");
        }
        return null;
    }

    /// <summary>
    /// Removes the children at once; pictures go back to the <see cref="ObjectPool"/> where there is one.
    /// </summary>
    public static void DestroyChild(GameObject transform)
    {
        if (ObjectPool.Instance == null)
        {
            transform.DestroyChildrenNow();
            return;
        }
        while (transform.Children.Count > 0)
        {
            var child = transform.Children[^1];
            DestroyChild(child);
            child.Active = true;
            if (child.Get<Image>() is { } image)
            {
                ObjectPool.Instance.PutIn(image);
            }
            else
            {
                child.DestroyNow();
            }
        }
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>Every object has a rectangle here, so this is the same search.</summary>
    public static GameObject? FindRectTransformWithName(GameObject transform, string? name) =>
        FindTransformWithName(transform, name);

    /// <summary>Moves all descendants directly under one parent: the given one, or the object's own.</summary>
    public static void ResetParenting(GameObject transform, GameObject? parent = null)
    {
        parent = parent.OrNull() ?? transform.Parent;
        foreach (var descendant in FindChildrenNotItSelf(transform, true))
        {
            descendant.SetParent(parent, keepWorldPlace: true);
        }
    }

    public static List<GameObject> FindChildrenNotItSelf(GameObject parent, bool includeInactive)
    {
        var children = parent.Descendants();
        if (!includeInactive)
        {
            children.RemoveAll(child => !child.IsVisible);
        }
        return children;
    }

    public static int GetChildCount(GameObject parent, bool includeInactive) =>
        FindChildrenNotItSelf(parent, includeInactive).Count;
}
