namespace VELKPS.fravowheel;

/// <summary>
/// The stage on which the free wheel plays before the closed curtain, and then the paid one behind it.
/// </summary>
public sealed class FravoWheelPanelController : WheelStage
{
    private FreeWheelPanelController freeWheel_script = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        SetBackgroundState(false);
        freeWheel_script = bg.Part("free_wheel").Add<FreeWheelPanelController>();
    }

    public void SetFravoId(int id, int wheel_multi, string wheel_name) =>
        freeWheel_script.SetFravoId(id, wheel_multi, wheel_name);

    /// <param name="angle">Where the free wheel has stopped.</param>
    public void OpenPayWheelPanel(float angle)
    {
        SetBackgroundState(true);
        MoveCurtain("lianzi_kai", "lianzi_kai_loop");
        var pay_wheel_panel = bg.Part("pay_wheel");
        pay_wheel_panel.Part("wheel_rotation").Rotation = angle;
        pay_wheel_panel.Active = true;
        pay_wheel_panel.Add<PayWheelPanelController_M>();
    }
}
