using Rovav.Engine;

namespace VELKRovav;

/// <summary>Spin, stop, bet and auto spin of a machine on the older framework.</summary>
public class BottomBarUIController : Component
{
    private static BottomBarUIController? _instance;

    public static BottomBarUIController? Instance => _instance.OrNull();

    /// <summary>Auto spins left.</summary>
    public int autoTimes { get; set; }

    /// <summary>What the player chose for this run.</summary>
    public int AutoTotalTimes { get; set; }

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    public virtual void RefreshButton(SpinBtnState Status)
    {
    }

    /// <summary>A higher bet has been unlocked.</summary>
    public virtual void UnLockMaxBet_RefreshBtnState()
    {
    }
}
