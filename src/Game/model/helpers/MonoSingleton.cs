namespace Common;

/// <summary>A component that exists once. Its owner adds it; asking for it never makes one.</summary>
public abstract class MonoSingleton<T> : Component
    where T : MonoSingleton<T>
{
    protected static T? s_Instance { get; private set; }

    public static T? Instance => Loop.IsQuitting ? null : s_Instance.OrNull();

    protected virtual void Init()
    {
    }

    protected override void OnCreate()
    {
        if (s_Instance == null)
        {
            s_Instance = (T)this;
        }
        Init();
    }

    protected override void OnDestroy() => s_Instance = null;
}
