/// <summary>Attaches components at run time without leaving two of a kind by accident.</summary>
public static class GameObjectHelper
{
    public static Component AddComponent(
        GameObject gameObject, Type type, AddComponentType addComponentType = AddComponentType.OnlyOne)
    {
        if (gameObject.Get(type).OrNull() is { } existing)
        {
            if (addComponentType == AddComponentType.OnlyOne)
            {
                return existing;
            }
            if (addComponentType == AddComponentType.Replace)
            {
                existing.DestroyNow();
            }
        }
        return gameObject.Add(type);
    }

    public static T AddComponent<T>(GameObject gameObject, AddComponentType addComponentType = AddComponentType.OnlyOne)
        where T : Component => (T)AddComponent(gameObject, typeof(T), addComponentType);

    /// <summary>The same as <see cref="AddComponent{T}"/>: it adds the component when there is none.</summary>
    public static T GetComponent<T>(GameObject gameObject, AddComponentType addComponentType = AddComponentType.OnlyOne)
        where T : Component => AddComponent<T>(gameObject, addComponentType);
}
