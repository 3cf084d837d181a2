using System.Collections;

namespace VELKRovav;

/// <summary>What a feature is.</summary>
public enum FeatureType
{
    LevelUP = 0,
    ThemeSpecial = 1,
    RovavWin = 2,
    Respin = 3,
    Free = 4,
}

/// <summary>The phase of a feature that is being shown.</summary>
public enum FeaturePlayProcess
{
    None = 0,
    Hit = 1,
    Enter = 2,
    Start = 3,
    InProcess = 4,
    End = 5,
    Exit = 6,
}

/// <summary>
/// A feature after a spin, in up to six phases. Derived classes tell which phases a result has and which animation
/// shows each; the side games follow the phases by events.
/// </summary>
public abstract class FeaturePlayer : Component
{
    public static event Action<SpinResult?, FeatureType>? E_OnFeature_Hit;

    public static event Action<SpinResult?, FeatureType>? E_OnFeature_HitFinished;

    public static event Action<SpinResult?, FeatureType>? E_OnFeature_Entered;

    public static event Action<SpinResult?, FeatureType>? E_OnFeature_Started;

    public static event Action<SpinResult?, FeatureType>? E_OnFeature_InProcess;

    public static event Action<SpinResult?, FeatureType>? E_OnFeature_EndFinished;

    public static event Action<SpinResult?, FeatureType>? E_OnFeature_Exited;

    public IAnimationPlayer? Cur_Player { get; protected set; }

    protected bool isEnd { get; set; }

    protected SpinResult? spinResult { get; set; }

    public FeaturePlayProcess featurePlayProcess { get; protected set; }

    /// <summary>
    /// Each phase in its order: whether a result has it, which animation shows it, and who hears of its end.
    /// </summary>
    private IEnumerable<(
        FeaturePlayProcess Process,
        Func<bool> IsReady,
        Func<Type?> GetPlayer,
        Func<Action<SpinResult?, FeatureType>?> GetListeners)> Phases =>
    [
        (FeaturePlayProcess.Hit, IsReadyHit, GetFeatureHitType, () => E_OnFeature_HitFinished),
        (FeaturePlayProcess.Enter, IsReadyEnter, GetFeatureEnterType, () => E_OnFeature_Entered),
        (FeaturePlayProcess.Start, IsReadyStart, GetFeatureStartType, () => E_OnFeature_Started),
        (FeaturePlayProcess.InProcess, IsReadyInProcess, GetFeatureInProcessType, () => E_OnFeature_InProcess),
        (FeaturePlayProcess.End, IsReadyEnd, GetFeatureEndType, () => E_OnFeature_EndFinished),
        (FeaturePlayProcess.Exit, IsReadyExit, GetFeatureExitType, () => E_OnFeature_Exited),
    ];

    public abstract FeatureType GetFeatureType();

    /// <summary>Everything else stops while this feature plays.</summary>
    public abstract bool IsNeedWait();

    public virtual bool IsNeedPlay(SpinResult? spinResult)
    {
        this.spinResult = spinResult;
        return IsReadyHit() || IsReadyEnter() || IsReadyStart() || IsReadyInProcess() || IsReadyEnd() || IsReadyExit();
    }

    public virtual bool IsReadyHit() => false;

    public virtual Type? GetFeatureHitType() => null;

    public virtual bool IsReadyEnter() => false;

    public virtual Type? GetFeatureEnterType() => null;

    public virtual bool IsReadyStart() => false;

    public virtual Type? GetFeatureStartType() => null;

    public virtual bool IsReadyInProcess() => false;

    public virtual Type? GetFeatureInProcessType() => null;

    public virtual bool IsReadyEnd() => false;

    public virtual Type? GetFeatureEndType() => null;

    public virtual bool IsReadyExit() => false;

    public virtual Type? GetFeatureExitType() => null;

    /// <summary>Played after all phases.</summary>
    public virtual Type? GetSomethingType(SpinResult? spinResult) => null;

    public virtual void Stop() => isEnd = true;

    public virtual void StopAll()
    {
        Cur_Player?.Stop();
        Stop();
    }

    public virtual bool IsEnd() => isEnd;

    /// <summary>
    /// The whole feature. A phase is asked about when its turn comes, so it may depend on those before.
    /// </summary>
    public IEnumerator Play(SpinResult? spinResult)
    {
        isEnd = false;
        this.spinResult = spinResult;
        foreach (var (process, isReady, getPlayer, getListeners) in Phases)
        {
            if (!isReady())
            {
                continue;
            }
            featurePlayProcess = process;
            if (process == FeaturePlayProcess.Hit)
            {
                E_OnFeature_Hit?.Invoke(spinResult, GetFeatureType());
            }
            yield return PlayAni(spinResult, getPlayer());
            getListeners()?.Invoke(spinResult, GetFeatureType());
        }
        featurePlayProcess = FeaturePlayProcess.None;
        yield return PlayAni(spinResult, GetSomethingType(spinResult));
        Stop();
    }

    public virtual IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        while (ThemeControllerV2.Instance?.isOpen == true)
        {
            yield return null;
        }
        if (type is null)
        {
            yield break;
        }
        var player = (IAnimationPlayer)GameObject.Add(type);
        Cur_Player = player;
        player.SetSpinResult(spinResult!);
        yield return player.Play();
        player.Stop();
    }

    // The game doesn't use what follows; the names are given.

    public virtual void Pause() => Cur_Player?.Pause();

    public virtual void Resume() => Cur_Player?.Resume();
}
