/*
 * Pointer down records the bar's state and, outside free spins and respins, starts a hold that
 * OnUpdate times. Pointer up spins if the press is still enabled and the hold hasn't opened the
 * auto spin choice. Leaving the button ends the press, so a later release doesn't spin.
 */
namespace VELKRovav;

/// <summary>A short press on the spin button spins, a long one offers auto spins.</summary>
public class OnSpinButtonPressed : Component, IPointerDown, IPointerUp, IPointerClick, IPointerExit
{
    /// <summary>Seconds.</summary>
    private const float HoldTime = 1;

    private bool isDown;
    private double lastIsDownTime;
    private bool isPopupAuto;
    /// <summary>
    /// Stays true until the next press once the bar's state has differed, so a hold that began in
    /// another state can't offer auto spins.
    /// </summary>
    private bool IsChanged;
    private SpinBtnState down_btn_state;
    private bool enable_spin;

    private static BottomBarController? Bar => OpenMachine.BottomBar;

    private bool CanPress => Bar?.mButton_Spin.IsInteractable == true;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!CanPress)
        {
            return;
        }
        Bar!.SpinButtonClearMaterial();
        Bar.CloseChooseAutoPanel();
        isPopupAuto = IsChanged = false;
        down_btn_state = Bar.current_state;
        enable_spin = true;
        var session = ThemeSession.Instance;
        // During free spins, retriggers or respins isDown stays false and no hold is timed, but
        // enable_spin is already set, so a release can still spin.
        if (session.FreeSpinCount() == 0 && session.RetriggerCount() == 0 && session.ReSpinCount == 0)
        {
            isDown = true;
            lastIsDownTime = Time.Now;
            LumexDebug.Log("按钮按下");
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        LumexDebug.Log("按钮抬起");
        // Worked out before EndPress, which clears enable_spin.
        bool spins = !isPopupAuto && CanPress && enable_spin;
        // Before the spin, so that a failing one leaves nothing pressed.
        EndPress();
        if (CanPress)
        {
            Bar!.SpinButtonAddMaterial();
        }
        if (spins)
        {
            Bar!.SpinButtonClickEvent();
        }
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        EndPress();
        LumexDebug.Log("按钮退出");
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        isDown = false;
        lastIsDownTime = Time.Now;
    }

    protected override void OnUpdate()
    {
        // Ends the hold when the pointer was released without this button being told.
        if (!Pointer.IsDown)
        {
            isDown = false;
        }
        if (!isDown || Bar is not { } bar)
        {
            return;
        }
        IsChanged |= bar.current_state != down_btn_state;
        // The limit itself isn't enough: 1.0 seconds does nothing yet, 1.02 opens the choice.
        if (Time.Now - lastIsDownTime > HoldTime && !IsChanged)
        {
            enable_spin = isDown = false;
            isPopupAuto = true;
            Get<Button>()?.ClearListeners();
            bar.ChooseAutoSpin();
        }
    }

    private void EndPress()
    {
        isDown = enable_spin = false;
        lastIsDownTime = Time.Now;
    }
}
