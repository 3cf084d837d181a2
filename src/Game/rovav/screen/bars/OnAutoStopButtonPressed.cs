/*
 * Notes a press only while the button is interactable and leaves the cancelling to OnUpdate, so
 * lifting or leaving before that update drops the press.
 */
namespace VELKRovav;

/// <summary>Ends the auto spins on the first frame after a press.</summary>
public class OnAutoStopButtonPressed : Component, IPointerDown, IPointerUp, IPointerExit
{
    private bool isDown;

    private static BottomBarController? Bar => OpenMachine.BottomBar;

    public void OnPointerDown(PointerEvent pointer) => isDown = Bar?.mButton_AutoStop.IsInteractable == true;

    public void OnPointerUp(PointerEvent pointer) => isDown = false;

    public void OnPointerExit(PointerEvent pointer) => isDown = false;

    protected override void OnUpdate()
    {
        if (isDown)
        {
            // Cleared first, so one press cancels once.
            isDown = false;
            Bar?.CancelAutoSpin();
        }
    }
}
