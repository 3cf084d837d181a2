using Rovav.Engine;

namespace VELKRovav;

/// <summary>Coins, level and the way home.</summary>
public class TopBarUIController : Component
{
    private static TopBarUIController? _instance;

    public static TopBarUIController? Instance => _instance.OrNull();

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;

    /// <summary>Adds the spin's win to the coins.</summary>
    public void OnSpinFinished(SpinResult? result)
    {
    }
}
