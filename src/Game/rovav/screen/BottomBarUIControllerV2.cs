using Common;

namespace VELKRovav;

/// <summary>Spin, stop, bet and auto spin of a machine on the newer framework.</summary>
public class BottomBarUIControllerV2 : MonoSingleton<BottomBarUIControllerV2>
{
    /// <summary>Auto spins left.</summary>
    public int autoTimes { get; set; }

    /// <summary>What the player chose for this run.</summary>
    public int AutoTotalTimes { get; set; }

    public bool InAutoTimes() => autoTimes > 0;

    public virtual void OnStopSpinQuickly()
    {
    }

    public virtual void RefreshButton(SpinBtnState Status)
    {
    }

    public virtual void OnRotationStart()
    {
    }

    public virtual void OnSpinResult(SpinResult? result)
    {
    }

    public virtual void OnRotationStoped(SpinResult? spinResult)
    {
    }

    public virtual void OnFinished(SpinResult? result)
    {
    }

    /// <summary>A higher bet has been unlocked.</summary>
    public virtual void UnLockMaxBet_RefreshBtnState()
    {
    }

    public void CheckUserCoins()
    {
    }

    public void CancelAutoSpin() => autoTimes = AutoTotalTimes = 0;

    /// <summary>Starts or resumes a run of auto spins.</summary>
    public void InitAutoButton(int times) => autoTimes = times;
}
