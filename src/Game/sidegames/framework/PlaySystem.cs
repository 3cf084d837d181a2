using System.Collections;
using VELKAssets;
using VELKRovav;

namespace VELKPS;

/// <summary>
/// The one manager of a side game, on the game manager's object. It overrides the moments that concern it.
/// </summary>
/// <typeparam name="TSelf">The derived class, so that each has an <see cref="Instance"/> of its own.</typeparam>
public abstract class PlaySystem<TSelf> : Component, IPlaySystem
    where TSelf : PlaySystem<TSelf>, new()
{
    private static TSelf? _instance;

    public static TSelf? Instance => _instance.OrNull();

    /// <summary>Replaces the manager by a new one.</summary>
    public static TSelf Init()
    {
        Instance?.DestroyNow();
        return _instance = GameManager.Instance!.Add<TSelf>();
    }

    public virtual void InitRes()
    {
    }

    public virtual void DownLoadRes()
    {
    }

    public virtual void InitData()
    {
    }

    public virtual IReadOnlyList<IEnumerator>? OnSpinResult(SpinResult? spinResult) => null;

    public virtual IReadOnlyList<IEnumerator>? OnSpinStoped(SpinResult? spinResult) => null;

    public virtual IReadOnlyList<IEnumerator>? OnLevelUpFinished(SpinResult? spinResult) => null;

    public virtual IReadOnlyList<IEnumerator>? OnRovavWinFinished(SpinResult? spinResult) => null;

    public virtual IReadOnlyList<IEnumerator>? OnFreeHitFinished(SpinResult? spinResult) => null;

    public virtual IReadOnlyList<IEnumerator>? OnSpinFinished() => null;

    public virtual IReadOnlyList<IEnumerator>? OnUpdateQuestPercent() => null;

    // The game doesn't use what follows; the names are given.

    public virtual DownLoaderItem? GetDownLoaderItem() => null;

    public virtual float GetDownLoadProcess() => 0;
}
