using Rovav.Engine;
using VELKRovav;

/// <summary>The bar of the coin multiplier in a machine.</summary>
public class MultiplierUIController : Component
{
    private static MultiplierUIController? _instance;

    public static MultiplierUIController? Instance => _instance.OrNull();

    protected override void OnCreate() => _instance ??= this;

    protected override void OnDestroy() => _instance = null;

    public void OnSpinResult(SpinResult? spinResult)
    {
    }
}
