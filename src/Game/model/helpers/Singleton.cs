namespace Common;

/// <summary>A plain object made on first use, by whichever thread comes first.</summary>
public abstract class Singleton<T>
    where T : Singleton<T>, new()
{
    private static readonly Lock mLockObj = new();
    private static volatile T? mInstance;

    protected Singleton() => Init();

    public static T Instance
    {
        get
        {
            if (mInstance is null)
            {
                lock (mLockObj)
                {
                    mInstance ??= new T();
                }
            }
            return mInstance;
        }
    }

    protected virtual void Init()
    {
    }
}
