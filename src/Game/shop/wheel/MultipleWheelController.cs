/*
 * Starts a WheelMotion toward the wedge's angle, advances it on each update and, once it stops,
 * has the display among its parents settle the win.
 */
namespace VELKFunction.Shop.MultipleWheel;

/// <summary>Turns the shop's wheel onto the wedge that the server has drawn.</summary>
public sealed class MultipleWheelController : Component
{
    private WheelMotion _motion = null!;

    /// <summary>
    /// With 12 wedges each step is 30 degrees, so index 3 gives 90.
    /// </summary>
    public static float GetTargetPosZ(int index) => 360f / MultipleWheelDisplay.Wedges * index;

    public void SetWheelTargetPoint(int targetPoint) => _motion.Start(GetTargetPosZ(targetPoint));

    protected override void OnCreate()
    {
        _motion = new WheelMotion(GameObject.Part("wheel_pan"));
        _motion.Stopped += () => CallLater(GameObject.GetInParents<MultipleWheelDisplay>()!.SpinAccount, 0);
        BaseSoundPlayer.Instance?.ShopWheelRotation();
    }

    protected override void OnUpdate() => _motion.Update();
}
